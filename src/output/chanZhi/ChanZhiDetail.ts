import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {textsBelow} from '@/i18n/textsBelow';
import {historySection} from '@/documents/details/billSections';
import {cardSection} from '@/documents/details/cardSection';
import {DocumentDetail} from '@/documents/details/DocumentDetail';
import {GenericDetailItemUtils} from '@/documents/details/GenericDetailItemUtils';
import {DocumentItemsDetailUtil} from '@/documents/details/items/DocumentItemsDetailUtil';
import {DocumentContentUtils} from '@/documents/display/DocumentContentUtils';
import type {ChanZhiDanModel} from './ChanZhiDanModel';

const {Accessories, BaseInfo, TitleDesc} = GenericDetailItemUtils;
const {createExaminedBadge, createVoidedBadge} = DocumentContentUtils;
const text = textsBelow('business:chan_zhi_detail');
const commonText = textsBelow('business:document_common');

export class ChanZhiDetail extends DocumentDetail<ChanZhiDanModel> {
  protected override readonly endPoint = ServerEndpoints.ChanZhiDanDetail;

  protected override getSections(bill: ChanZhiDanModel) {
    const badges = [createVoidedBadge(bill.enabled), createExaminedBadge(bill.examined)];
    return [
      cardSection([BaseInfo(bill.billCode, undefined, [], badges)]),
      cardSection([
        TitleDesc(text('output_date'), bill.outDate),
        TitleDesc(text('business_bill_code'), bill.businessBillCode, {capability: 'copy'}),
        TitleDesc(text('customer'), bill.estId ? bill.customerName : undefined),
      ]),
      cardSection(DocumentItemsDetailUtil.chanZhi(bill.items), {
        title: text('output_details'),
        desc: DocumentContentUtils.projectDetailInfo(bill.items?.length, bill.cost),
      }),
      cardSection(Accessories(bill.accessories), {title: commonText('accessories')}),
      cardSection([
        TitleDesc(commonText('department'), bill.departmentName),
        TitleDesc(commonText('summary'), bill.description),
        TitleDesc(commonText('remark'), bill.remark),
      ]),
      historySection(bill, {
        created: commonText('create_time'),
        updated: commonText('update_time'),
        examined: commonText('examine_time'),
        tallySet: commonText('tally_set'),
      }),
    ];
  }
}
