import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {OperationService} from '@/core/state/OperationService';
import {sumOf} from '@/core/util/recordValues';
import {StringUtils} from '@/core/util/StringUtils';
import {textsBelow} from '@/i18n/textsBelow';
import {t} from '@/i18n/translate';
import {historySection} from '@/documents/details/billSections';
import {cardSection} from '@/documents/details/cardSection';
import {DocumentDetail} from '@/documents/details/DocumentDetail';
import type {AmountItem, BaseInfoItem} from '@/documents/details/GenericDetail';
import {GenericDetailItemUtils} from '@/documents/details/GenericDetailItemUtils';
import {DocumentItemsDetailUtil} from '@/documents/details/items/DocumentItemsDetailUtil';
import {linkManText} from '@/documents/details/rows/TLGenericDetailBaseInfo';
import {DocumentContentUtils} from '@/documents/display/DocumentContentUtils';
import {TLThemeManager} from '@/ui/theme/TLThemeManager';
import type {BusinessOrder} from './BusinessOrder';
import {orderBadges} from './orderBadges';

const {Accessories, Amount, BaseInfo, TitleDesc} = GenericDetailItemUtils;
const {bankNameWithAccountName, getLadiTypeName} = DocumentContentUtils;
const text = textsBelow('business:ye_wu_detail.fields');

export class YeWuDetail extends DocumentDetail<BusinessOrder> {
  protected override readonly endPoint = ServerEndpoints.YeWuDanDetail;

  protected override getSections(order: BusinessOrder) {
    const showCost = OperationService.showBusinessBillCost;
    return [
      cardSection([getHeader(order)]),
      cardSection([Amount(showCost ? getAmounts(order) : [])]),
      cardSection(DocumentItemsDetailUtil.yeWu(order.items, showCost), {
        title: `${text('order_details')}：`,
        desc: showCost ? getSubtotal(order) : undefined,
      }),
      cardSection([
        TitleDesc(text('invoice_type'), order.ntName),
        TitleDesc(text('payment_method'), order.payModeName),
        TitleDesc(text('collection_account'), bankNameWithAccountName(order.bankName, order.accountName)),
        TitleDesc(text('settlement_date'), order.checkDate),
      ]),
      cardSection([
        TitleDesc(text('business_source'), order.sourceName),
        TitleDesc(text('department'), order.departmentName),
        TitleDesc(text('salesperson'), order.managerName),
        TitleDesc(text('merchandiser'), order.followerNameStr),
        TitleDesc(text('designer'), order.designerNameStr),
        TitleDesc(text('design_type'), order.designType, {format: 'designType'}),
        TitleDesc(text('work_center'), DocumentContentUtils.nameWithId(order.wcName, order.wcId)),
      ]),
      cardSection([
        TitleDesc(text('pickup_requirements'), order.ladingRequire),
        TitleDesc(text('installation_requirements'), order.setupRequire),
        TitleDesc(text('summary'), order.description),
        TitleDesc(text('remarks'), order.remark),
        TitleDesc(text('advance_payment'), showCost ? order.imprest : undefined, {format: 'amount'}),
        TitleDesc(text('region'), order.areaName),
        TitleDesc(text('contract_number'), order.contractCode),
      ]),
      cardSection(Accessories(order.accessories), {title: text('attachments')}),
      historySection(order, {
        created: text('creation_time'),
        examined: text('audit_time'),
        modified: text('update_time'),
        completed: text('completion_time'),
        closed: text('lock_time'),
        tallySet: text('billing_account'),
      }),
    ];
  }
}

/** What it is, where it goes, and whom to ask. */
function getHeader(order: BusinessOrder): BaseInfoItem {
  const area = order.deliverAreaName || t('business:document.bao_jia_dan.fields.area_not_specified');
  return BaseInfo(
    order.billCode,
    order.customerName,
    [
      {
        value: StringUtils.join(' ', area, getLadiTypeName(order.ladiType)),
        fontSize: TLThemeManager.theme.fontSizes.md,
        fontWeight: 'bold',
      },
      linkManText(order.linkman, order.phone),
      {value: order.address, capability: 'openInMapApp'},
    ],
    [{value: order.modeName}, ...orderBadges(order)],
    [
      {title: `${text('order_date')}：`, desc: order.orderDate},
      {title: `${text('deliver_date')}：`, desc: order.deliverDate},
    ],
  );
}

/** What is owed is known once the order is examined. */
const getAmounts = ({examined, ...order}: BusinessOrder): AmountItem[] => [
  {title: text('amount.tax'), amount: order.taxCost},
  {title: text('amount.discount'), amount: order.favCost},
  {title: text('amount.order_amount'), amount: order.cost},
  {title: text('amount.paid_amount'), amount: order.collectedCost},
  {
    title: text('amount.debt_amount'),
    amount: examined === 'Y' ? order.debtCost : undefined,
    valueColorScheme: 'danger',
  },
];

/** Of the items alone: the order's own amount has tax and discount in it. */
function getSubtotal({items}: BusinessOrder) {
  return `${text('amount.subtotal')}：${StringUtils.amountToString(sumOf(items, 'cost'), 2)}`;
}
