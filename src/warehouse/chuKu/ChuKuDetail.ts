import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {textsBelow} from '@/i18n/textsBelow';
import {headSection, historySection} from '@/documents/details/billSections';
import {cardSection} from '@/documents/details/cardSection';
import {DocumentDetail} from '@/documents/details/DocumentDetail';
import {GenericDetailItemUtils} from '@/documents/details/GenericDetailItemUtils';
import {movedMaterials} from '../lines/movedMaterials';
import {getRequirerTypeName} from '../lines/RequirerType';
import type {StockOutBill} from './StockOutBill';

const {TitleDesc} = GenericDetailItemUtils;
const text = textsBelow('business:stock_out_detail');

export class ChuKuDetail extends DocumentDetail<StockOutBill> {
  protected override readonly endPoint = ServerEndpoints.ChuKuDanDetail;

  protected override getSections(bill: StockOutBill) {
    return [
      headSection(bill, bill.requirerName || getRequirerTypeName(bill.requirerType)),
      cardSection([
        TitleDesc(text('out_date'), bill.outDate),
        TitleDesc(text('warehouse'), bill.stoName),
        TitleDesc(text('out_type'), bill.outTypeName),
      ]),
      movedMaterials(bill, text('details'), `${text('total_amount')}：`),
      cardSection([
        TitleDesc(text('business_bill_code'), bill.businessBillCode, {capability: 'copy'}),
        TitleDesc(text('customer'), bill.businessBillCode ? bill.estName : undefined),
        TitleDesc(text('manager'), bill.managerName),
        TitleDesc(text('department'), bill.departmentName),
        TitleDesc(text('remark'), bill.remark),
      ]),
      historySection(bill, {
        created: text('creation_time'),
        updated: text('update_time'),
        examined: text('examine_time'),
        tallySet: text('billing_tally_set'),
      }),
    ];
  }
}
