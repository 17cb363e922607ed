import {useState} from 'react';
import {areFilesSaved} from '@/core/files/UploadSuccessResultUtils';
import {createHTTPTask} from '@/core/net/createHTTPTask';
import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {textsBelow} from '@/i18n/textsBelow';
import type {DocumentRecord} from '@/documents/DocumentRecord';
import {useChangeDocument} from '@/documents/operations/useChangeDocument';
import {useOnFirstShow} from '@/documents/operations/useOnFirstShow';
import {FormView} from '@/forms/FormView';
import {TLLoadingModal} from '@/ui/modals/TLLoadingModal';
import {AnZhuangDetail} from '../anZhuang/AnZhuangDetail';
import type {InstallationOrder} from '../anZhuang/InstallationOrder';
import {getPhotosOf, toPhotographedItems, toPhotosBody} from '../completion/completionValues';
import {getRefusal} from '../completion/getRefusal';
import {WanGongForm, type PhotographedOrder} from './WanGongForm';

const text = textsBelow('components:an_zhuang_pai_zhao_view');

type AnZhuangPaiZhaoViewProps = {
  data: DocumentRecord<InstallationOrder>;
  onSuccess: () => void;
  /** The order takes no photos, and the user has read so. */
  onFail: () => void;
};

/** Stores photos of an installation's items. They stay as open or completed as they are. */
export function AnZhuangPaiZhaoView({data, onSuccess, onFail}: AnZhuangPaiZhaoViewProps) {
  const {overlay, changeDocument} = useChangeDocument();
  const [refusal] = useState(() => getRefusal(data));
  const [form] = useState(() => new WanGongForm({...data, items: toPhotographedItems(data)}));
  useOnFirstShow(() => {
    const {setupBillCode: code = ''} = data;
    if (refusal) overlay.showFail(text('system_notice'), text(refusal, {code}), onFail);
  });

  const save = (values: PhotographedOrder) =>
    changeDocument({
      target: data,
      values,
      needsCurrent: true,
      send: ({items}, current) =>
        createHTTPTask(ServerEndpoints.anZhuangPaiZhao, toPhotosBody(items, data, current)),
      isSaved: ({items}, current) =>
        items.every(({id, completionImages}) =>
          areFilesSaved(completionImages, getPhotosOf(id, data), getPhotosOf(id, current)),
        ),
      detail: new AnZhuangDetail(),
      then: onSuccess,
      loading: text('operation.processing'),
      success: text('operation.success'),
      fail: text('operation.fail'),
    });
  return (
    <>
      {!refusal && <FormView form={form} onSubmitFormValues={save} />}
      <TLLoadingModal controller={overlay} />
    </>
  );
}
