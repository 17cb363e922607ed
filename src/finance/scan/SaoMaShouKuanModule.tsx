import {useState} from 'react';
import {t} from '@/i18n/translate';
import {CreateDocumentScreenView} from '@/documents/creation/CreateDocumentScreenView';
import {useOnFirstShow} from '@/documents/operations/useOnFirstShow';
import type {QrCodeHandlerContext} from '@/forms/scan/QrCodeHandler';
import {ScanQRCodeModule} from '@/modules/ScanQRCodeModule';
import {scanOrders} from '@/orders/scan/QrCodeToBusinessBillView';
import type {BusinessOrder} from '@/orders/yeWu/BusinessOrder';
import {TLLoadingModal} from '@/ui/modals/TLLoadingModal';
import {useLoadingModal} from '@/ui/modals/useLoadingModal';
import {hasDebt} from '../oneBill/hasDebt';
import {CreateShouKuanDanYWSK} from '../shouKuan/CreateShouKuanDanYWSK';

/** Receives the money for one scanned order after the other (扫码收款). */
export class SaoMaShouKuanModule extends ScanQRCodeModule {
  protected override getView() {
    return SaoMaShouKuanView;
  }
}

const SaoMaShouKuanView = scanOrders(undefined, (order, scan) => <ReceiptOfOrder order={order} {...scan} />);

function ReceiptOfOrder({order, onRequestContineScan}: QrCodeHandlerContext & {order: BusinessOrder}) {
  const overlay = useLoadingModal();
  const [creater] = useState(() => new CreateShouKuanDanYWSK({...order, documentKey: ''}));
  useOnFirstShow(() => {
    if (!hasDebt(order)) {
      overlay.showFail(undefined, t('business:one_bill.nothing_owed'), onRequestContineScan);
    }
  });
  const finish = () => overlay.showSuccess(t('business:document.collection_success'), onRequestContineScan);
  return (
    <>
      {hasDebt(order) && <CreateDocumentScreenView creater={creater} onRequestClose={finish} />}
      <TLLoadingModal controller={overlay} />
    </>
  );
}
