import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {sumOf} from '@/core/util/recordValues';
import {StringUtils} from '@/core/util/StringUtils';
import {textsBelow} from '@/i18n/textsBelow';
import {historySection} from '@/documents/details/billSections';
import {cardSection} from '@/documents/details/cardSection';
import {DocumentDetail} from '@/documents/details/DocumentDetail';
import {GenericDetailItemUtils} from '@/documents/details/GenericDetailItemUtils';
import {DocumentItemsDetailUtil} from '@/documents/details/items/DocumentItemsDetailUtil';
import {linkManText} from '@/documents/details/rows/TLGenericDetailBaseInfo';
import {DocumentContentUtils} from '@/documents/display/DocumentContentUtils';
import {TLThemeManager} from '@/ui/theme/TLThemeManager';
import type {Quotation} from './Quotation';

const {Accessories, Amount, BaseInfo, TitleDesc} = GenericDetailItemUtils;
const text = textsBelow('business:quote_detail');

/** Whoever may open a quotation sees its prices. */
export class BaoJiaDetail extends DocumentDetail<Quotation> {
  protected override readonly endPoint = ServerEndpoints.baoJiaDetail;

  protected override getSections(quotation: Quotation) {
    return [
      cardSection([getHeader(quotation)]),
      cardSection([
        Amount([
          {title: text('amounts.tax'), amount: quotation.taxCost},
          {title: text('amounts.discount'), amount: quotation.favCost},
          {title: text('amounts.quote_amount'), amount: quotation.cost},
        ]),
      ]),
      cardSection(DocumentItemsDetailUtil.yeWu(quotation.items, true), {
        title: text('order.details'),
        desc: getSubtotal(quotation),
      }),
      cardSection([
        TitleDesc(text('fields.invoice_type'), quotation.ntName),
        TitleDesc(text('fields.payment_method'), quotation.payModeName),
        TitleDesc(text('fields.settlement_date'), quotation.checkDate),
      ]),
      cardSection([
        TitleDesc(text('fields.department'), quotation.departmentName),
        TitleDesc(text('fields.salesperson'), quotation.managerName),
        TitleDesc(text('fields.merchandiser'), quotation.followerNameStr),
        TitleDesc(text('fields.designer'), quotation.designerNameStr),
        TitleDesc(text('fields.design_type'), quotation.designType, {format: 'designType'}),
      ]),
      cardSection([
        TitleDesc(text('fields.installation_requirements'), quotation.setupRequire),
        TitleDesc(text('fields.delivery_requirements'), quotation.ladingRequire),
        TitleDesc(text('fields.description'), quotation.description),
        TitleDesc(text('fields.remark'), quotation.remark),
        TitleDesc(text('fields.area'), quotation.areaName),
        TitleDesc(text('fields.contract_number'), quotation.contractCode),
      ]),
      cardSection(Accessories(quotation.accessories), {title: text('fields.attachments')}),
      historySection(quotation, {
        created: text('fields.billing_time'),
        tallySet: text('fields.tally_set'),
      }),
    ];
  }
}

const getHeader = (quotation: Quotation) =>
  BaseInfo(
    quotation.billCode,
    quotation.estName,
    [
      {
        value: DocumentContentUtils.getLadiTypeName(quotation.ladiType),
        fontSize: TLThemeManager.theme.fontSizes.md,
        fontWeight: 'bold',
      },
      linkManText(quotation.linkman, quotation.phone),
      {value: quotation.address, capability: 'openInMapApp'},
    ],
    [DocumentContentUtils.createBaoJiaStatusBadge(quotation.stat)],
    [
      {title: text('dates.quote_date'), desc: quotation.orderDate},
      {title: text('dates.delivery_date'), desc: quotation.deliverDate},
    ],
  );

/** Of the items alone: the quotation's own amount has tax and discount in it. */
function getSubtotal({items}: Quotation) {
  return `${text('order.subtotal')}${StringUtils.amountToString(sumOf(items, 'cost'))}`;
}
