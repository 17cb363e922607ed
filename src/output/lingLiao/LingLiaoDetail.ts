import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {textsBelow} from '@/i18n/textsBelow';
import {t} from '@/i18n/translate';
import {historySection} from '@/documents/details/billSections';
import {cardSection} from '@/documents/details/cardSection';
import {DocumentDetail} from '@/documents/details/DocumentDetail';
import {GenericDetailItemUtils} from '@/documents/details/GenericDetailItemUtils';
import {DocumentItemsDetailUtil} from '@/documents/details/items/DocumentItemsDetailUtil';
import {DocumentContentUtils} from '@/documents/display/DocumentContentUtils';
import type {LingLiaoDanModel} from './LingLiaoDanModel';

const {BaseInfo, TitleDesc} = GenericDetailItemUtils;
const {createExaminedBadge, createOutedBadge, createVoidedBadge} = DocumentContentUtils;
const text = textsBelow('business:document_field');

export class LingLiaoDetail extends DocumentDetail<LingLiaoDanModel> {
  protected override readonly endPoint = ServerEndpoints.lingLiaoDetail;

  protected override getSections(bill: LingLiaoDanModel) {
    const badges = [
      createVoidedBadge(bill.enabled),
      createExaminedBadge(bill.examined),
      createOutedBadge(bill.outed),
    ];
    return [
      cardSection([BaseInfo(bill.billCode, undefined, [], badges)]),
      cardSection([
        TitleDesc(text('application_date'), bill.getStuffDate),
        TitleDesc(text('warehouse'), bill.storehouseName),
      ]),
      cardSection(DocumentItemsDetailUtil.lingLiao(bill.items), {
        title: t('business:document_section.material_requisition_details'),
      }),
      cardSection([
        TitleDesc(text('business_order_number'), bill.businessBillCode, {capability: 'copy'}),
        TitleDesc(text('customer'), bill.businessBillCode ? bill.estName : undefined),
        TitleDesc(text('manager'), bill.managerName),
        TitleDesc(text('remark'), bill.remark),
      ]),
      historySection(bill, {
        created: text('creation_time'),
        examined: text('approval_time'),
        tallySet: text('accounting_set'),
      }),
    ];
  }
}
