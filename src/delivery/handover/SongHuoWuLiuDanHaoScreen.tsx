import {useState} from 'react';
import {areFilesSaved, mergeFiles} from '@/core/files/UploadSuccessResultUtils';
import type {ScreenProps} from '@/core/navigation/routes';
import {useOpenScreen} from '@/core/navigation/useOpenScreen';
import {createHTTPTask} from '@/core/net/createHTTPTask';
import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {useScreenCallbackData} from '@/core/query/useScreenCallbackData';
import {numbersOf, textsOf} from '@/core/util/recordValues';
import {useTranslation} from '@/i18n/useTranslation';
import {DocumentDetailLoaderView} from '@/documents/details/DocumentDetailLoaderView';
import type {DocumentRecord} from '@/documents/DocumentRecord';
import {useChangeDocument} from '@/documents/operations/useChangeDocument';
import {FormView} from '@/forms/FormView';
import {TextInputQrCodeHandler} from '@/forms/scan/TextInputQrCodeHandler';
import {TLScreen} from '@/ui/TLScreen';
import type {DeliveryRoutes} from '../routes';
import type {SongHuoDanModel} from '../songHuo/SongHuoDanModel';
import {SongHuoDetail} from '../songHuo/SongHuoDetail';
import {SongHuoWuLiuDanHaoForm, type LogisticsNumber} from './SongHuoWuLiuDanHaoForm';

type Loaded = {delivery: DocumentRecord<SongHuoDanModel>; form: SongHuoWuLiuDanHaoForm};

/** Records to which logistics company the goods were handed. A driver comes here to scan the number. */
export function SongHuoWuLiuDanHaoScreen({route}: ScreenProps<DeliveryRoutes, 'SongHuoWuLiuDanHao'>) {
  const {target, autoOpenScanner} = route.params;
  const {t} = useTranslation('screens');
  const open = useOpenScreen();
  const {overlay, changeDocument} = useChangeDocument();
  const [detail] = useState(() => new SongHuoDetail());
  const [loaded, setLoaded] = useState<Loaded>();

  const show = (delivery: DocumentRecord<SongHuoDanModel>, scannedCode?: string) =>
    setLoaded({delivery, form: new SongHuoWuLiuDanHaoForm(delivery, scannedCode)});

  const queryKey = ['SongHuoWuLiuDanHaoScreen', 'scanner', target.documentKey];
  useScreenCallbackData<string>(queryKey, (code) => loaded && show(loaded.delivery, code));
  const begin = (delivery: DocumentRecord<SongHuoDanModel>) => {
    show(delivery);
    if (!autoOpenScanner || delivery.deliCode) return;
    const handler = new TextInputQrCodeHandler(t('song_huo_wu_liu_dan_hao.scan.title'));
    open('ScanQRCode', {handler, queryKey});
  };

  const submit = (values: LogisticsNumber) => {
    if (!loaded) return;
    const {delivery} = loaded;
    const {deliComp = '', deliCode = ''} = values;
    changeDocument({
      target: delivery,
      type: 'update',
      values,
      needsCurrent: true,
      send: ({accessories}, current) =>
        createHTTPTask(ServerEndpoints.songHuoDanCheck, {
          id: delivery.id,
          ...textsOf(current, 'deliverDate', 'phone', 'linkman', 'address', 'remark'),
          areaId: numbersOf(current, 'deliverAreaId').deliverAreaId, // the delivery area goes by this name here
          deliComp,
          deliCode,
          accessories: mergeFiles(accessories, delivery.logiImages, current.logiImages),
          eventType: 'DELIVER_UPDATE_LOGI',
        }),
      changes: {deliComp, deliCode},
      isSaved: ({accessories}, current) =>
        (current.deliComp ?? '') === deliComp &&
        (current.deliCode ?? '') === deliCode &&
        areFilesSaved(accessories, delivery.logiImages, current.logiImages),
      detail,
      loading: t('song_huo_wu_liu_dan_hao.loading.submitting'),
      success: t('song_huo_wu_liu_dan_hao.loading.success'),
      fail: t('song_huo_wu_liu_dan_hao.loading.failure'),
    });
  };

  return (
    <TLScreen title={t('song_huo_wu_liu_dan_hao.title')} overlay={overlay}>
      {loaded ? (
        <FormView form={loaded.form} onSubmitFormValues={submit} />
      ) : (
        <DocumentDetailLoaderView document={target} detail={detail} onSuccess={begin} />
      )}
    </TLScreen>
  );
}
