import {useState} from 'react';
import {Pressable, Text, View} from 'react-native';
import {DEFAULT_MARGIN, DEFAULT_SPACE, TOUCH_TARGET} from '@/core/util/layout';
import {tidyText} from '@/core/util/tidyText';
import {useTranslation} from '@/i18n/useTranslation';
import {PickerValueList, type PickerValueListProps} from '@/forms/pickers/PickerValueList';
import {ProductPicker, type ProductRow} from '@/forms/pickers/values/ProductPicker';
import {CheckCircleIcon, CheckCircleOIcon} from '@/ui/icons/AppIcons';
import {TLSeparatorLine} from '@/ui/lines/TLSeparatorLine';
import {TLSearchBar} from '@/ui/rows/TLSearchBar';
import {colorSchemeToColor} from '@/ui/theme/colorSchemeToColor';
import {useAppTheme} from '@/ui/theme/useAppTheme';
import type {StockType} from '../kuCun/StockRow';

type ProductParams = {
  stockType?: StockType;
  /** Whose stock shows. Without a storehouse there is no stock to speak of. */
  storehouseId?: number;
  searchKey?: string;
};

type ProductPickerViewProps = Pick<PickerValueListProps<ProductRow>, 'selectedValues' | 'onValuePressed'> & {
  initialParams: ProductParams;
};

/** The catalogue of materials to choose from, on demand only what a storehouse has. */
export function ProductPickerView({initialParams, ...list}: ProductPickerViewProps) {
  const {t} = useTranslation('components');
  const {colors} = useAppTheme();
  const [picker] = useState(() => new ProductPicker());
  const [params, setParams] = useState(() => (initialParams.storehouseId ? initialParams : {}));
  const [text, setText] = useState('');
  const change = (changes: ProductParams) => setParams((held) => ({...held, ...changes}));
  const isInStock = params.stockType === 'UPPER_ZERO';
  return (
    <View style={{flex: 1, backgroundColor: colors.GroupedBackgroundColor}}>
      <TLSearchBar
        hasDivider
        placeholder={t('product_picker.search_placeholder')}
        value={text}
        onChangeText={setText}
        onEndEditing={(typed) => change({searchKey: tidyText(typed)})}
        onClearText={() => {
          setText('');
          change({searchKey: undefined});
        }}
      />
      {params.storehouseId && (
        <StockFilter isOn={isInStock} onPress={() => change({stockType: isInStock ? 'ALL' : 'UPPER_ZERO'})} />
      )}
      <PickerValueList {...list} picker={picker} params={params} />
    </View>
  );
}

function StockFilter({isOn, onPress}: {isOn: boolean; onPress: () => void}) {
  const {t} = useTranslation('components');
  const {colors, fontSizes} = useAppTheme();
  const Icon = isOn ? CheckCircleIcon : CheckCircleOIcon;
  return (
    <Pressable
      role="checkbox"
      aria-checked={isOn}
      onPress={onPress}
      style={({pressed}) => ({
        flexDirection: 'row',
        alignItems: 'center',
        gap: DEFAULT_SPACE,
        minHeight: TOUCH_TARGET,
        paddingHorizontal: DEFAULT_MARGIN,
        backgroundColor: colors.SecondaryGroupedBackgroundColor,
        opacity: pressed ? 0.5 : 1,
      })}
    >
      <Icon
        size={fontSizes.lg}
        color={isOn ? colorSchemeToColor('success', 500) : colors.PlaceholderTextColor}
      />
      <Text style={{fontSize: fontSizes.sm, color: isOn ? colors.LabelColor : colors.SecondaryLabelColor}}>
        {t('product_picker.stock_filter')}
      </Text>
      <TLSeparatorLine left={0} right={0} />
    </Pressable>
  );
}
