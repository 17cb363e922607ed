import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {OperationService} from '@/core/state/OperationService';
import {StringUtils} from '@/core/util/StringUtils';
import {textsBelow} from '@/i18n/textsBelow';
import {headSection, historySection} from '@/documents/details/billSections';
import {cardSection} from '@/documents/details/cardSection';
import {DocumentDetail} from '@/documents/details/DocumentDetail';
import {GenericDetailItemUtils} from '@/documents/details/GenericDetailItemUtils';
import {DocumentItemsDetailUtil} from '@/documents/details/items/DocumentItemsDetailUtil';
import {getRequirerTypeName} from '../lines/RequirerType';
import type {StockOutBill} from './StockOutBill';

const {TitleDesc} = GenericDetailItemUtils;
const text = textsBelow('business:stock_out_detail');

export class ChuKuDetail extends DocumentDetail<StockOutBill> {
  protected override readonly endPoint = ServerEndpoints.ChuKuDanDetail;

  protected override getSections(bill: StockOutBill) {
    // What the materials cost is settled when somebody examines the bill.
    const showCost = bill.examined === 'Y' && OperationService.showStorageCost;
    const total = showCost ? StringUtils.amountToString(bill.cost) : undefined;
    return [
      headSection(bill, bill.requirerName || getRequirerTypeName(bill.requirerType)),
      cardSection([
        TitleDesc(text('out_date'), bill.outDate),
        TitleDesc(text('warehouse'), bill.stoName),
        TitleDesc(text('out_type'), bill.outTypeName),
      ]),
      cardSection(DocumentItemsDetailUtil.chuKu(bill.items, showCost), {
        title: text('details'),
        desc: total && `${text('total_amount')}：${total}`,
      }),
      cardSection([
        TitleDesc(text('business_bill_code'), bill.businessBillCode, 'copy'),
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
