import {useState} from 'react';
import {View} from 'react-native';
import {areFilesSaved, mergeFiles} from '@/core/files/UploadSuccessResultUtils';
import {createHTTPTask} from '@/core/net/createHTTPTask';
import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {SimpleHTTPError} from '@/core/net/SimpleHTTPService';
import {announceDocument} from '@/core/notifications/announceDocument';
import {useTranslation} from '@/i18n/useTranslation';
import {DocumentDetailLoaderView} from '@/documents/details/DocumentDetailLoaderView';
import type {DocumentRecord, OperationType} from '@/documents/DocumentRecord';
import {useChangeDocument} from '@/documents/operations/useChangeDocument';
import {FormView} from '@/forms/FormView';
import {useFormViewSubmitButtonDefault} from '@/forms/FormViewSubmitButtonDefault';
import {TLBottomToolBarSkip} from '@/ui/bars/TLBottomToolBar';
import {TLLoadingModal} from '@/ui/modals/TLLoadingModal';
import type {SongHuoDanModel} from '../songHuo/SongHuoDanModel';
import {SongHuoDetail} from '../songHuo/SongHuoDetail';
import {createFormInitialValuesWithBillData, QianShouForm, type Signature} from './QianShouForm';

type SongHuoQianShouViewProps = {
  /** The delivery to sign for, as far as it is known: it is loaded whole. */
  billData: SongHuoDanModel & {documentKey?: string};
  isFromScanQrCode?: boolean;
  /** Goes on with the next code, after the signature or without one. Otherwise the screen closes after it. */
  onPressContineScan?: () => void;
  /** What the signature means to those who show the delivery. After a scan nobody does. */
  operationType?: OperationType;
};

type Loaded = {delivery: DocumentRecord<SongHuoDanModel>; form: QianShouForm};

/** Records that the customer has the goods, or changes what was recorded. It fills the room below any bar. */
export function SongHuoQianShouView({
  billData,
  isFromScanQrCode = false,
  onPressContineScan,
  operationType,
}: SongHuoQianShouViewProps) {
  const {t} = useTranslation('components');
  const {overlay, changeDocument} = useChangeDocument();
  const SubmitButton = useFormViewSubmitButtonDefault(t('song_huo_qian_shou_view.sign'), 'success');
  const [detail] = useState(() => new SongHuoDetail());
  const [loaded, setLoaded] = useState<Loaded>();

  const show = (delivery: DocumentRecord<SongHuoDanModel>, refused?: Signature) => {
    setLoaded({delivery, form: new QianShouForm(createFormInitialValuesWithBillData(delivery, refused))});
    // A colleague has signed for it, or the user has without an answer: those who still offer that learn it.
    if (operationType && delivery.signed !== billData.signed) announceDocument(operationType, delivery);
  };

  const sign = (values: Signature) => {
    if (!loaded) return;
    const {delivery} = loaded;
    /** A colleague may have been quicker. Their photos then join those in the form, and another try keeps both. */
    const lookAfter = async (error: unknown, refused: Signature) => {
      if (error instanceof SimpleHTTPError) {
        const current = await detail.getDocumentDetail(delivery).catch(() => delivery);
        if (current.signed !== delivery.signed) show(current, refused);
      }
      throw error;
    };
    changeDocument({
      target: delivery,
      type: operationType,
      values,
      needsCurrent: delivery.signed === 'Y', // before the first signature there are no photos
      send: (signature, {id, signImages}) => {
        const {mark = '', accessories} = signature;
        const {promise} = createHTTPTask(getSignRequest(delivery.signed, isFromScanQrCode), {
          id,
          mark,
          accessories: mergeFiles(accessories, delivery.signImages, signImages),
        });
        return {promise: promise.catch((error) => lookAfter(error, signature))};
      },
      changes: {signed: 'Y', signMark: values.mark},
      isSaved: ({mark = '', accessories}, current) =>
        current.signed === 'Y' &&
        (current.signMark ?? '') === mark &&
        areFilesSaved(accessories, delivery.signImages, current.signImages),
      detail,
      then: onPressContineScan,
      loading: t('song_huo_qian_shou_view.signing'),
      success: t('song_huo_qian_shou_view.sign_success'),
      fail: t('song_huo_qian_shou_view.sign_fail'),
    });
  };

  return (
    <View style={{flex: 1}}>
      {loaded ? (
        <FormView form={loaded.form} SubmitButton={SubmitButton} onSubmitFormValues={sign} />
      ) : (
        <DocumentDetailLoaderView
          document={{documentKey: '', ...billData}}
          detail={detail}
          onSuccess={show}
          isKnown={billData.signed === 'N'} // without photos
        />
      )}
      {isFromScanQrCode && onPressContineScan && (
        <TLBottomToolBarSkip
          title={t('song_huo_qian_shou_view.return_to_scan')}
          onPressSkip={onPressContineScan}
        />
      )}
      <TLLoadingModal controller={overlay} />
    </View>
  );
}

/** The server refuses a second signature, but lets the first one be changed. After a scan it has a path of its own. */
function getSignRequest(signed: SongHuoDanModel['signed'], isFromScanQrCode: boolean) {
  if (signed === 'Y') return ServerEndpoints.songHuoQianShouUpdate;
  return isFromScanQrCode ? ServerEndpoints.songHuoQianShouSaoMa : ServerEndpoints.songHuoQianShou;
}
