import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {OperationService} from '@/core/state/OperationService';
import {StringUtils} from '@/core/util/StringUtils';
import {t} from '@/i18n/translate';
import {headSection, historySection} from '@/documents/details/billSections';
import {cardSection} from '@/documents/details/cardSection';
import {DocumentDetail} from '@/documents/details/DocumentDetail';
import {GenericDetailItemUtils} from '@/documents/details/GenericDetailItemUtils';
import {DocumentItemsDetailUtil} from '@/documents/details/items/DocumentItemsDetailUtil';
import type {StockInBill} from './StockInBill';

const {TitleDesc} = GenericDetailItemUtils;

export class RuKuDetail extends DocumentDetail<StockInBill> {
  protected override readonly endPoint = ServerEndpoints.RuKuDanDetail;

  protected override getSections(bill: StockInBill) {
    const showCost = OperationService.showStorageCost;
    const total = showCost ? StringUtils.amountToString(bill.materialCostSum) : undefined;
    return [
      headSection(bill, bill.offererName),
      cardSection([
        TitleDesc(t('business:storage.in_date'), bill.inDate),
        TitleDesc(t('business:storage.warehouse'), bill.storehouseName),
        TitleDesc(t('business:storage.in_type'), bill.inTypeName),
      ]),
      cardSection(DocumentItemsDetailUtil.ruKu(bill.items, showCost), {
        title: t('business:storage.in_details'),
        desc: total && `${t('business:storage.total_amount')}：${total}`,
      }),
      cardSection([
        TitleDesc(t('business:common.manager'), bill.managerName),
        TitleDesc(t('business:common.remark'), bill.remark),
      ]),
      historySection(bill, {
        created: t('business:common.create_time'),
        updated: t('business:document_common.update_time'),
        examined: t('business:common.audit_time'),
        tallySet: t('business:common.billing_tally_set'),
      }),
    ];
  }
}
