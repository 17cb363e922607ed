import {useEffect, useState} from 'react';
import {View} from 'react-native';
import {createHTTPTask} from '@/core/net/createHTTPTask';
import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {useTranslation} from '@/i18n/useTranslation';
import {FormView} from '@/forms/FormView';
import type {QrCodeHandlerContext} from '@/forms/scan/QrCodeHandler';
import type {ProductRow} from '@/forms/pickers/values/ProductPicker';
import {ScanWaitingView} from '@/forms/scan/ScanWaitingView';
import {TLLoadingModal} from '@/ui/modals/TLLoadingModal';
import {useLoadingModal} from '@/ui/modals/useLoadingModal';
import {useAppTheme} from '@/ui/theme/useAppTheme';
import type {AddMaterial} from './MaterialCodeHandler';
import {ProductItemForm} from './ProductItemForm';
import type {ProductItemOptions, ProductItemValues} from './ProductItemValues';

type QRCodeToMaterialViewProps = QrCodeHandlerContext & {options: ProductItemOptions; add: AddMaterial};

/** Asks for the quantity of the material whose code was read. */
export function QRCodeToMaterialView({
  qrCodeContent,
  options,
  add,
  onRequestContineScan,
}: QRCodeToMaterialViewProps) {
  const {t} = useTranslation('components');
  const {colors} = useAppTheme();
  const overlay = useLoadingModal();
  const [form, setForm] = useState<ProductItemForm>();

  useEffect(() => {
    let isWanted = true;
    const fail = (error?: unknown) =>
      overlay.showFail(t('qr_code_to_material_view.unrecognized_qr_code'), error, onRequestContineScan);
    const {promise, canceler} = createHTTPTask<ProductRow | null>(
      ServerEndpoints.getProductDetailWithProductCode,
      {productCode: qrCodeContent},
      'get',
    );
    promise.then(
      (product) => {
        if (!isWanted) return;
        if (product) setForm(ProductItemForm.ofProduct(product, options));
        else fail();
      },
      (error) => isWanted && fail(error),
    );
    return () => {
      isWanted = false;
      canceler();
    };
  }, [qrCodeContent, options, onRequestContineScan, overlay, t]);

  const submit = (line: ProductItemValues) => {
    if (overlay.content.visible) return; // the second tap of a double tap
    const refusal = add(line);
    if (refusal) {
      overlay.showFail(undefined, refusal, onRequestContineScan);
      return;
    }
    const {productName = '', productCode = ''} = line;
    const added = t('qr_code_to_material_view.material_added', {productName, productCode});
    overlay.showSuccess(added, onRequestContineScan);
  };
  return (
    <View style={{flex: 1}}>
      {form ? (
        <View style={{flex: 1, backgroundColor: colors.GroupedBackgroundColor}}>
          <FormView form={form} onSubmitFormValues={submit} />
        </View>
      ) : (
        <ScanWaitingView />
      )}
      <TLLoadingModal controller={overlay} />
    </View>
  );
}
