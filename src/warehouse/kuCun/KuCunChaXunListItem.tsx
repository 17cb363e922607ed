import {Text} from 'react-native';
import {LoginDataServiceUtils} from '@/core/state/LoginDataServiceUtils';
import {TLCustomDataService} from '@/core/state/TLCustomDataService';
import {NumberUtils} from '@/core/util/NumberUtils';
import {StringUtils} from '@/core/util/StringUtils';
import {textsBelow} from '@/i18n/textsBelow';
import {t} from '@/i18n/translate';
import {createDocumentCard} from '@/documents/cards/createCard';
import type {Badge} from '@/documents/display/badges';
import {colorSchemeToColor} from '@/ui/theme/colorSchemeToColor';
import {showCost} from './showCost';
import type {StockRow} from './StockRow';

const text = textsBelow('components:ku_cun_item');
const title = (key: Parameters<typeof text>[0]) => `${text(key)}：`;

export const KuCunChaXunListItem = createDocumentCard<StockRow>((row) => {
  const photo = LoginDataServiceUtils.getFileUri(row.attachFile);
  const showsStorehouse = TLCustomDataService.customData?.mergeStockWarehouse !== 'Y';
  return {
    code: row.materialCode,
    heading: row.materialName,
    headingNote: showsStorehouse ? row.stoName : undefined,
    headingLines: 0, // the names of some materials differ only at their end
    rows: [
      {title: title('amount'), renderDesc: () => <Quantities row={row} />},
      showCost() && {title: title('unit_price'), desc: StringUtils.amountToString(row.unitPrice)},
      showCost() && {
        title: title('total_amount'),
        desc: StringUtils.amountToString(row.cost),
        descColor: colorSchemeToColor('primary', 500),
      },
      {title: title('material_category'), desc: row.materialCategory},
      {title: title('control_index'), desc: getLimits(row)},
    ],
    image: photo ? {uri: photo, previewUri: photo} : undefined,
    badges: [getLimitBadge(row)],
  };
});

function Quantities({row}: {row: StockRow}) {
  const quantities = [
    {amount: row.amount, unit: row.unit},
    {amount: row.subAmount, unit: row.subUnit},
  ].flatMap(({amount, unit}) => (typeof amount === 'number' && unit ? {amount, unit} : []));
  return quantities.map(({amount, unit}, place) => (
    <Text key={place}>
      {place > 0 && ' / '}
      <Text style={{color: colorSchemeToColor('primary', 500)}}>{NumberUtils.toString(amount, 2)}</Text>
      {unit}
    </Text>
  ));
}

function getLimits({minLimit, maxLimit}: StockRow) {
  if (!minLimit && !maxLimit) return undefined;
  const least = minLimit ? `${minLimit}(${text('safety_stock')})` : text('no_safety_stock');
  const most = maxLimit ? `${maxLimit}(${text('max_stock')})` : text('no_max_stock');
  return `${least} / ${most}`;
}

/** Too little is said before too much. */
export function getLimitBadge({amount, minLimit = 0, maxLimit = 0}: StockRow): Badge {
  const isKnown = typeof amount === 'number';
  if (isKnown && minLimit > 0 && amount <= minLimit) {
    return {value: t('business:examined_operation.below_safety_stock'), colorScheme: 'danger'};
  }
  if (isKnown && maxLimit > 0 && amount >= maxLimit) {
    return {value: t('business:examined_operation.above_max_stock'), colorScheme: 'danger'};
  }
  return {};
}
