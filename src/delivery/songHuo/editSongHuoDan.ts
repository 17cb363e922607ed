import {accessoriesToImageDatas} from '@/core/files/toImageData';
import {imageDatasToUploadSuccessResults} from '@/core/files/UploadSuccessResultUtils';
import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {t} from '@/i18n/translate';
import type {DocumentForm} from '@/documents/creation/DocumentForm';
import {EditBill} from '@/documents/creation/EditBill';
import {EditDocument} from '@/documents/creation/EditDocument';
import type {DocumentRecord} from '@/documents/DocumentRecord';
import {EditBillOperation} from '@/documents/operations/billOperations';
import {DocumentOperationEditDocument} from '@/documents/operations/DocumentOperationEditDocument';
import {SongHuoDanForm} from './SongHuoDanForm';
import type {SongHuoDanModel} from './SongHuoDanModel';
import {
  songHuoDanFormValuesToSaveOrUpdateModel,
  songHuoDanModelToFormValuesModel,
  type SongHuoDanFormValuesModel,
} from './songHuoDanValues';
import {SongHuoDetail} from './SongHuoDetail';
import {SongHuoFormLimited} from './SongHuoFormLimited';

/** A delivery can be edited whole until it is examined, and in a few points after that. */

export const songHuoForm: DocumentForm<SongHuoDanModel, SongHuoDanFormValuesModel> = {
  endPoint: ServerEndpoints.saveOrUpdateSongHuo,
  getDetail: () => new SongHuoDetail(),
  getForm: (values, isNumberedByHand) => new SongHuoDanForm(values, isNumberedByHand),
  toValues: songHuoDanModelToFormValuesModel,
  toSaveBody: songHuoDanFormValuesToSaveOrUpdateModel,
};

export class EditSongHuoDan extends EditBill<SongHuoDanModel, SongHuoDanFormValuesModel> {
  override documentName = t('business:document.song_huo_dan.title');
  protected override form = songHuoForm;
}

export class EditSongHuoDanOperation extends EditBillOperation<SongHuoDanModel> {
  constructor() {
    super(() => new EditSongHuoDan());
  }
}

export class EditSongHuoDanLimited extends EditDocument<SongHuoDanModel, SongHuoDanFormValuesModel> {
  override documentName = t('business:document.song_huo_dan.title');

  override getDocumentDetail() {
    return new SongHuoDetail();
  }
  override getForm(values?: Partial<SongHuoDanFormValuesModel>) {
    return new SongHuoFormLimited(values);
  }
  override getSaveDocumentRequestParams() {
    return {endPoint: ServerEndpoints.songHuoDanCheck, params: {eventType: 'DELIVER_UPDATE_ACCE'}};
  }

  override getFormInitialData(delivery: DocumentRecord<SongHuoDanModel>): SongHuoDanFormValuesModel {
    return {
      ...delivery,
      items: undefined,
      deliComp: getLogisticsCompany(delivery),
      accessories: accessoriesToImageDatas(delivery.accessories),
    };
  }

  override getDocumentDataToSave(
    values: SongHuoDanFormValuesModel,
    delivery: DocumentRecord<SongHuoDanModel>,
  ) {
    return {
      ...super.getDocumentDataToSave(values, delivery),
      // Only shown here.
      businessBillCode: undefined,
      customerName: undefined,
      billCode: undefined,
      id: delivery.id,
      deliverDate: values.deliverDate || delivery.deliverDate,
      accessories: imageDatasToUploadSuccessResults(values.accessories),
    };
  }
}

/** An area that a logistics company serves is named after it. */
export const getLogisticsCompany = ({deliComp, deliType, deliverAreaName}: SongHuoDanModel) =>
  deliComp || (deliType === 'LOGI' ? deliverAreaName : deliComp);

export class EditSongHuoDanOperationLimited extends DocumentOperationEditDocument<SongHuoDanModel> {
  override readonly name = t('business:operations.edit_song_huo_dan.name');

  override getEditor() {
    return new EditSongHuoDanLimited();
  }
  override isValid({examined}: SongHuoDanModel) {
    return examined === 'Y';
  }
}
