import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {t} from '@/i18n/translate';
import {ListDays} from '@/documents/filters/ListDays';
import {SegmentedValuesQuickFilter} from '@/documents/filters/quickFilters';
import {DocumentListSinglePage} from '@/documents/lists/DocumentListSinglePage';
import {FormFieldTallySet} from '@/forms/fields/commonFields';
import {FormFieldTimeInterval} from '@/forms/fields/FormFieldTimeInterval';
import {Form} from '@/forms/Form';
import {DEFAULT_HOME_CHART_DATE_FLAG, DEFAULT_HOME_CHART_DATE_FLAGS} from '../HomeChartDateFlags';
import {XianJinShouZhiListItem} from './XianJinShouZhiListItem';

export class XianJinShouZhiFilterForm extends Form {
  getFields() {
    return [
      new FormFieldTimeInterval({
        title: t('business:xian_jin_shou_zhi_chart.date'),
        dateFlags: DEFAULT_HOME_CHART_DATE_FLAGS,
        required: true,
      }),
      new FormFieldTallySet(),
    ];
  }
}

/** What came into an account and what went out, by its reason. Accounts have no ids here. */
export type AccountFlow = {
  bankName?: string;
  accountName?: string;
  businessCostSum?: number;
  otherCostSum?: number;
  /** Paid in advance. */
  estCostSum?: number;
  cooperCostSum?: number;
  purchaseCostSum?: number;
  feeCostSum?: number;
};

/** Cash flow (现金收支) of each account. */
export class XianJinShouZhiList extends DocumentListSinglePage<AccountFlow> {
  override documentName = t('business:xian_jin_shou_zhi.title');
  override card = XianJinShouZhiListItem;
  override endPoint = ServerEndpoints.XianJinShouZhiDetail;
  override filterForm = () => new XianJinShouZhiFilterForm();
  override days = new ListDays({
    title: t('business:xian_jin_shou_zhi.date'),
    flags: DEFAULT_HOME_CHART_DATE_FLAGS,
    preset: DEFAULT_HOME_CHART_DATE_FLAG,
    isLimited: false,
  });
  override quickFilters = () => [
    new SegmentedValuesQuickFilter(t('business:xian_jin_shou_zhi.account_type.title'), 'isTmp', [
      {label: t('business:xian_jin_shou_zhi.account_type.all')},
      {label: t('business:xian_jin_shou_zhi.account_type.cash'), value: 'Y'},
      {label: t('business:xian_jin_shou_zhi.account_type.non_cash'), value: 'N'},
    ]),
  ];

  constructor() {
    super('XJSZ');
  }
}
