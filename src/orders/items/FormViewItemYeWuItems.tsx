import type {QueryKey} from '@tanstack/react-query';
import {useOpenScreen} from '@/core/navigation/useOpenScreen';
import {OperationService} from '@/core/state/OperationService';
import {NumberUtils} from '@/core/util/NumberUtils';
import {StringUtils} from '@/core/util/StringUtils';
import {textsBelow} from '@/i18n/textsBelow';
import type {FormViewItemProps} from '@/forms/FormField';
import {TLFormItemList} from '@/forms/items/TLFormItemList';
import type {ItemCreationMethod} from '../routes';
import type {FormFieldYeWuItems} from './FormFieldYeWuItems';
import type {OrderItemsValue, OrderItemValues} from './OrderItemValues';
import {complete} from './yeWuDanItemConverters';
import {YeWuDanItemForm} from './YeWuDanItemForm';

const text = textsBelow('components:form_view_item_ye_wu');

export function FormViewItemYeWuItems(row: FormViewItemProps<FormFieldYeWuItems>) {
  const {value = {}} = row;
  const {items = [], tallySetId, innerBusi, estId} = value;
  const {title = '', showsAmounts} = row.formField.props;
  const showsPrice = ({isPriceKnown = false}: OrderItemValues) => showsAmounts || isPriceKnown;
  const open = useOpenScreen();
  const add = (creationMethod: ItemCreationMethod) => (queryKey: QueryKey) =>
    open('CreateYeWuDanItem', {
      queryKey,
      title,
      creationMethod,
      tallySetId,
      innerBusi,
      showsAmounts,
      estId: creationMethod === 'new' ? undefined : estId,
    });
  return (
    <TLFormItemList
      {...row}
      value={items}
      onChangeValue={(next) => row.onChangeValue({...value, items: next})}
      summary={showsAmounts ? getTotal(items) : undefined}
      getText={(item) => getItemText(item, showsPrice(item))}
      getEditor={(item) => ({
        title,
        form: new YeWuDanItemForm(item, showsPrice(item)),
        uploadImages: true,
        toItem: (values) => complete({...item, ...values}),
      })}
      addButtons={getCreationMethods(value).map((method) => ({
        title: buttons[method](),
        onPress: add(method),
      }))}
      onAdded={(added: OrderItemValues[]) => [...items, ...added]}
    />
  );
}

const buttons: Record<ItemCreationMethod, () => string> = {
  new: () => text('add_new'),
  fromHistory: () => text('select_from_history'),
  fromStandardPrice: () => text('select_from_standard_price'),
  fromCustomerPrice: () => text('select_from_customer_price'),
};

/** Where new items can come from: the user may not see all prices, and only a known customer has some of their own. */
function getCreationMethods({estId, tallySetId}: OrderItemsValue) {
  const {isAdmin} = OperationService;
  const can = (privilege: string) => isAdmin || OperationService.hasOperation(privilege);
  const isAllowed = (prohibition: string) => isAdmin || !OperationService.hasOperation(prohibition);
  const methods: Record<ItemCreationMethod, unknown> = {
    new: true,
    fromHistory: estId && tallySetId && can('BUSI_HIST_ITEM'),
    fromStandardPrice: isAllowed('NO_CLIE_STAN'),
    fromCustomerPrice: estId && isAllowed('NO_CLIE_PRIC'),
  };
  return (Object.keys(methods) as ItemCreationMethod[]).filter((method) => methods[method]);
}

function getTotal(items: OrderItemValues[]) {
  const total = items.reduce((sum, {cost}) => sum + StringUtils.toFloat(cost), 0);
  return total > 0 ? text('total_amount', {amount: NumberUtils.truncateNumber(total, 2)}) : undefined;
}

function getItemText({makeTypeName, cost, images = [], ...item}: OrderItemValues, showsPrice: boolean) {
  const [image] = images;
  return {
    heading: makeTypeName,
    desc: cost && showsPrice ? text('amount_label', {amount: cost}) : undefined,
    picture: image,
    lines: [
      {title: text('unit_price'), desc: showsPrice ? item.price : undefined},
      {title: text('quantity'), desc: item.amount},
      {title: text('material'), desc: item.productName},
      {title: text('project_property'), desc: item.processLabels},
      {title: text('work_center'), desc: item.wcName},
      {title: text('content'), desc: item.content},
      {title: text('make_requirements'), desc: item.makeRequire},
    ],
  };
}
