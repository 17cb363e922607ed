import type {QueryKey} from '@tanstack/react-query';
import {useState} from 'react';
import type {ScreenProps} from '@/core/navigation/routes';
import {useScreenResult} from '@/core/query/useScreenResult';
import {textsBelow} from '@/i18n/textsBelow';
import {DocumentPickerViewSingle} from '@/documents/lists/DocumentPickerViewSingle';
import {ItemWizard} from '@/orders/items/ItemWizard';
import {TradedItemsScreen} from '@/orders/items/TradedItemsScreen';
import {PriceList} from '@/orders/prices/PriceList';
import type {ItemCreationMethod} from '@/orders/routes';
import type {PurchasingRoutes} from '../routes';
import type {OutsourcingItemValues} from './OutsourcingItem';
import {
  complete,
  jiaoYiLiShiToWaiXieDanItemFormValuesModel,
  makeTypeModelToWaiXieDanItemFormValuesModel,
  priceHandbookModelToWaiXieDanItemFormValuesModel,
} from './waiXieDanItemConverters';
import {WaiXieDanItemForm} from './WaiXieDanItemForm';
import {WaiXieItemList} from './WaiXieItemList';

export type CreateWaiXieDanItemScreenParams = {
  /** Where the opener waits for the list of new items. */
  queryKey: QueryKey;
  creationMethod: ItemCreationMethod;
  /** The supplier who makes them. */
  estId?: number;
};

const text = textsBelow('screens:create_waixiedan_item');

const firstSteps = {
  new: 'steps.project_type',
  fromStandardPrice: 'steps.standard_price',
  fromCustomerPrice: 'steps.outsourcing_price',
} as const;

/** Adds items to an outsourcing order. */
export function CreateWaiXieDanItemScreen({route}: ScreenProps<PurchasingRoutes, 'CreateWaiXieDanItem'>) {
  const {queryKey, creationMethod, estId = 0} = route.params;
  const handBack = useScreenResult<OutsourcingItemValues[]>(queryKey);
  const [priceList] = useState(
    () =>
      new PriceList({
        estType: 'COOPERATOR',
        ...(creationMethod === 'fromStandardPrice' ? {priceType: 'STA'} : {priceType: 'EST', estId}),
      }),
  );
  if (creationMethod === 'fromHistory') {
    return (
      <TradedItemsScreen
        title={text('steps.transaction_history')}
        getList={() => new WaiXieItemList({cooperatorId: estId})}
        onPicked={(items) => handBack(items.map(jiaoYiLiShiToWaiXieDanItemFormValuesModel))}
      />
    );
  }
  const first = text(firstSteps[creationMethod]);
  return (
    <ItemWizard<OutsourcingItemValues>
      title={text('title')}
      startTitle={first}
      labels={{
        first,
        pricing_type: text('steps.pricing_type'),
        specification: text('steps.specification'),
        amount_and_price: text('steps.quantity_and_price'),
        confirm_info: text('steps.confirm_info'),
      }}
      pickPrice={
        creationMethod === 'new'
          ? undefined
          : (onPicked) => <DocumentPickerViewSingle documentList={priceList} onDocumentPicked={onPicked} />
      }
      priceToItem={priceHandbookModelToWaiXieDanItemFormValuesModel}
      makeTypeToItem={makeTypeModelToWaiXieDanItemFormValuesModel}
      getNextStep={getTheNextStep}
      complete={complete}
      getForm={(item) => new WaiXieDanItemForm(item)}
      onFinish={(item) => handBack([item])}
    />
  );
}

/** What is asked for first of an item that was made of a price. Without its size, one priced by it would cost nothing. */
export function getTheNextStep(item: OutsourcingItemValues) {
  const {priceType, content, width, height, amount, price, totalAmount} = item;
  if (!priceType) return 'pricing_type';
  if (content && amount && price && totalAmount) return 'confirm_info';
  const hasSize = priceType === 'AMOUNT' || (width && height);
  return content && hasSize ? 'amount_and_price' : 'specification';
}
