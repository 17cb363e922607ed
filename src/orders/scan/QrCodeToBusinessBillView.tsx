import type {ReactNode} from 'react';
import {useTranslation} from '@/i18n/useTranslation';
import {lookUpFirst, type LookUpProps, type ScannedWork} from '@/documents/scan/lookUpFirst';
import {ScannedDocumentView} from '@/documents/scan/ScannedDocumentView';
import type {BusinessOrder} from '../yeWu/BusinessOrder';
import {useBussinessBillDataWithBillCode, type ScanEventType} from './useBussinessBillDataWithBillCode';

type QrCodeToBusinessBillViewProps = LookUpProps<BusinessOrder> & {eventType?: ScanEventType};

/** Finds the sales order that a code names. */
export function QrCodeToBusinessBillView({
  qrCodeContent,
  eventType,
  ...callbacks
}: QrCodeToBusinessBillViewProps) {
  const {t} = useTranslation('components');
  const found = useBussinessBillDataWithBillCode(qrCodeContent, eventType);
  return (
    <ScannedDocumentView
      found={found}
      unknownTitle={t('qr_code.business_bill.unrecognized')}
      {...callbacks}
    />
  );
}

/** The view of a scan module that works on sales orders. */
export const scanOrders = (
  eventType: ScanEventType | undefined,
  renderWork: (order: BusinessOrder, scan: ScannedWork) => ReactNode,
) =>
  lookUpFirst<BusinessOrder>(
    (props) => <QrCodeToBusinessBillView {...props} eventType={eventType} />,
    renderWork,
  );
