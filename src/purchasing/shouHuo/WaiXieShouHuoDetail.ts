import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {textsBelow} from '@/i18n/textsBelow';
import {historySection} from '@/documents/details/billSections';
import {cardSection} from '@/documents/details/cardSection';
import {DocumentDetail} from '@/documents/details/DocumentDetail';
import {GenericDetailItemUtils} from '@/documents/details/GenericDetailItemUtils';
import {DocumentItemsDetailUtil} from '@/documents/details/items/DocumentItemsDetailUtil';
import {linkManText} from '@/documents/details/rows/TLGenericDetailBaseInfo';
import {DocumentContentUtils} from '@/documents/display/DocumentContentUtils';
import type {OutsourcedReceipt} from './OutsourcedReceipt';

const {Accessories, BaseInfo, Date, TitleDesc} = GenericDetailItemUtils;
const text = textsBelow('business:document_detail');

export class WaiXieShouHuoDetail extends DocumentDetail<OutsourcedReceipt> {
  protected override readonly endPoint = ServerEndpoints.ShouHuoDanDetail;

  protected override getSections(receipt: OutsourcedReceipt) {
    return [
      cardSection([
        BaseInfo(
          receipt.gatherBillCode,
          receipt.cooperator,
          [linkManText(receipt.linkman, receipt.phone)],
          [DocumentContentUtils.createExaminedBadge(receipt.examined)],
        ),
      ]),
      cardSection([Date('edit', text('gather_date'), receipt.gatherDate)]),
      cardSection(DocumentItemsDetailUtil.shouHuo(receipt.items), {
        title: text('gather_detail'),
        desc: `${text('gather_total')}：${receipt.currentGatherProjectTotalQuantity ?? 0}`,
      }),
      cardSection([
        TitleDesc(text('cooper_bill_code'), receipt.cooperBillCode, {capability: 'copy'}),
        TitleDesc(text('address'), receipt.address),
        TitleDesc(text('description'), receipt.description),
        TitleDesc(text('remark'), receipt.remark),
      ]),
      cardSection(Accessories(receipt.accessories), {title: text('accessories')}),
      historySection(receipt, {
        created: text('create_time'),
        examined: text('examine_time'),
        updated: text('update_time'),
      }),
    ];
  }
}
