import {useOpenScreen} from '@/core/navigation/useOpenScreen';
import {useScreenCallbackData} from '@/core/query/useScreenCallbackData';
import {StringUtils} from '@/core/util/StringUtils';
import {useLatest} from '@/core/util/useLatest';
import {useTranslation} from '@/i18n/useTranslation';
import {DocumentContentUtils} from '@/documents/display/DocumentContentUtils';
import type {FormViewItemProps} from '@/forms/FormField';
import {TLFormItemList} from '@/forms/items/TLFormItemList';
import {TLLoadingModal} from '@/ui/modals/TLLoadingModal';
import {useLoadingModal} from '@/ui/modals/useLoadingModal';
import {AddButtons} from './AddButtons';
import type {FormFieldProductItems} from './FormFieldProductItems';
import {MaterialCodeHandler} from './MaterialCodeHandler';
import {ProductItemForm} from './ProductItemForm';
import type {ProductItemValues} from './ProductItemValues';

export function FormViewItemProductItems(row: FormViewItemProps<FormFieldProductItems>) {
  const {fieldName, props} = row.formField;
  const {title = '', needStorehouse, materialNotEmpty = true} = props;
  const {t} = useTranslation('components');
  const open = useOpenScreen();
  const overlay = useLoadingModal();
  const items = row.value?.items ?? [];

  const change = (next: ProductItemValues[]) => {
    row.onChangeValue({initialStorehouseId: row.value?.initialStorehouseId, items: next});
    row.onTouched();
  };
  /** Adds a line at the end, or says why not. */
  const add = (line: ProductItemValues) => {
    if (items.some(({productId}) => productId === line.productId)) {
      const {productName = '', productCode = ''} = line;
      return t('form_view_item_product_items.material_already_exists', {productName, productCode});
    }
    change([...items, line]);
    return undefined;
  };
  // The scanner keeps its function for several codes: each line meets those that were added before.
  const latestAdd = useLatest(add);

  const createKey = ['FormViewItemProductItems', 'CreateItem', fieldName];
  useScreenCallbackData<ProductItemValues>(createKey, (line) => {
    const refusal = add(line);
    if (refusal) {
      overlay.showFail(t('form_view_item_product_items.do_not_add_duplicate_material'), refusal);
    }
  });

  const getText = ({productName, productCode, amount, unit, unitPrice, mark}: ProductItemValues) => ({
    heading: productName,
    lines: [
      {title: t('form_view_item_product_items.material_code'), desc: productCode},
      {
        title: t('form_view_item_product_items.quantity'),
        desc: DocumentContentUtils.amountWithUnit(StringUtils.toFloat(amount), unit),
        isFilledIn: true,
      },
      {
        title: t('form_view_item_product_items.unit_price'),
        desc: props.showUnitPrice ? unitPrice : undefined,
        isFilledIn: true,
      },
      {title: t('form_view_item_product_items.remarks'), desc: mark, isFilledIn: true},
    ],
  });
  return (
    <>
      <TLFormItemList
        {...row}
        value={items}
        onChangeValue={change}
        getText={getText}
        getEditor={(line) => ({
          title,
          form: new ProductItemForm(line, props),
          // Whole: a price that the form doesn't ask for is out of date.
          toItem: (values) => values as ProductItemValues,
        })}
        canDelete={!props.hideDeleteMaterialButton}
      />
      {!props.hideAddButton && (
        <AddButtons
          onPressManualAdd={() =>
            open('CreateProductItem', {
              queryKey: createKey,
              title,
              needStorehouse,
              initialStorehouseId: row.value?.initialStorehouseId,
              materialNotEmpty,
              options: props,
            })
          }
          onPressScanToAdd={() =>
            open('ScanQRCode', {
              handler: new MaterialCodeHandler(props, (line) => latestAdd.current(line)),
            })
          }
        />
      )}
      <TLLoadingModal controller={overlay} />
    </>
  );
}
