import {useState} from 'react';
import {View} from 'react-native';
import {imageDatasToUploadSuccessResults} from '@/core/files/UploadSuccessResultUtils';
import {createHTTPTask} from '@/core/net/createHTTPTask';
import {ServerEndpoints} from '@/core/net/ServerEndpoints';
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
import {hasPhotos} from './hasPhotos';
import {createFormInitialValuesWithBillData, QianShouForm, type Signature} from './QianShouForm';

type SongHuoQianShouViewProps = {
  /** The delivery to sign for, as far as it is known: it is loaded whole. */
  billData: SongHuoDanModel & {documentKey?: string};
  isFromScanQrCode?: boolean;
  /** Goes on with the next code, after the signature or without one. Otherwise the screen closes after it. */
  onPressContineScan?: () => void;
  /** What the signature means to those who show the delivery. Without it nobody is told. */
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

  const sign = (values: Signature) => {
    if (!loaded) return;
    const {id, signed} = billData;
    changeDocument({
      target: loaded.delivery,
      type: operationType,
      values,
      send: ({mark = '', accessories}) =>
        createHTTPTask(getSignRequest(signed, isFromScanQrCode), {
          id,
          mark,
          accessories: imageDatasToUploadSuccessResults(accessories),
        }),
      changes: {signed: 'Y', signMark: values.mark},
      isSaved: ({mark = '', accessories}, current) =>
        current.signed === 'Y' &&
        (current.signMark ?? '') === mark &&
        hasPhotos(current.signImages, accessories),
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
          onSuccess={(delivery) =>
            setLoaded({delivery, form: new QianShouForm(createFormInitialValuesWithBillData(delivery))})
          }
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

/** Updates the signature that the caller knows of. A new one has a path of its own after a scan. */
function getSignRequest(signed: SongHuoDanModel['signed'], isFromScanQrCode: boolean) {
  if (signed === 'Y') return ServerEndpoints.songHuoQianShouUpdate;
  return isFromScanQrCode ? ServerEndpoints.songHuoQianShouSaoMa : ServerEndpoints.songHuoQianShou;
}
