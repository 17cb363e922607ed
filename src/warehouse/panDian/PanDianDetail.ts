import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {OperationService} from '@/core/state/OperationService';
import {StringUtils} from '@/core/util/StringUtils';
import {textsBelow} from '@/i18n/textsBelow';
import {historySection} from '@/documents/details/billSections';
import {cardSection} from '@/documents/details/cardSection';
import {DocumentDetail} from '@/documents/details/DocumentDetail';
import {GenericDetailItemUtils} from '@/documents/details/GenericDetailItemUtils';
import {DocumentItemsDetailUtil} from '@/documents/details/items/DocumentItemsDetailUtil';
import {getCountBadge} from './PanDianListItem';
import type {StockCountBill} from './StockCountBill';

const {BaseInfo, TitleDesc} = GenericDetailItemUtils;
const text = textsBelow('business:document_detail');

export class PanDianDetail extends DocumentDetail<StockCountBill> {
  protected override readonly endPoint = ServerEndpoints.PanDianDetail;

  protected override getSections(bill: StockCountBill) {
    const items = bill.items ?? [];
    // Before, the quantities are not yet what is in stock.
    const showCost = bill.completed === 'Y' && OperationService.showStorageCost;
    const total = items.reduce((sum, {amount, unitPrice}) => sum + (amount || 0) * (unitPrice || 0), 0);
    return [
      cardSection([BaseInfo(bill.billCode, undefined, [], [getCountBadge(bill)])]),
      cardSection([
        TitleDesc(text('inventory_check.check_date'), bill.checkDate),
        TitleDesc(text('inventory_check.warehouse'), bill.stoName),
      ]),
      cardSection(DocumentItemsDetailUtil.panDian(items, showCost), {
        title: text('inventory_check.check_details'),
        desc: showCost
          ? `${text('inventory_check.total_amount')}：${StringUtils.amountToString(total)}`
          : undefined,
      }),
      cardSection([TitleDesc(text('manager'), bill.managerName), TitleDesc(text('remark'), bill.remark)]),
      historySection(bill, {
        created: text('create_time'),
        examined: text('examine_time'),
        completed: text('inventory_check.complete_time'),
        tallySet: text('tally_set'),
      }),
    ];
  }
}
