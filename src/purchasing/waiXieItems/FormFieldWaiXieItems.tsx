import type {QueryKey} from '@tanstack/react-query';
import {useOpenScreen} from '@/core/navigation/useOpenScreen';
import {OperationService} from '@/core/state/OperationService';
import {NumberUtils} from '@/core/util/NumberUtils';
import {StringUtils} from '@/core/util/StringUtils';
import {textsBelow} from '@/i18n/textsBelow';
import type {FormViewItemProps} from '@/forms/FormField';
import {FormFieldItemsInContext} from '@/forms/items/FormFieldItems';
import {TLFormItemList} from '@/forms/items/TLFormItemList';
import type {ItemCreationMethod} from '@/orders/routes';
import type {OutsourcingItemsValue, OutsourcingItemValues} from './OutsourcingItem';
import {complete} from './waiXieDanItemConverters';
import {WaiXieDanItemForm} from './WaiXieDanItemForm';

/** What a supplier is to make. */
export class FormFieldWaiXieItems extends FormFieldItemsInContext<OutsourcingItemsValue> {
  override getFormViewItem() {
    return FormViewItemWaiXieItems;
  }
}

const text = textsBelow('components:outsourcing_detail');

function FormViewItemWaiXieItems(row: FormViewItemProps<FormFieldWaiXieItems>) {
  const {items = [], estId} = row.value ?? {};
  const open = useOpenScreen();
  const add = (creationMethod: ItemCreationMethod) => (queryKey: QueryKey) =>
    open('CreateWaiXieDanItem', {queryKey, creationMethod, estId});
  // Without this right items can still be corrected. Administrators need it, too.
  const canAddAndDelete = OperationService.hasOperation('COOP_ITEM_HAND');
  return (
    <TLFormItemList
      {...row}
      value={items}
      onChangeValue={(next) => row.onChangeValue({...row.value, items: next})}
      summary={`${text('total')}：${getTotal(items)}`}
      getText={getItemText}
      getEditor={(item) => ({
        title: text('items_detail'),
        form: new WaiXieDanItemForm(item),
        uploadImages: true,
        toItem: (values) => complete({...item, ...values}),
      })}
      canDelete={canAddAndDelete}
      addButtons={(canAddAndDelete ? getCreationMethods(estId) : []).map((method) => ({
        title: buttons[method](),
        onPress: add(method),
      }))}
      onAdded={(added: OutsourcingItemValues[]) => [...items, ...added]}
    />
  );
}

const buttons: Record<ItemCreationMethod, () => string> = {
  new: () => text('add_new'),
  fromHistory: () => text('add_from_history'),
  fromStandardPrice: () => text('add_from_standard'),
  fromCustomerPrice: () => text('add_from_customer'),
};

/** Where new items can come from: the user may not see all prices, and only a known supplier has some of their own. */
function getCreationMethods(estId?: number) {
  const isAllowed = (prohibition: string) =>
    OperationService.isAdmin || !OperationService.hasOperation(prohibition);
  const methods: Record<ItemCreationMethod, unknown> = {
    new: true,
    fromHistory: estId,
    fromStandardPrice: isAllowed('NO_COOP_STAN'),
    fromCustomerPrice: estId && isAllowed('NO_COOP_PRIC'),
  };
  return (Object.keys(methods) as ItemCreationMethod[]).filter((method) => methods[method]);
}

const getTotal = (items: readonly OutsourcingItemValues[]) =>
  NumberUtils.toString(
    items.reduce((sum, {cost}) => sum + StringUtils.toFloat(cost), 0),
    2,
  );

const getItemText = ({images = [], ...item}: OutsourcingItemValues) => ({
  heading: item.makeTypeName,
  desc: `${text('fields.cost')}：${item.cost || 0}`,
  picture: images[0],
  lines: [
    {title: text('fields.amount'), desc: item.amount},
    {title: text('fields.unit_price'), desc: item.price},
    {title: text('fields.material'), desc: item.productName},
    {title: text('fields.content'), desc: item.content},
    {title: text('fields.make_requirements'), desc: item.makeRequire},
  ],
});
