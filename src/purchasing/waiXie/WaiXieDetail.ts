import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {StringUtils} from '@/core/util/StringUtils';
import {textsBelow} from '@/i18n/textsBelow';
import {historySection} from '@/documents/details/billSections';
import {cardSection} from '@/documents/details/cardSection';
import {DocumentDetail} from '@/documents/details/DocumentDetail';
import {GenericDetailItemUtils} from '@/documents/details/GenericDetailItemUtils';
import {DocumentItemsDetailUtil} from '@/documents/details/items/DocumentItemsDetailUtil';
import {linkManText} from '@/documents/details/rows/TLGenericDetailBaseInfo';
import {DocumentContentUtils} from '@/documents/display/DocumentContentUtils';
import type {OutsourcingOrder} from './OutsourcingOrder';

const {Accessories, Amount, BaseInfo, Date, TitleDesc} = GenericDetailItemUtils;
const {bankNameWithAccountName, createExaminedBadge} = DocumentContentUtils;
const text = textsBelow('business:wai_xie_detail');

export class WaiXieDetail extends DocumentDetail<OutsourcingOrder> {
  protected override readonly endPoint = ServerEndpoints.WaiXieDanDetail;

  protected override getSections(order: OutsourcingOrder) {
    const isExamined = order.examined === 'Y';
    return [
      cardSection([
        BaseInfo(
          order.cooperBillCode,
          order.cooperator,
          [linkManText(order.linkman, order.phone), {value: order.address}],
          [createExaminedBadge(order.examined)],
        ),
      ]),
      cardSection([
        Date('edit', text('wai_xie_date'), order.cooperDate),
        Date('check', text('delivery_date'), order.gatherDate),
      ]),
      cardSection([
        Amount([
          {title: text('amount'), amount: order.cost},
          {title: text('discount_amount'), amount: order.favCost},
          {
            title: text('debt_amount'),
            amount: isExamined ? order.debtCost : undefined,
            valueColorScheme: 'danger',
          },
        ]),
      ]),
      cardSection(DocumentItemsDetailUtil.waiXie(order.items), {
        title: text('detail_title'),
        desc: text('detail_amount_total') + (StringUtils.amountToString(order.projectDetailCostSum) ?? ''),
      }),
      cardSection([
        TitleDesc(text('advance_payment'), order.imprest, {format: 'amount'}),
        TitleDesc(text('payment_method'), order.payModeName),
        TitleDesc(text('payment_account'), bankNameWithAccountName(order.bankName, order.accountName)),
      ]),
      cardSection([
        TitleDesc(text('department'), order.departmentName),
        TitleDesc(text('salesman'), order.managerName),
        TitleDesc(text('summary'), order.description),
        TitleDesc(text('remark'), order.remark),
      ]),
      cardSection([
        TitleDesc(text('setup_requirement'), order.setupRequire),
        TitleDesc(text('delivery_requirement'), order.gatherRequire),
      ]),
      cardSection(Accessories(order.accessories), {title: text('attachments')}),
      historySection(order, {
        created: text('create_time'),
        examined: text('audit_time'),
        modified: text('update_time'),
        checked: text('acceptance_time'),
      }),
    ];
  }
}
