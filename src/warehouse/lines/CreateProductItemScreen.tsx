import type {QueryKey} from '@tanstack/react-query';
import {useState} from 'react';
import type {ScreenProps} from '@/core/navigation/routes';
import {useScreenResult} from '@/core/query/useScreenResult';
import {useTranslation} from '@/i18n/useTranslation';
import {fillForm} from '@/documents/creation/creationSteps';
import {PickerView} from '@/forms/pickers/PickerView';
import {StorehouseAuthorizedPicker} from '@/forms/pickers/values/warehousePickers';
import {Wizard} from '@/ui/Wizard';
import type {WarehouseRoutes} from '../routes';
import {ProductItemForm} from './ProductItemForm';
import type {ProductItemOptions, ProductItemValues} from './ProductItemValues';
import {ProductPickerView} from './ProductPickerView';

export type CreateProductItemScreenParams = {
  /** Where the opener waits for the new line. */
  queryKey: QueryKey;
  /** What the line is part of: "Stock-in Details". */
  title: string;
  /** The user chooses a storehouse first, and sees its stock. */
  needStorehouse?: boolean;
  initialStorehouseId?: number;
  /** Offers at first only what is in stock. */
  materialNotEmpty?: boolean;
  options: ProductItemOptions;
};

/** Adds a material to a document: from which storehouse, which one, how much. */
export function CreateProductItemScreen({route}: ScreenProps<WarehouseRoutes, 'CreateProductItem'>) {
  const {queryKey, title, needStorehouse, initialStorehouseId, materialNotEmpty, options} = route.params;
  const {t} = useTranslation('screens');
  const handBack = useScreenResult<ProductItemValues>(queryKey);
  const [storehousePicker] = useState(() => new StorehouseAuthorizedPicker());
  const [storehouseId, setStorehouseId] = useState(needStorehouse ? initialStorehouseId : undefined);
  const [form, setForm] = useState<ProductItemForm>();
  return (
    <Wizard<string>
      title={title}
      initialStep={needStorehouse && !storehouseId ? 'select_storehouse' : 'select_material'}
      steps={{
        select_storehouse: {
          label: needStorehouse ? t('create.product_item.steps.select_storehouse') : undefined,
          view: ({next}) => (
            <PickerView
              picker={storehousePicker}
              selectedValues={[{value: storehouseId}]}
              onValuePressed={({value}) => {
                setStorehouseId(Number(value));
                next('select_material');
              }}
            />
          ),
        },
        select_material: {
          label: t('create.product_item.steps.select_material'),
          startsWith: `${storehouseId}`,
          view: ({next}) => (
            <ProductPickerView
              initialParams={{stockType: materialNotEmpty ? 'UPPER_ZERO' : 'ALL', storehouseId}}
              selectedValues={[{value: form?.initialValues.productId}]}
              onValuePressed={({extra: product}) => {
                if (!product) return;
                setForm(ProductItemForm.ofProduct(product, options, product.amount));
                next('confirm_info');
              }}
            />
          ),
        },
        confirm_info: {
          label: t('create.product_item.steps.confirm_info', {title}),
          startsWith: `${storehouseId} ${form?.initialValues.productId}`,
          view: (actions) => form && fillForm(() => form, handBack)(actions),
        },
      }}
    />
  );
}
