import {useState} from 'react';
import {ImageCropPickerUtils} from '@/core/files/ImageCropPickerUtils';
import type {TLImageData} from '@/core/files/TLImageData';
import {imageDatasToUploadSuccessResults} from '@/core/files/UploadSuccessResultUtils';
import {createHTTPTask} from '@/core/net/createHTTPTask';
import {OneWrite, outcomeOf} from '@/core/net/OneWrite';
import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {SystemConfigService, SystemConfigUtils} from '@/core/state/SystemConfigService';
import {textsBelow} from '@/i18n/textsBelow';
import {useChangeDocument} from '@/documents/operations/useChangeDocument';
import {useOnFirstShow} from '@/documents/operations/useOnFirstShow';
import {FormView} from '@/forms/FormView';
import {ScanWaitingView} from '@/forms/scan/ScanWaitingView';
import type {BusinessOrder} from '@/orders/yeWu/BusinessOrder';
import {YeWuDetail} from '@/orders/yeWu/YeWuDetail';
import {TLBottomToolBarSkip} from '@/ui/bars/TLBottomToolBar';
import {TLLoadingModal} from '@/ui/modals/TLLoadingModal';
import {SongHuoForm, type ScannedDelivery} from './SongHuoForm';

const text = textsBelow('components:qr_code_handler.delivery');

type SongHuoViewProps = {businessBill: BusinessOrder; scannedAt: number; onPressContineScan: () => void};

/** Records that an order has gone out: at once, or with photos and the logistics number, as the company wants it. */
export function SongHuoView({businessBill, scannedAt, onPressContineScan}: SongHuoViewProps) {
  const {id, delivered} = businessBill;
  const [write] = useState(() => OneWrite.of(`deliver ${id}`));
  // All that is left goes out. More can be delivered than that, and then the status proves nothing.
  const canTell = delivered !== 'Y';
  const {overlay, changeDocument} = useChangeDocument(canTell ? write : undefined);
  const [form, setForm] = useState<SongHuoForm>();

  /** A failure leaves a form as it is: what was typed and photographed is there for another try. */
  const deliver = (values: ScannedDelivery, afterFail?: () => void) =>
    changeDocument({
      target: {...businessBill, documentKey: ''},
      values,
      send: ({accessories, ...sent}) =>
        createHTTPTask(ServerEndpoints.saoMaSongHuo, {
          ...sent,
          accessories: imageDatasToUploadSuccessResults(accessories),
        }),
      isSaved: (_, current) => current.delivered === 'Y',
      detail: canTell ? new YeWuDetail() : undefined,
      then: onPressContineScan,
      afterFail,
      loading: text('delivering'),
      success: text('delivery_success'),
      fail: text('delivery_failed'),
    });

  const begin = async () => {
    // Who has no answer yet, or got none, and wants to know whether it counts, scans the sheet once more.
    const isDone =
      (await write.isDoneSince(scannedAt)) ||
      (await write.lookForLost(async () => outcomeOf(delivered === 'Y'))) === 'done';
    if (isDone) return overlay.showSuccess(text('delivery_success'), onPressContineScan);
    const {billCode: businessBillCode, tallySetId, tallySetName} = businessBill;
    const begun = {businessBillCode, tallySetId, tallySetName, accessories: []};
    const {scanDeliImg} = await SystemConfigUtils.getCurrentSystemConfig();
    if (scanDeliImg === 'N') return deliver(begun, onPressContineScan);
    const toForm = (accessories: TLImageData[]) =>
      new SongHuoForm({...begun, accessories}, SystemConfigService.data?.deliImgZip === 'Y');
    setForm(toForm([]));
    // Until the photo is small enough there is no form: the one that shows it would wipe what was typed in another.
    const photos = await takePhoto(() => setForm(undefined));
    setForm((shown) => (shown && !photos.length ? shown : toForm(photos)));
  };
  useOnFirstShow(
    () => void begin().catch((error) => overlay.showFail(text('delivery_failed'), error, onPressContineScan)),
  );

  return (
    <>
      {form ? (
        <>
          <FormView form={form} onSubmitFormValues={deliver} />
          <TLBottomToolBarSkip title={text('back_to_scan')} onPressSkip={onPressContineScan} />
        </>
      ) : (
        <ScanWaitingView />
      )}
      <TLLoadingModal controller={overlay} />
    </>
  );
}

/** None where the user turns back, or the camera fails: the form has a button for more. */
function takePhoto(onChosen: () => void) {
  const options = ImageCropPickerUtils.getPickImageOptions(false, true, false);
  return ImageCropPickerUtils.openCamera({...options, onChosen}).catch(() => []);
}
