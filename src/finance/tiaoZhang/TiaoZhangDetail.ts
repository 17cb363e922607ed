import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {StringUtils} from '@/core/util/StringUtils';
import {textsBelow} from '@/i18n/textsBelow';
import {headSection, historySection} from '@/documents/details/billSections';
import {cardSection} from '@/documents/details/cardSection';
import {DocumentDetail} from '@/documents/details/DocumentDetail';
import {GenericDetailItemUtils} from '@/documents/details/GenericDetailItemUtils';
import {DocumentItemsDetailUtil} from '@/documents/details/items/DocumentItemsDetailUtil';
import type {AdjustmentBill} from './AdjustmentBill';

const {TitleDesc} = GenericDetailItemUtils;
const text = textsBelow('business:tiao_zhang_detail');

export class TiaoZhangDetail extends DocumentDetail<AdjustmentBill> {
  protected override readonly endPoint = ServerEndpoints.TiaoZhangDanDetail;

  protected override getSections(adjustment: AdjustmentBill) {
    const {cost, items, relType} = adjustment;
    return [
      headSection(adjustment, adjustment.customerName),
      cardSection([
        TitleDesc(text('adjust_date'), adjustment.adjustDate),
        TitleDesc(text('adjust_type'), adjustment.adjustType, {format: 'adjustType'}),
        TitleDesc(text('amount'), cost, {format: 'amount'}),
      ]),
      cardSection(DocumentItemsDetailUtil.tiaoZhang(items, relType), {
        title: text('adjust_details'),
        desc: text('total_adjustment') + (StringUtils.amountToString(cost) ?? ''),
      }),
      cardSection([
        TitleDesc(text('department'), adjustment.departmentName),
        TitleDesc(text('manager'), adjustment.managerName),
        TitleDesc(text('summary'), adjustment.description),
        TitleDesc(text('remark'), adjustment.remark),
      ]),
      historySection(adjustment, {
        created: text('create_time'),
        updated: text('update_time'),
        examined: text('examine_time'),
        tallySet: text('tally_set'),
      }),
    ];
  }
}
