import {View} from 'react-native';
import {DEFAULT_MARGIN, DEFAULT_SPACE} from '@/core/util/layout';
import {TLButtonOutline} from '@/ui/buttons/TLButtonOutline';
import {FittingText} from '@/ui/FittingText';
import {TLTextInput} from '@/ui/inputs/TLTextInput';
import {TLSeparatorLine} from '@/ui/lines/TLSeparatorLine';
import {useAppTheme} from '@/ui/theme/useAppTheme';
import {RowTitle, TITLE_WIDTH} from './RowTitle';

/** The steps in which work is mostly registered. */
const quickOptions = [10, 20, 30, 40, 50, 60, 70, 80, 100].map((percent) => ({
  label: `${percent}%`,
  value: percent / 100,
  valueStr: String(percent),
}));

type TLDengJiChanLiangTextInputItemProps = {
  title: string;
  required?: boolean;
  placeholder?: string;
  inputType: 'percentage' | 'number' | 'remark';
  unit?: string;
  value: string;
  onValueChanged: (text: string) => void;
  /** Percentages can also be tapped. */
  onPressQuickOption?: (option: (typeof quickOptions)[number]) => void;
};

/** What was done, or a remark on it. */
export function TLDengJiChanLiangTextInputItem({
  title,
  required,
  placeholder,
  inputType,
  unit,
  value,
  onValueChanged,
  onPressQuickOption,
}: TLDengJiChanLiangTextInputItemProps) {
  const {colors, fontSizes} = useAppTheme();
  const isNumber = inputType !== 'remark';
  return (
    <View
      style={{
        gap: DEFAULT_MARGIN,
        padding: DEFAULT_MARGIN,
        backgroundColor: colors.SecondaryGroupedBackgroundColor,
      }}
    >
      <View style={{flexDirection: 'row', alignItems: 'center'}}>
        <RowTitle title={title} required={required} />
        <TLTextInput
          accessibilityLabel={title}
          placeholder={placeholder}
          keyboardType={isNumber ? 'numeric' : 'default'}
          clearButton={!isNumber}
          searchButton={false}
          fontSize={fontSizes.md}
          value={value}
          onChangeText={onValueChanged}
          style={{flex: 1}}
        />
        {unit ? (
          <View style={{maxWidth: '35%', marginLeft: DEFAULT_SPACE}}>
            <FittingText minimumFontScale={0.2} style={{fontSize: fontSizes.md, color: colors.LabelColor}}>
              {unit}
            </FittingText>
          </View>
        ) : null}
      </View>
      {inputType === 'percentage' && onPressQuickOption && (
        <View style={{flexDirection: 'row', flexWrap: 'wrap', gap: DEFAULT_SPACE, marginLeft: TITLE_WIDTH}}>
          {quickOptions.map((option) => (
            <TLButtonOutline
              key={option.label}
              size="sm"
              colorScheme="primary"
              title={option.label}
              onPress={() => onPressQuickOption(option)}
            />
          ))}
        </View>
      )}
      <TLSeparatorLine />
    </View>
  );
}
