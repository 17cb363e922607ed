import {Pressable, Text, View} from 'react-native';
import {BORDER_RADIUS_SM, DEFAULT_MARGIN, DEFAULT_SPACE, TOUCH_TARGET} from '@/core/util/layout';
import {useTranslation} from '@/i18n/useTranslation';
import {colorSchemeToColor} from '@/ui/theme/colorSchemeToColor';
import {useAppTheme} from '@/ui/theme/useAppTheme';
import {isSameLabel, type CustomerLabel, type CustomerLabelGroup} from './CustomerLabel';

type TLCustomerLabelGroupItemProps = {
  group: CustomerLabelGroup;
  selectedLabels?: CustomerLabel[];
  onPressLabel: (label: CustomerLabel) => void;
};

/** A group of labels: its name, and the labels as chips. */
export function TLCustomerLabelGroupItem({
  group: {groupName, labels},
  selectedLabels = [],
  onPressLabel,
}: TLCustomerLabelGroupItemProps) {
  const {t} = useTranslation('components');
  const {colors, fontSizes} = useAppTheme();
  return (
    <View style={{paddingHorizontal: DEFAULT_MARGIN}}>
      {groupName !== '' && (
        <Text role="heading" style={{fontSize: fontSizes.sm, fontWeight: 'bold', color: colors.LabelColor}}>
          {t('customer_labels.group_name', {groupName})}
        </Text>
      )}
      <View style={{flexDirection: 'row', flexWrap: 'wrap', columnGap: DEFAULT_MARGIN}}>
        {labels.map((label) => (
          <Chip
            key={label.id}
            name={label.labelName}
            isSelected={selectedLabels.some((selected) => isSameLabel(selected, label))}
            onPress={() => onPressLabel(label)}
          />
        ))}
      </View>
    </View>
  );
}

type ChipProps = {name: string; isSelected: boolean; onPress: () => void};

function Chip({name, isSelected, onPress}: ChipProps) {
  const {colors, fontSizes} = useAppTheme();
  const primary = colorSchemeToColor('primary');
  return (
    <Pressable
      role="checkbox"
      aria-checked={isSelected}
      onPress={onPress}
      style={({pressed}) => ({
        minWidth: TOUCH_TARGET,
        minHeight: TOUCH_TARGET,
        justifyContent: 'center',
        opacity: pressed ? 0.5 : 1,
      })}
    >
      <Text
        style={{
          paddingHorizontal: DEFAULT_MARGIN,
          paddingVertical: DEFAULT_SPACE,
          borderWidth: 1,
          borderRadius: BORDER_RADIUS_SM,
          borderColor: isSelected ? primary : colors.PlaceholderTextColor,
          backgroundColor: isSelected ? primary : undefined,
          fontSize: fontSizes.sm,
          textAlign: 'center',
          color: isSelected ? 'white' : colors.SecondaryLabelColor,
        }}
      >
        {name}
      </Text>
    </Pressable>
  );
}
