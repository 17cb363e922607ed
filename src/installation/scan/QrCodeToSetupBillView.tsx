import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {useTranslation} from '@/i18n/useTranslation';
import type {LookUpProps} from '@/documents/scan/lookUpFirst';
import {ScannedDocumentView} from '@/documents/scan/ScannedDocumentView';
import {useBillOfCode} from '@/documents/scan/useBillOfCode';
import type {InstallationOrder} from '../anZhuang/InstallationOrder';

/** Finds the installation order that a code names. */
export function QrCodeToSetupBillView({qrCodeContent, ...callbacks}: LookUpProps<InstallationOrder>) {
  const {t} = useTranslation('components');
  const found = useSetupBillDataWithBillCode(qrCodeContent);
  return (
    <ScannedDocumentView
      found={found}
      unknownTitle={t('qr_code_handler.setup_bill.unrecognized_error')}
      {...callbacks}
    />
  );
}

function useSetupBillDataWithBillCode(billCode: string) {
  const {t} = useTranslation('business');
  return useBillOfCode<InstallationOrder>({
    kind: 'SetupBillData',
    endPoint: ServerEndpoints.AnZhuangDanDetail,
    billCode,
    noCodeText: t('setup_bill.error.bill_code_not_exist'),
    notFoundText: t('setup_bill.error.bill_not_found', {billCode}),
  });
}
