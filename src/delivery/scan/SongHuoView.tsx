import {useMemo, useState} from 'react';
import {ImageCropPickerUtils} from '@/core/files/ImageCropPickerUtils';
import {TLImageDataLocal} from '@/core/files/TLImageDataLocal';
import {imageDatasToUploadSuccessResults} from '@/core/files/UploadSuccessResultUtils';
import {createHTTPTask} from '@/core/net/createHTTPTask';
import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {SystemConfigService, SystemConfigUtils} from '@/core/state/SystemConfigService';
import {textsBelow} from '@/i18n/textsBelow';
import {failWrite} from '@/documents/failWrite';
import {useOnFirstShow} from '@/documents/operations/useOnFirstShow';
import {FormView} from '@/forms/FormView';
import {uploadFormImages} from '@/forms/images/uploadFormImages';
import type {BusinessOrder} from '@/orders/yeWu/BusinessOrder';
import {TLBottomToolBarSkip} from '@/ui/bars/TLBottomToolBar';
import {runWithOverlay} from '@/ui/modals/runWithOverlay';
import {TLLoadingModal} from '@/ui/modals/TLLoadingModal';
import {useImageUploader} from '@/ui/modals/useImageUploader';
import {useLoadingModal} from '@/ui/modals/useLoadingModal';
import {SongHuoForm, type ScannedDelivery} from './SongHuoForm';

const text = textsBelow('components:qr_code_handler.delivery');

/** In milliseconds: so long the user sees that it is done, before the next code. */
const SUCCESS_TIME = 1000;

type SongHuoViewProps = {businessBill: BusinessOrder; onPressContineScan: () => void};

/** Records that an order has gone out: at once, or with photos and the logistics number, as the company wants it. */
export function SongHuoView({businessBill, onPressContineScan}: SongHuoViewProps) {
  const overlay = useLoadingModal();
  const upload = useImageUploader();
  const [delivery, setDelivery] = useState<ScannedDelivery>();
  const compressImages = SystemConfigService.data?.deliImgZip === 'Y';
  const form = useMemo(
    () => delivery && new SongHuoForm(delivery, compressImages),
    [delivery, compressImages],
  );

  const fail = (error: unknown) => overlay.showFail(text('delivery_failed'), error, onPressContineScan);
  const deliver = (values: ScannedDelivery) =>
    runWithOverlay(overlay, {
      run: async () => {
        const {accessories, ...sent} = await uploadFormImages(values, (images) => upload(images, overlay));
        overlay.showLoading(text('delivering'));
        const body = {...sent, accessories: imageDatasToUploadSuccessResults(accessories)};
        await createHTTPTask(ServerEndpoints.saoMaSongHuo, body).promise.catch(failWrite);
      },
      success: text('delivery_success'),
      successTime: SUCCESS_TIME,
      fail,
      then: onPressContineScan,
    });

  const begin = async () => {
    const {billCode: businessBillCode, tallySetId, tallySetName} = businessBill;
    const begun = {businessBillCode, tallySetId, tallySetName, accessories: []};
    const {scanDeliImg} = await SystemConfigUtils.getCurrentSystemConfig();
    if (scanDeliImg === 'N') return deliver(begun);
    setDelivery(begun);
    const photo = await takePhoto();
    if (photo) setDelivery({...begun, accessories: [photo]});
  };
  useOnFirstShow(() => void begin().catch(fail));

  return (
    <>
      {form && (
        <>
          <FormView form={form} onSubmitFormValues={deliver} />
          <TLBottomToolBarSkip title={text('back_to_scan')} onPressSkip={onPressContineScan} />
        </>
      )}
      <TLLoadingModal controller={overlay} />
    </>
  );
}

/** None where the user turns back, or the camera fails: the form has a button for more. */
async function takePhoto() {
  const options = ImageCropPickerUtils.getPickImageOptions(false, true, false);
  const [photo] = await ImageCropPickerUtils.openCamera(options).catch(() => []);
  if (!photo) return undefined;
  const {uri, name, width, height, size, mime} = photo;
  return new TLImageDataLocal(uri, name, width, height, size, mime);
}
