import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {useTranslation} from '@/i18n/useTranslation';
import {useBillOfCode} from '@/documents/scan/useBillOfCode';
import type {BusinessOrder} from '../yeWu/BusinessOrder';

/** Why an order is scanned: to see its progress, to start or complete work or deliver it, or to register output. */
export type ScanEventType = 'PROG' | 'START' | 'COMP' | 'OUTP';

/** The sales order with this number. */
export function useBussinessBillDataWithBillCode(billCode: string, eventType?: ScanEventType) {
  const {t} = useTranslation('business');
  return useBillOfCode<BusinessOrder>({
    kind: 'BussinessBillData',
    endPoint: ServerEndpoints.YeWuDanDetail,
    billCode,
    eventType,
    noCodeText: t('bill.no_bill_code'),
    notFoundText: t('bill.not_found', {billCode}),
  });
}
