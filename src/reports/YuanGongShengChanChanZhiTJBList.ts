import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {RequestParamsUtils} from '@/core/state/RequestParamsUtils';
import {StringUtils} from '@/core/util/StringUtils';
import {textsBelow} from '@/i18n/textsBelow';
import {t} from '@/i18n/translate';
import {createDocumentCard} from '@/documents/cards/createCard';
import {amountTile, countTile} from '@/documents/display/summaryItems';
import {ListDays} from '@/documents/filters/ListDays';
import {DEFAULT_DATE_FLAGS} from '@/documents/filters/TimeIntervalQuickFilter';
import {DocumentList} from '@/documents/lists/DocumentList';
import {choice} from '@/forms/fields/commonFields';
import {MyDepartmentPicker} from '@/forms/pickers/values/departmentPickers';
import {period, ReportFilterForm} from './reportParts';

const text = textsBelow('business:employee_production_value');

type StafferOutput = {id: number; stafferName?: string; departmentName?: string; outputValueSum?: number};

const StafferOutputItem = createDocumentCard<StafferOutput>((row) => ({
  heading: row.stafferName,
  rows: [
    {title: t('components:yuan_gong_chan_zhi_item.department'), desc: row.departmentName},
    {
      title: t('components:yuan_gong_chan_zhi_item.output_value'),
      desc: StringUtils.amountToString(row.outputValueSum),
    },
  ],
}));

/** What each staffer has produced (员工生产产值统计). */
export class YuanGongShengChanChanZhiTJBList extends DocumentList<StafferOutput> {
  override documentName = t('business:document_titles.employee_production_value_report');
  override card = StafferOutputItem;
  override endPoint = ServerEndpoints.YuanGongShenChanChanZhiTJBList;
  override summaryEndPoint = ServerEndpoints.YuanGongShenChanChanZhiTJBListSummary;
  override summaryTiles = [
    countTile('stafferCount', text('employee_count'), '0'),
    amountTile('outputValueSum', text('output_value'), '0'),
  ];
  override defaultParams = RequestParamsUtils.getMyDepartmentParams();
  override days = new ListDays({
    title: text('creation_date'),
    flags: DEFAULT_DATE_FLAGS,
    preset: 'this_month',
  });
  override searchPlaceholder = text('employee_name');
  override filterForm = () =>
    new ReportFilterForm(() => [
      period(text('creation_date')),
      choice(t('business:form.department'), 'departmentId', new MyDepartmentPicker()),
    ]);

  constructor() {
    super('SCRYCZTJB');
  }
}
