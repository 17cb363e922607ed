import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {textsBelow} from '@/i18n/textsBelow';
import {headSection, historySection} from '@/documents/details/billSections';
import {cardSection} from '@/documents/details/cardSection';
import {DocumentDetail} from '@/documents/details/DocumentDetail';
import {GenericDetailItemUtils} from '@/documents/details/GenericDetailItemUtils';
import {movedMaterials} from '../lines/movedMaterials';
import type {StockTransferBill} from './StockTransferBill';

const {TitleDesc} = GenericDetailItemUtils;
const text = textsBelow('business:diao_bo_detail');

export class DiaoBoDetail extends DocumentDetail<StockTransferBill> {
  protected override readonly endPoint = ServerEndpoints.DiaoBoDanDetail;

  protected override getSections(bill: StockTransferBill) {
    return [
      headSection(bill),
      cardSection([
        TitleDesc(text('allo_date'), bill.alloDate),
        TitleDesc(text('from_storage'), bill.fromStoName),
        TitleDesc(text('to_storage'), bill.toStoName),
      ]),
      movedMaterials(bill, text('detail'), text('total_amount')),
      cardSection([
        TitleDesc(text('manager'), bill.managerName),
        TitleDesc(text('summary'), bill.description),
        TitleDesc(text('remark'), bill.remark),
      ]),
      historySection(bill, {
        created: text('create_time'),
        updated: text('update_time'),
        examined: text('examine_time'),
        tallySet: text('tally_set'),
      }),
    ];
  }
}
