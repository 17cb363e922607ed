import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {LoginDataServiceUtils} from '@/core/state/LoginDataServiceUtils';
import {OperationService} from '@/core/state/OperationService';
import {sumOf} from '@/core/util/recordValues';
import {StringUtils} from '@/core/util/StringUtils';
import {textsBelow} from '@/i18n/textsBelow';
import {historySection} from '@/documents/details/billSections';
import {cardSection} from '@/documents/details/cardSection';
import {DocumentDetail} from '@/documents/details/DocumentDetail';
import {GenericDetailItemUtils} from '@/documents/details/GenericDetailItemUtils';
import {DocumentItemsDetailUtil} from '@/documents/details/items/DocumentItemsDetailUtil';
import {DocumentContentUtils} from '@/documents/display/DocumentContentUtils';
import {TLThemeManager} from '@/ui/theme/TLThemeManager';
import {badgeIf} from '../badgeIf';
import {showsProductionCost} from '../showsProductionCost';
import {isWaiting} from './makeCards';
import type {YaoZhiZuoDeYeWuDanModel} from './YaoZhiZuoDeYeWuDanModel';

const {Accessories, BaseInfo, TitleDesc} = GenericDetailItemUtils;
const text = textsBelow('business:document_detail.yaozhi_zuode');

/** What one work centre has to know of an order. */
export class YaoZhiZuoDeYeWuDetail extends DocumentDetail<YaoZhiZuoDeYeWuDanModel> {
  protected override readonly endPoint = ServerEndpoints.yaoZhiZuoDeYeWuDanDetail;

  protected override getQuery({wcId}: YaoZhiZuoDeYeWuDanModel) {
    return {wcId};
  }

  protected override getSections(order: YaoZhiZuoDeYeWuDanModel) {
    const showCost = showsProductionCost();
    // Who may not see what an order costs doesn't see what is paid for it either.
    const {imprest = 0} = OperationService.showBusinessBillCost ? order : {};
    return [
      cardSection([getHeader(order)]),
      cardSection(DocumentItemsDetailUtil.yaoZhiZuoDeYeWuDan(order.items, showCost), {
        title: text('sections.items'),
        desc: showCost ? getSubtotal(order) : undefined,
      }),
      cardSection(Accessories(order.accessories), {title: text('sections.attachments')}),
      cardSection([
        TitleDesc(text('fields.business_source'), order.sourceName),
        TitleDesc(text('fields.department'), order.departmentName),
        TitleDesc(text('fields.manager'), order.managerName),
        TitleDesc(text('fields.follower'), order.followerNameStr),
        TitleDesc(text('fields.design_type'), order.designType, {format: 'designType'}),
        TitleDesc(text('fields.designer'), order.designerNameStr),
      ]),
      cardSection([
        TitleDesc(text('fields.setup_requirements'), order.setupRequire),
        TitleDesc(text('fields.pickup_requirements'), order.ladingRequire),
        TitleDesc(text('fields.summary'), order.description),
        TitleDesc(text('fields.remarks'), order.mark),
        TitleDesc(
          text('fields.bank_account'),
          imprest
            ? DocumentContentUtils.bankNameWithAccountName(order.bankName, order.accountName)
            : undefined,
        ),
        TitleDesc(text('fields.advance_payment'), imprest, {format: 'amount'}),
        TitleDesc(text('dates.check_date'), order.checkDate),
        TitleDesc(text('fields.contract_number'), order.contractCode),
      ]),
      historySection(order, {
        created: text('dates.create_time'),
        examined: text('dates.examine_time'),
        modified: text('dates.update_time'),
        completed: text('dates.complete_time'),
        closed: text('dates.lock_time'),
        tallySet: text('fields.tally_set'),
      }),
    ];
  }
}

function getHeader(order: YaoZhiZuoDeYeWuDanModel) {
  const isAutomatic = order.flowAuto === 'Y';
  return BaseInfo(
    order.billCode,
    order.customerName,
    [{value: order.wcName, fontSize: TLThemeManager.theme.fontSizes.md, fontWeight: 'bold'}],
    [
      badgeIf(order.stop === 'Y', text('status.paused'), 'muted'),
      badgeIf(order.urgentFlag === 'Y', text('status.urgent'), 'danger'),
      badgeIf(isWaiting(order), text('status.not_started'), 'muted'),
      DocumentContentUtils.createExaminedBadge(order.examined),
      badgeIf(
        LoginDataServiceUtils.getHasFlowAuto(),
        isAutomatic ? text('status.auto_dispatch') : text('status.manual_dispatch'),
        'primary',
      ),
      DocumentContentUtils.billTypeToBadge(order.billType),
    ],
    [
      {title: text('dates.order_date'), desc: order.orderDate},
      {title: text('dates.deliver_date'), desc: order.deliverDate},
      {title: text('dates.complete_date'), desc: order.completeTime},
    ],
  );
}

function getSubtotal({items}: YaoZhiZuoDeYeWuDanModel) {
  return `${text('sections.amount_subtotal')}${StringUtils.amountToString(sumOf(items, 'cost'), 2)}`;
}
