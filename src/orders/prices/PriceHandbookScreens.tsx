import {useState} from 'react';
import type {ScreenProps} from '@/core/navigation/routes';
import {useOpenScreen} from '@/core/navigation/useOpenScreen';
import {useTranslation} from '@/i18n/useTranslation';
import {ListPicker} from '@/forms/pickers/ListPicker';
import {PickerView} from '@/forms/pickers/PickerView';
import {TLScreen} from '@/ui/TLScreen';
import type {OrderRoutes} from '../routes';
import {PriceHandbookPicker} from './PriceHandbookPicker';
import {getHandbookMakeTypes} from './priceHandbooks';

/** The price books of the company. */
export function PriceHandbookScreen() {
  const {t} = useTranslation('screens');
  const open = useOpenScreen();
  const [picker] = useState(() => new PriceHandbookPicker());
  return (
    <TLScreen title={t('price_handbook.title')}>
      <PickerView
        picker={picker}
        onValuePressed={({extra}) => {
          if (!extra) return;
          open('PriceHandbookMakeTypeList', {handbookId: extra.id, handbookName: extra.guideName});
        }}
      />
    </TLScreen>
  );
}

class PriceHandbookMakeTypePicker extends ListPicker<{id: number; name: string}> {
  readonly name = 'PriceHandbookMakeTypePicker';

  constructor(private readonly handbookId: number) {
    super();
  }

  protected async getAll() {
    const makeTypes = await getHandbookMakeTypes(this.handbookId);
    return makeTypes.map((extra) => ({label: extra.name, value: extra.id, extra}));
  }
}

/** What a price book has prices for. */
export function PriceHandbookMakeTypeListScreen({
  route,
}: ScreenProps<OrderRoutes, 'PriceHandbookMakeTypeList'>) {
  const {handbookId, handbookName} = route.params;
  const open = useOpenScreen();
  const [picker] = useState(() => new PriceHandbookMakeTypePicker(handbookId));
  return (
    <TLScreen title={handbookName}>
      <PickerView
        picker={picker}
        onValuePressed={({extra}) => {
          if (!extra) return;
          open('PriceHandbookMakeTypeDetail', {
            handbookId,
            makeTypeId: extra.id,
            makeTypeName: extra.name,
          });
        }}
      />
    </TLScreen>
  );
}
