import {DocumentContentUtils} from '@/core/display/DocumentContentUtils';
import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {OperationService} from '@/core/state/OperationService';
import {StringUtils} from '@/core/util/StringUtils';
import {t} from '@/i18n/translate';
import {cardSection} from '@/documents/details/cardSection';
import {DocumentDetail} from '@/documents/details/DocumentDetail';
import {GenericDetailItemUtils} from '@/documents/details/GenericDetailItemUtils';
import {DocumentItemsDetailUtil} from '@/documents/details/items/DocumentItemsDetailUtil';
import type {StockInBill} from './StockInBill';

const {BaseInfo, TitleDesc} = GenericDetailItemUtils;
const {nameWithDate} = DocumentContentUtils;

export class RuKuDetail extends DocumentDetail<StockInBill> {
  protected override readonly endPoint = ServerEndpoints.RuKuDanDetail;

  protected override getSections(bill: StockInBill) {
    const showCost = OperationService.showStorageCost;
    const total = `${t('business:storage.total_amount')}：${StringUtils.amountToString(bill.materialCostSum)}`;
    return [
      cardSection([
        BaseInfo(
          bill.billCode,
          bill.offererName,
          [],
          [DocumentContentUtils.createExaminedBadge(bill.examined)],
          [],
        ),
      ]),
      cardSection([
        TitleDesc(t('business:storage.in_date'), bill.inDate),
        TitleDesc(t('business:storage.warehouse'), bill.storehouseName),
        TitleDesc(t('business:storage.in_type'), bill.inTypeName),
      ]),
      cardSection(DocumentItemsDetailUtil.ruKu(bill.items, showCost), {
        type: 'titleDesc',
        title: t('business:storage.in_details'),
        desc: showCost ? total : undefined,
      }),
      cardSection([
        TitleDesc(t('business:common.manager'), bill.managerName),
        TitleDesc(t('business:common.remark'), bill.remark),
      ]),
      cardSection([
        TitleDesc(t('business:common.create_time'), nameWithDate(bill.createrName, bill.createTime)),
        TitleDesc(t('business:document_common.update_time'), bill.updateTime),
        TitleDesc(t('business:common.audit_time'), nameWithDate(bill.examinerName, bill.examineTime)),
        TitleDesc(t('business:common.billing_tally_set'), bill.tallySetName),
      ]),
    ];
  }
}
