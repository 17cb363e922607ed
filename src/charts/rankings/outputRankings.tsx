import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import type {Params} from '@/core/net/SimpleHTTPService';
import {OperationService} from '@/core/state/OperationService';
import {RequestParamsUtils} from '@/core/state/RequestParamsUtils';
import {TLRoleService} from '@/core/state/TLRoleService';
import {nameWithDepartment} from '@/core/util/joinedTexts';
import {t} from '@/i18n/translate';
import {ListDays} from '@/documents/filters/ListDays';
import type {LoadedPages} from '@/documents/lists/DocumentList';
import {
  DocumentListClickHandler,
  DocumentListMessageCreater,
  type ClickContext,
} from '@/documents/lists/listConfigs';
import {choice, FormFieldTallySet, FormFieldTimeIntervalLimited} from '@/forms/fields/commonFields';
import {Form} from '@/forms/Form';
import {MyDepartmentPicker} from '@/forms/pickers/values/departmentPickers';
import {getFigureDetailsOpener, type FigureDetails} from '@/modules/figureDetails';
import type {HomeChartViewProps} from '@/modules/HomeChartModule';
import {moduleName} from '@/modules/moduleGroups';
import {DEFAULT_CHAN_ZHI_CHART_DATE_FLAGS, DEFAULT_HOME_CHART_DATE_FLAG} from '../HomeChartDateFlags';
import {getNotRealTimeDataMessage, TLChartNotRealTimeDataText} from '../TLChartNotRealTimeDataText';
import {TLSectionHeaderTimeInterval} from '../TLSectionHeaderTimeInterval';
import {RankingList, type RankedRow, type RankRow} from './RankingList';
import {RankingModule} from './RankingModule';
import {RankingView} from './RankingView';

/** Staff by the value of their output (产值排行): all of them, or those who produce, deliver or install. */

type OutputRank = RankRow & {stafferName?: string; departmentName?: string; outputValueSum?: number};

type Team = {
  eventType: string;
  /** What one person has done opens for those who have this role. */
  roleCode?: string;
  details?: FigureDetails;
  /** How the details call the person. */
  person?: 'maker' | 'setup';
};

const teams: Record<string, Team> = {
  SCRYCZPH: {eventType: 'PRODUCER', roleCode: 'SCFZR', details: 'ChanZhiMingXi', person: 'maker'},
  SHRYCZPH: {eventType: 'DELIVER', roleCode: 'SHFZR', details: 'SongHuoChanZhiMingXi', person: 'maker'},
  AZRYCZPH: {eventType: 'SETUPER', roleCode: 'AZFZR', details: 'AnZhuangChanZhiMingXi', person: 'setup'},
};
const everybody: Team = {eventType: 'ALL'};

/** A team's ranking covers one department. */
const getTeamParams = (moduleCode: string): Params => {
  const team = teams[moduleCode];
  return team
    ? {...RequestParamsUtils.getMyDepartmentParams(), eventType: team.eventType}
    : {eventType: everybody.eventType};
};

const textOf = (value: unknown) => (typeof value === 'string' ? value : undefined);

/** Set for whole years, which the server may answer from sums that it keeps ready. */
const getDataParam = ({startDate, endDate}: Params) =>
  RequestParamsUtils.getDataParam({startDate: textOf(startDate), endDate: textOf(endDate)});

class OutputBehind extends DocumentListClickHandler<OutputRank> {
  constructor(private readonly team: Required<Team>) {
    super();
  }

  /** The details know events of their own, and the person may have worked for any department. */
  override handleClick({target, listRequestParams, navigation}: ClickContext<OutputRank>) {
    const {roleCode, details, person} = this.team;
    const {eventType: _, ...params} = listRequestParams;
    getFigureDetailsOpener(details)?.(navigation, {
      roleCode,
      title: target.stafferName ?? '',
      initialParams: {
        ...params,
        departmentId: undefined,
        departmentName: undefined,
        [`${person}Id`]: target.id,
        [`${person}Name`]: target.stafferName,
      },
    });
  }
}

function getClickHandler(moduleCode: string) {
  const team = teams[moduleCode];
  const hasRole = TLRoleService.allRoles.some(({code}) => code === team?.roleCode);
  const maySee = OperationService.isAdmin || !OperationService.hasOperation('OUTP_SELF');
  return team && hasRole && maySee ? new OutputBehind(team as Required<Team>) : undefined;
}

const getHelp = () => ({
  title: t('business:chan_zhi_pai_hang_list.help_info_title'),
  desc: t('business:chan_zhi_pai_hang_list.help_info_desc'),
});

class NotRealTimeMessage extends DocumentListMessageCreater {
  override getListMessage({listRequestParams}: {listRequestParams: Params}) {
    return getDataParam(listRequestParams).dataParam && getNotRealTimeDataMessage();
  }
}

class ChanZhiPaiHangFilterForm extends Form {
  constructor(private readonly moduleCode: string) {
    super();
  }

  getFields() {
    return [
      new FormFieldTimeIntervalLimited({
        title: t('business:chart_form.date'),
        dateFlags: DEFAULT_CHAN_ZHI_CHART_DATE_FLAGS,
        customizable: false,
        required: true,
      }),
      ...(this.moduleCode in teams
        ? [choice(t('business:chart_form.department'), 'departmentId', new MyDepartmentPicker())]
        : []),
      new FormFieldTallySet(),
    ];
  }
}

export class ChanZhiPaiHangList extends RankingList<OutputRank> {
  override endPoint = ServerEndpoints.YuanGongChanZhiPaiHangChartDetail;
  override messageCreater = new NotRealTimeMessage();
  override readonly clickHandler;
  override readonly helpInfo;
  override days = new ListDays({
    title: t('business:chan_zhi_pai_hang_list.date'),
    flags: DEFAULT_CHAN_ZHI_CHART_DATE_FLAGS,
    preset: DEFAULT_HOME_CHART_DATE_FLAG,
  });
  override filterForm = () => new ChanZhiPaiHangFilterForm(this.moduleCode);
  override toPlace = ({stafferName, departmentName, outputValueSum}: OutputRank) => ({
    title: nameWithDepartment(stafferName, departmentName),
    value: outputValueSum,
  });

  constructor(
    title: string,
    private readonly moduleCode: string,
  ) {
    super(`${moduleCode}_CZPH`, title, getTeamParams(moduleCode));
    this.clickHandler = getClickHandler(moduleCode);
    this.helpInfo = moduleCode === 'SCRYCZPH' ? getHelp() : undefined;
  }

  override getListData(params: Params, loaded?: LoadedPages<RankedRow<OutputRank>>) {
    return super.getListData({...params, ...getDataParam(params)}, loaded);
  }
}

export class YuanGongChanZhiPaiHangChartModule extends RankingModule {
  protected override endPoint = ServerEndpoints.YuanGongChanZhiPaiHangChart;
  protected override createList = (title: string) => new ChanZhiPaiHangList(title, this.code);

  override get View() {
    return YuanGongChanZhiPaiHangChartView;
  }

  override getInitialParams() {
    return {...super.getInitialParams(), ...getTeamParams(this.code)};
  }

  override getStatementData(params: Params) {
    return super.getStatementData({...params, ...getDataParam(params)});
  }
}

function YuanGongChanZhiPaiHangChartView(chart: HomeChartViewProps<RankingModule>) {
  const {module, params, onChangeParams} = chart;
  return (
    <RankingView
      {...chart}
      header={
        <TLSectionHeaderTimeInterval
          title={moduleName(module.code)}
          dateFlags={DEFAULT_CHAN_ZHI_CHART_DATE_FLAGS}
          canPickDays={false}
          params={params}
          onParamsChange={(range) => onChangeParams({...params, ...range})}
        />
      }
      footnote={getDataParam(params).dataParam && <TLChartNotRealTimeDataText />}
    />
  );
}
