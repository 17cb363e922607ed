import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {t} from '@/i18n/translate';
import {ListPicker} from '../ListPicker';
import {ServerPicker} from '../ServerPicker';

/** How the items of an order are measured and priced. */

export type PriceType = 'AMOUNT' | 'AREA' | 'LENG_M' | 'LENG_W' | 'LENG_H' | 'LENG_C';

/** What the price of an item counts: pieces, square metres, or the length of a side. */
export class PriceTypePicker extends ListPicker {
  readonly name = 'PriceTypePicker';

  protected getAll(): {label: string; value: PriceType}[] {
    return [
      {label: t('business:price_type.amount'), value: 'AMOUNT'},
      {label: t('business:price_type.area'), value: 'AREA'},
      {label: t('business:price_type.length_main'), value: 'LENG_M'},
      {label: t('business:price_type.length_width'), value: 'LENG_W'},
      {label: t('business:price_type.length_height'), value: 'LENG_H'},
      {label: t('business:price_type.length_circumference'), value: 'LENG_C'},
    ];
  }
}

/** Units of amount. Records know a unit by its name alone. */
export class UnitPicker extends ServerPicker<{unitName: string}> {
  constructor() {
    super({
      name: t('business:unit_picker.title'),
      endpoint: ServerEndpoints.unitList,
      toValue: ({unitName}) => ({label: unitName, value: unitName}),
      searchHint: t('business:unit_picker.placeholder'),
    });
  }
}

/** The units that the sides of an item are measured in. */
export const lengthTypes = ['m', 'cm', 'mm'] as const;
export type LengthType = (typeof lengthTypes)[number];
