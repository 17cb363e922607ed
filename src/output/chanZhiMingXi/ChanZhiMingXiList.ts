import type {Params} from '@/core/net/SimpleHTTPService';
import {mergeParams} from '@/core/net/mergeParams';
import {OperationService} from '@/core/state/OperationService';
import {RequestParamsUtils} from '@/core/state/RequestParamsUtils';
import {DEFAULT_CHAN_ZHI_CHART_DATE_FLAGS} from '@/charts/HomeChartDateFlags';
import {countTile, type SummaryTiles} from '@/documents/display/summaryItems';
import {ListDays} from '@/documents/filters/ListDays';
import {DocumentList, type LoadedPages} from '@/documents/lists/DocumentList';
import {choice, FormFieldTallySet, person} from '@/forms/fields/commonFields';
import {FormFieldTimeInterval} from '@/forms/fields/FormFieldTimeInterval';
import {hidden} from '@/forms/fields/layoutFields';
import {Form} from '@/forms/Form';
import type {FormField} from '@/forms/FormField';
import {createOutputDepartmentPicker} from '@/forms/pickers/values/departmentPickers';
import type {ChanZhiMingXiModel} from './ChanZhiMingXiModel';

const dateFlags = DEFAULT_CHAN_ZHI_CHART_DATE_FLAGS;

type OutputSummary = {outputCount?: number; outputValueSum?: number};

/** What the people of a trade have earned (产值明细), as their head or they themselves see it. */
export abstract class ChanZhiMingXiList extends DocumentList<ChanZhiMingXiModel> {
  protected readonly isHead: boolean;

  constructor(
    code: string,
    roleCode: string,
    /** What the days of this trade are: when an installation was done, say. */
    private readonly daysTitle: string,
  ) {
    super(code);
    this.isHead = roleCode.endsWith('FZR'); // 负责人
    this.fixedParams = {roleType: roleCode};
    // The user's limit on old data doesn't hold for output.
    this.days = new ListDays({title: daysTitle, flags: dateFlags, preset: 'this_month', isLimited: false});
    // Whoever opens the list names the days: mostly this month, which the drop-down also goes by.
    this.defaultParams = {
      ...RequestParamsUtils.getDocumentListTimeIntervalParams('today', undefined, undefined, false),
      ...(this.isHead && RequestParamsUtils.getMyDepartmentParams()),
    };
  }

  /** What the filter has between the days and the tally sets. */
  protected abstract getFilters(): FormField[];

  override filterForm = () => new FilterForm(this.daysTitle, () => this.getFilters());

  /** Heads choose whose work they see, and of which department. Some can't, but keep whom a ranking has named. */
  protected getFiltersOfHeads(workerTitle: string, name: 'maker' | 'setup', departmentTitle: string) {
    if (!this.isHead) return [];
    const worker = OperationService.hasOperation('OUTP_SELF')
      ? hidden(`${name}Name`, `${name}Id`)
      : [person(workerTitle, `${name}Id`)];
    return [...worker, choice(departmentTitle, 'departmentId', createOutputDepartmentPicker())];
  }

  /** What the user may have set under another tab or role and this list has no use for. */
  protected getUnusedParams(): string[] {
    return [];
  }

  /** Staff see their own work alone. */
  protected getParamsOfHeads() {
    return this.isHead ? [] : ['makerId', 'makerName', 'departmentId', 'departmentName'];
  }

  private leaveOut(params: Params) {
    return mergeParams(params, Object.fromEntries(this.getUnusedParams().map((name) => [name, undefined])));
  }

  /** Nothing earned needs no tile. */
  override listSummaryDataToSummaryItems({outputValueSum, ...summary}: OutputSummary) {
    return super.listSummaryDataToSummaryItems({...summary, outputValueSum: outputValueSum || undefined});
  }

  override getListData(params: Params, loaded?: LoadedPages<ChanZhiMingXiModel>) {
    return super.getListData(this.leaveOut(params), loaded);
  }

  override getListSummaryData(params: Params) {
    return super.getListSummaryData(this.leaveOut(params));
  }
}

/** Output is no money: it has no currency. */
export const outputTiles = (countLabel: string, valueLabel: string, emptyText?: string): SummaryTiles => [
  countTile('outputCount', countLabel, '0'),
  {field: 'outputValueSum', label: valueLabel, type: 'amount', emptyText},
];

class FilterForm extends Form {
  constructor(
    private readonly daysTitle: string,
    private readonly getOthers: () => FormField[],
  ) {
    super();
  }

  override getFields() {
    return [
      new FormFieldTimeInterval({title: this.daysTitle, required: true, dateFlags}),
      ...this.getOthers(),
      new FormFieldTallySet(),
    ];
  }
}
