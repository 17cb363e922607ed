import {useState} from 'react';
import {areFilesSaved, mergeFiles} from '@/core/files/UploadSuccessResultUtils';
import {createHTTPTask} from '@/core/net/createHTTPTask';
import type {ScreenProps} from '@/core/navigation/routes';
import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {useTranslation} from '@/i18n/useTranslation';
import {DocumentDetailLoaderView} from '@/documents/details/DocumentDetailLoaderView';
import type {DocumentRecord} from '@/documents/DocumentRecord';
import {useChangeDocument} from '@/documents/operations/useChangeDocument';
import {FormView} from '@/forms/FormView';
import {TLScreen} from '@/ui/TLScreen';
import type {DeliveryRoutes} from '../routes';
import type {SongHuoDanModel} from '../songHuo/SongHuoDanModel';
import {SongHuoDetail} from '../songHuo/SongHuoDetail';
import {JianHuoCompleteImagesFooter} from './JianHuoCompleteImagesFooter';
import {JianHuoForm, type Picking} from './JianHuoForm';

type Loaded = {delivery: DocumentRecord<SongHuoDanModel>; form: JianHuoForm};

/**
 * Records that the goods of a delivery have been picked, or changes the photos of it. The delivery is read first: the
 * server keeps just the photos that are sent, and a colleague may have stored some meanwhile.
 */
export function JianHuoScreen({route}: ScreenProps<DeliveryRoutes, 'JianHuo'>) {
  const {target, operationType} = route.params;
  const {t} = useTranslation('screens');
  const {overlay, changeDocument} = useChangeDocument();
  const [detail] = useState(() => new SongHuoDetail());
  const [loaded, setLoaded] = useState<Loaded>();

  const pick = (values: Picking) => {
    if (!loaded) return;
    const {delivery} = loaded;
    changeDocument({
      target: delivery,
      type: operationType,
      values,
      needsCurrent: true,
      send: ({accessories}, {id, pickImages}) =>
        createHTTPTask(ServerEndpoints.deliveryBillPick, {
          id,
          accessories: mergeFiles(accessories, delivery.pickImages, pickImages),
        }),
      changes: {pick: 'Y'},
      isSaved: ({accessories}, current) =>
        current.pick === 'Y' && areFilesSaved(accessories, delivery.pickImages, current.pickImages),
      detail,
      loading: t('picking.loading'),
      success: t('picking.success'),
      fail: t('picking.fail'),
    });
  };

  return (
    <TLScreen title={t('picking.title')} overlay={overlay}>
      {loaded ? (
        <FormView form={loaded.form} Footer={JianHuoCompleteImagesFooter} onSubmitFormValues={pick} />
      ) : (
        <DocumentDetailLoaderView
          document={target}
          detail={detail}
          onSuccess={(delivery) => setLoaded({delivery, form: new JianHuoForm(delivery)})}
          isKnown={target.pick === 'N'} // without photos
        />
      )}
    </TLScreen>
  );
}
