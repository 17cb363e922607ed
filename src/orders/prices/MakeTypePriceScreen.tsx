import type {QueryKey} from '@tanstack/react-query';
import {useState} from 'react';
import type {ScreenProps} from '@/core/navigation/routes';
import {useScreenResult} from '@/core/query/useScreenResult';
import {useTranslation} from '@/i18n/useTranslation';
import {CustomerListSelect} from '@/customers/select/CustomerListSelect';
import {DocumentListContainer} from '@/documents/lists/DocumentListContainer';
import {DocumentPickerViewSingle} from '@/documents/lists/DocumentPickerViewSingle';
import {PickerView} from '@/forms/pickers/PickerView';
import {Wizard, type StepActions} from '@/ui/Wizard';
import type {OrderRoutes} from '../routes';
import {PriceHandbookPicker} from './PriceHandbookPicker';
import {PriceList, type PriceListParams} from './PriceList';
import {SystemPriceBookView} from './SystemPriceBookView';

export type MakeTypePriceScreenParams = PriceListParams & {
  priceType: 'STA' | 'EST';
  /** Where the opener waits for the price. Without it a press shows the price itself. */
  queryKey?: QueryKey;
  /** Takes the company's standard price book without asking for one. */
  useSystemPriceBook?: boolean;
  title?: string;
};

/** Finds a price: first whose prices, unless the opener knows it, then which one. */
export function MakeTypePriceScreen({route}: ScreenProps<OrderRoutes, 'MakeTypePrice'>) {
  const {priceType, estType = 'CLIENT', estId, queryKey, useSystemPriceBook} = route.params;
  const {t} = useTranslation('screens');
  const handBack = useScreenResult(queryKey);
  const [priceList, setPriceList] = useState(() => new PriceList({priceType, estType, estId}));
  const [handbookPicker] = useState(() => new PriceHandbookPicker());
  const [customerList] = useState(() => new CustomerListSelect(estType));

  const isOfCooperator = estType === 'COOPERATOR';
  const title =
    priceType === 'STA'
      ? t('make_type_price.price')
      : t(isOfCooperator ? 'make_type_price.cooperator_price' : 'make_type_price.customer_price');
  const findsBook = priceType === 'STA' && useSystemPriceBook;
  const asks = !estId && !findsBook;
  const owner = priceType === 'STA' ? 'price_book' : isOfCooperator ? 'cooperator' : 'customer';
  const showPricesOf =
    ({next}: StepActions<'owner' | 'price'>) =>
    (id = 0) => {
      setPriceList(new PriceList({priceType, estType, estId: id}));
      next('price');
    };
  return (
    <Wizard
      title={route.params.title ?? title}
      initialStep={asks || findsBook ? 'owner' : 'price'}
      steps={{
        owner: {
          label: asks ? t(`make_type_price.steps.${owner}`) : undefined,
          view: (actions) => {
            const choose = showPricesOf(actions);
            if (findsBook) {
              return (
                <SystemPriceBookView
                  noneFound={t('make_type_price.no_standard_price_book')}
                  onFound={choose}
                />
              );
            }
            return priceType === 'STA' ? (
              <PickerView picker={handbookPicker} onValuePressed={({extra}) => choose(extra?.id)} />
            ) : (
              <DocumentPickerViewSingle documentList={customerList} onDocumentPicked={({id}) => choose(id)} />
            );
          },
        },
        price: {
          label: asks ? t('make_type_price.steps.price') : undefined,
          view: () =>
            queryKey ? (
              <DocumentPickerViewSingle documentList={priceList} onDocumentPicked={handBack} />
            ) : (
              <DocumentListContainer documentList={priceList} />
            ),
        },
      }}
    />
  );
}
