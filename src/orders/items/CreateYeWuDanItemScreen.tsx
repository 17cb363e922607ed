import type {QueryKey} from '@tanstack/react-query';
import {useState} from 'react';
import type {ScreenProps} from '@/core/navigation/routes';
import {useScreenResult} from '@/core/query/useScreenResult';
import {OperationService} from '@/core/state/OperationService';
import {useTranslation} from '@/i18n/useTranslation';
import type {YesNo} from '@/documents/Bill';
import {DocumentPickerViewSingle} from '@/documents/lists/DocumentPickerViewSingle';
import {PriceList} from '../prices/PriceList';
import {SystemPriceBookView} from '../prices/SystemPriceBookView';
import type {ItemCreationMethod, OrderRoutes} from '../routes';
import {ItemWizard} from './ItemWizard';
import type {OrderItemValues} from './OrderItemValues';
import {TradedItemsScreen} from './TradedItemsScreen';
import {
  complete,
  jiaoYiLiShiModelToFormValuesModel,
  makeTypeModelToYeWuDanItemFormValuesModel,
  priceHandbookItemModelToFormValuesModel,
} from './yeWuDanItemConverters';
import {YeWuDanItemForm} from './YeWuDanItemForm';
import {YeWuItemsListJYLS} from './YeWuItemsListJYLS';

export type CreateYeWuDanItemScreenParams = {
  /** Where the opener waits for the list of new items. */
  queryKey: QueryKey;
  title?: string;
  creationMethod: ItemCreationMethod;
  /** Of the order: who bills it, whether others of the company make items for them, and the customer. */
  tallySetId?: number;
  innerBusi?: YesNo;
  estId?: number;
  estType?: 'CLIENT' | 'COOPERATOR';
  /** Whether the document shows what its items cost. */
  showsAmounts: boolean;
};

/** Adds items to an order or a quotation. */
export function CreateYeWuDanItemScreen({route}: ScreenProps<OrderRoutes, 'CreateYeWuDanItem'>) {
  const {queryKey, title = '', creationMethod, tallySetId = 0, innerBusi = 'N'} = route.params;
  const {estId = 0, estType = 'CLIENT', showsAmounts} = route.params;
  const {t} = useTranslation('screens');
  const handBack = useScreenResult<OrderItemValues[]>(queryKey);
  const [priceList, setPriceList] = useState(() =>
    creationMethod === 'fromCustomerPrice' ? new PriceList({priceType: 'EST', estId, estType}) : undefined,
  );
  if (creationMethod === 'fromHistory') {
    return (
      <TradedItemsScreen
        title={t('ye_wu_dan_item.steps.transaction_history')}
        getList={() => new YeWuItemsListJYLS({estId, originType: 'SELECT'})}
        onPicked={(items) => {
          // A quotation shows its prices to everybody, also to those who may not see what was paid for orders.
          const isSecret = showsAmounts && !OperationService.showBusinessBillCost;
          const known = isSecret
            ? items.map((item) => ({...item, unitPrice: undefined, cost: undefined}))
            : items;
          handBack(known.map((item) => jiaoYiLiShiModelToFormValuesModel(item, tallySetId, innerBusi)));
        }}
      />
    );
  }
  const first = {
    new: 'make_type',
    fromStandardPrice: 'standard_price',
    fromCustomerPrice: 'customer_price',
  } as const;
  return (
    <ItemWizard
      title={title}
      labels={{
        first: t(`ye_wu_dan_item.steps.${first[creationMethod]}`),
        pricing_type: t('ye_wu_dan_item.steps.pricing_type'),
        specification: t('ye_wu_dan_item.steps.specification'),
        amount_and_price: t('ye_wu_dan_item.steps.amount_and_price'),
        confirm_info: t('ye_wu_dan_item.steps.confirm_info'),
      }}
      pickPrice={
        creationMethod === 'new'
          ? undefined
          : (onPicked) =>
              priceList ? (
                <DocumentPickerViewSingle documentList={priceList} onDocumentPicked={onPicked} />
              ) : (
                <SystemPriceBookView
                  noneFound={t('ye_wu_dan_item.no_standard_price_book')}
                  onFound={(id) => setPriceList(new PriceList({priceType: 'STA', estId: id, estType}))}
                />
              )
      }
      priceToItem={(price) => priceHandbookItemModelToFormValuesModel(price, tallySetId, innerBusi)}
      makeTypeToItem={(makeType) =>
        makeTypeModelToYeWuDanItemFormValuesModel(makeType, tallySetId, innerBusi)
      }
      getNextStep={(item) =>
        checkIfTheItemFormValuesIsComplete(item)
          ? 'confirm_info'
          : item.priceType
            ? 'specification'
            : 'pricing_type'
      }
      complete={complete}
      getForm={(item) => new YeWuDanItemForm(item, true)}
      onFinish={(item) => handBack([{...item, isPriceKnown: true}])}
    />
  );
}

/** Whether a price says all that is asked for between the first step and the last. */
export function checkIfTheItemFormValuesIsComplete(item: OrderItemValues) {
  const {priceType, unit, width, height, lengthType} = item;
  if (!priceType) return false;
  return Boolean(priceType === 'AMOUNT' ? unit : width && height && lengthType);
}
