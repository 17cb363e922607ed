import type {AppNavigation} from '@/core/navigation/routes';
import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {t} from '@/i18n/translate';
import type {DocumentForm} from '@/documents/creation/DocumentForm';
import {EditBill} from '@/documents/creation/EditBill';
import type {DocumentRecord} from '@/documents/DocumentRecord';
import type {DocumentOperation} from '@/documents/operations/DocumentOperation';
import {DocumentOperationEditDocument} from '@/documents/operations/DocumentOperationEditDocument';
import {DocumentOperationRouter} from '@/documents/operations/DocumentOperationRouter';
import type {OrderFormValues} from '@/orders/yeWu/OrderFormValues';
import {BaoJiaDanForm} from './BaoJiaDanForm';
import {
  baoJiaDanFormValuesToSaveOrUpdateModel,
  baoJiaDanModelToFormValuesModel,
  getYeWuDanSaveOrUpdateAccessories,
} from './baoJiaDanValues';
import {BaoJiaDetail} from './BaoJiaDetail';
import {CreateYeWuDanBJCJ} from './CreateYeWuDanBJCJ';
import {isOpen, type Quotation} from './Quotation';

export const baoJiaForm: DocumentForm<Quotation, OrderFormValues> = {
  endPoint: ServerEndpoints.saveOrUpdateBaoJiaDan,
  getDetail: () => new BaoJiaDetail(),
  getForm: (values, isNumberedByHand) => new BaoJiaDanForm(values, isNumberedByHand),
  toValues: baoJiaDanModelToFormValuesModel,
  toSaveBody: baoJiaDanFormValuesToSaveOrUpdateModel,
};

export class EditBaoJiaDan extends EditBill<Quotation, OrderFormValues> {
  override documentName = t('business:document_types.quote_sheet');
  protected override form = baoJiaForm;

  override getDocumentDataToSave(values: OrderFormValues) {
    const {accessories, ...body} = baoJiaDanFormValuesToSaveOrUpdateModel(values);
    return {
      ...body,
      accessories: getYeWuDanSaveOrUpdateAccessories(accessories, values.currentAccessories),
    };
  }

  /** All attachments: a save tells only what has become of them. */
  protected override getDataToCompare(values: OrderFormValues) {
    return baoJiaDanFormValuesToSaveOrUpdateModel(values);
  }
}

/** What can be done to a quotation, as long as it is open. */
export const baoJiaOperations = (): DocumentOperation<Quotation>[] => [
  new EditBaoJiaDanOperation(),
  new BaoJiaChengJiaoOperation(),
  new BaoJiaLiuShiOperation(),
];

export class EditBaoJiaDanOperation extends DocumentOperationEditDocument<Quotation> {
  override isValid = isOpen;

  override getEditor() {
    return new EditBaoJiaDan();
  }
}

/** The customer agrees: a sales order is made of it. */
export class BaoJiaChengJiaoOperation extends DocumentOperationRouter<Quotation> {
  override readonly name = t('business:operations.baojia_chengjiao.name');
  override readonly type = 'update';
  override readonly colorScheme = 'green';
  override isValid = isOpen;

  override route(navigation: AppNavigation, [target]: DocumentRecord<Quotation>[]) {
    if (target) navigation.navigate('CreateDocument', {creater: new CreateYeWuDanBJCJ(target)});
  }
}

/** The customer declines, or has gone elsewhere. */
export class BaoJiaLiuShiOperation extends DocumentOperationRouter<Quotation> {
  override readonly name = t('business:operations.quote_loss.name');
  override readonly type = 'update';
  override readonly colorScheme = 'red';
  override isValid = isOpen;

  override route(navigation: AppNavigation, [target]: DocumentRecord<Quotation>[]) {
    if (target) navigation.navigate('BaoJiaLiuShi', {target});
  }
}
