import {Pressable, ScrollView, Text, View} from 'react-native';
import {BORDER_RADIUS_SM, DEFAULT_SPACE, TOUCH_TARGET} from '@/core/util/layout';
import type {PickerValue} from '@/core/util/PickerValue';
import {useTranslation} from '@/i18n/useTranslation';
import {TLBottomToolBar} from '@/ui/bars/TLBottomToolBar';
import {TLButtonSubtle} from '@/ui/buttons/TLButtonSubtle';
import {CloseCircleOIcon} from '@/ui/icons/AppIcons';
import {useAppTheme} from '@/ui/theme/useAppTheme';

type TLBottomToolBarPickerProps<Extra> = {
  allowMultiSelect?: boolean;
  selectedValues?: PickerValue<Extra>[];
  required?: boolean;
  /** A press on a chosen value, which takes it away. */
  onValuePressed: (value: PickerValue<Extra>) => void;
  onPressConfirm: () => void;
};

/** More than these are scrolled: the list above must stay in sight. */
const MAX_CHIP_ROWS = 3.5;

/** Ends a choice of several values: those chosen so far, and a button to confirm them. */
export function TLBottomToolBarPicker<Extra>({
  allowMultiSelect = true,
  selectedValues = [],
  required = false,
  onValuePressed,
  onPressConfirm,
}: TLBottomToolBarPickerProps<Extra>) {
  const {t} = useTranslation('components');
  const {colors, fontSizes} = useAppTheme();
  const hasValues = selectedValues.length > 0;
  return (
    <TLBottomToolBar>
      <View style={{flex: 1, gap: DEFAULT_SPACE}}>
        {allowMultiSelect && hasValues && (
          <>
            <Text style={{fontSize: fontSizes.sm, fontWeight: 'bold', color: colors.LabelColor}}>
              {t('bottom_toolbar.selected')}
            </Text>
            <ScrollView
              style={{maxHeight: MAX_CHIP_ROWS * TOUCH_TARGET}}
              contentContainerStyle={{flexDirection: 'row', flexWrap: 'wrap', columnGap: DEFAULT_SPACE}}
            >
              {selectedValues.map((value) => (
                <Chip key={String(value.value)} label={value.label} onPress={() => onValuePressed(value)} />
              ))}
            </ScrollView>
          </>
        )}
        <TLButtonSubtle
          title={t('bottom_toolbar.confirm')}
          disabled={required && !hasValues}
          onPress={onPressConfirm}
        />
      </View>
    </TLBottomToolBar>
  );
}

function Chip({label, onPress}: {label?: string; onPress: () => void}) {
  const {t} = useTranslation('components');
  const {colors, fontSizes} = useAppTheme();
  return (
    <Pressable
      role="button"
      accessibilityLabel={`${t('form_item.clear')} ${label ?? ''}`}
      onPress={onPress}
      style={({pressed}) => ({
        maxWidth: '100%',
        minHeight: TOUCH_TARGET,
        justifyContent: 'center',
        opacity: pressed ? 0.5 : 1,
      })}
    >
      <View
        style={{
          flexDirection: 'row',
          alignItems: 'center',
          gap: DEFAULT_SPACE,
          padding: DEFAULT_SPACE,
          borderRadius: BORDER_RADIUS_SM,
          backgroundColor: colors.QuaternarySystemFillColor,
        }}
      >
        <Text numberOfLines={1} style={{flexShrink: 1, fontSize: fontSizes.sm, color: colors.LabelColor}}>
          {label}
        </Text>
        <CloseCircleOIcon size={fontSizes.sm} color={colors.SecondaryLabelColor} />
      </View>
    </Pressable>
  );
}
