import {useState} from 'react';
import type {TLImageData} from '@/core/files/TLImageData';
import {imageDatasToUploadSuccessResults} from '@/core/files/UploadSuccessResultUtils';
import type {ScreenProps} from '@/core/navigation/routes';
import {createHTTPTask} from '@/core/net/createHTTPTask';
import {OneWrite} from '@/core/net/OneWrite';
import {t} from '@/i18n/translate';
import {useTranslation} from '@/i18n/useTranslation';
import {refuseChanged} from '@/documents/details/refuseChanged';
import {useChangeDocument} from '@/documents/operations/useChangeDocument';
import {Form} from '@/forms/Form';
import {FormView} from '@/forms/FormView';
import {FormFieldImagePicker} from '@/forms/images/FormFieldImagePicker';
import {TLScreen} from '@/ui/TLScreen';
import type {PurchasingRoutes} from '../routes';
import {CaiGouTuiHuoDetail} from './CaiGouTuiHuoDetail';
import {getStockRequest} from './caiGouTuiHuoOperations';
import type {PurchaseBillType} from './PurchaseBill';

type Voucher = {images?: TLImageData[]};

/** Asks for a photo of the voucher. It can also be done without one. */
class CaiGouTuiHuoChuRuKuForm extends Form<Voucher> {
  override submitButtonPosition = 'endOfContent' as const;

  constructor(billType: PurchaseBillType) {
    super();
    this.submitButtonTitle =
      billType === 'BUY'
        ? t('business:form.purchase_return.stock_in')
        : t('business:form.purchase_return.stock_out');
  }

  override getFields() {
    return [
      new FormFieldImagePicker({
        title: t('business:form.purchase_return.upload_voucher'),
        fieldName: 'images',
        multiple: false,
      }),
    ];
  }
}

/** Takes the materials of a purchase into the storehouse, or those of a return out of it. */
export function CaiGouTuiHuoChuRuKuScreen({route}: ScreenProps<PurchasingRoutes, 'CaiGouTuiHuoChuRuKu'>) {
  const {target, billType} = route.params;
  const {t: text} = useTranslation('screens');
  // Whoever has left this screen while it worked finds the bill still offered, and would move its materials twice.
  const {overlay, changeDocument} = useChangeDocument(OneWrite.of(`stock ${target.id}`));
  const [form] = useState(() => new CaiGouTuiHuoChuRuKuForm(billType));
  const operation =
    billType === 'BUY'
      ? text('cai_gou_tui_huo_chu_ru_ku.stock_in')
      : text('cai_gou_tui_huo_chu_ru_ku.stock_out');

  const moveMaterials = (values: Voucher) =>
    changeDocument({
      target,
      type: 'update',
      values,
      needsCurrent: true,
      send: ({images}, bill) => {
        if (bill.stocked === 'Y')
          refuseChanged(bill, text('cai_gou_tui_huo_chu_ru_ku.already_done', {operation}));
        const [voucher] = imageDatasToUploadSuccessResults(images);
        const {endPoint, params} = getStockRequest(target.id, 'STOCK', voucher?.filePath);
        return createHTTPTask(endPoint, params);
      },
      changes: {stocked: 'Y'},
      detail: new CaiGouTuiHuoDetail(), // it also tells where the voucher lies
      loading: text('cai_gou_tui_huo_chu_ru_ku.processing', {operation}),
      success: text('cai_gou_tui_huo_chu_ru_ku.success', {operation}),
      fail: text('cai_gou_tui_huo_chu_ru_ku.fail', {operation}),
    });

  return (
    <TLScreen title={operation} overlay={overlay}>
      <FormView form={form} onSubmitFormValues={moveMaterials} />
    </TLScreen>
  );
}
