import {useRef} from 'react';
import {Pressable, StyleSheet, useWindowDimensions, View, type StyleProp, type ViewStyle} from 'react-native';
import {mergeParams} from '@/core/net/mergeParams';
import type {Params} from '@/core/net/SimpleHTTPService';
import {BORDER_RADIUS_SM, DEFAULT_SPACE, TOUCH_TARGET} from '@/core/util/layout';
import {useTranslation} from '@/i18n/useTranslation';
import {FittingText} from '@/ui/FittingText';
import {DownIcon} from '@/ui/icons/AppIcons';
import {getLinesOf, getReadableScale} from '@/ui/textWidths';
import {colorSchemeToColor} from '@/ui/theme/colorSchemeToColor';
import {useAppTheme} from '@/ui/theme/useAppTheme';
import type {DropDownMenuConfig, DropDownMenuItem} from '../filters/DropDownMenuConfig';
import {DropDownMenuModal} from './DropDownMenuModal';
import {useDropDownItems} from './useDropDownItems';

type DropDownMenuProps = {
  config: DropDownMenuConfig;
  /** Where the menu stands. A background colour in it is also that of the entries. */
  style?: StyleProp<ViewStyle>;
  fontSize?: number;
  titleFontSize?: number;
  params?: Params;
  onChangeParams: (params: Params) => void;
};

/** Shows which of its entries the parameters hold, and lays the one that the user picks over them. */
export function DropDownMenu({
  config,
  style,
  fontSize = 12,
  titleFontSize = 10,
  params,
  onChangeParams,
}: DropDownMenuProps) {
  const {t} = useTranslation('business');
  const {colors} = useAppTheme();
  const halfTitle = DEFAULT_SPACE * useWindowDimensions().fontScale;
  const {items, isOpen, isLoading, error, open, close} = useDropDownItems(config);
  const box = useRef<View>(null);

  const selected = params && (items.find((item) => holds(params, item)) ?? config.describe(params));
  const label = selected?.label ?? t('dropdown_menu.please_select');
  const primary = colorSchemeToColor('primary', 500);
  const selectedColor = selected?.isDefault ? colors.SecondaryLabelColor : primary;
  const {backgroundColor = colors.SecondaryGroupedBackgroundColor, ...placement} =
    StyleSheet.flatten(style) ?? {};

  return (
    <>
      <Pressable
        role="combobox"
        aria-label={`${config.title}: ${label}`}
        aria-expanded={isOpen}
        onPress={open}
        style={[{minHeight: TOUCH_TARGET}, placement]}
      >
        {({pressed}) => (
          <>
            <FittingText
              style={{
                zIndex: 1,
                alignSelf: 'flex-start',
                marginHorizontal: DEFAULT_SPACE,
                marginBottom: -halfTitle, // its middle lies on the border
                paddingHorizontal: 3,
                fontSize: titleFontSize,
                lineHeight: 2 * DEFAULT_SPACE,
                color: colors.SecondaryLabelColor,
                backgroundColor,
              }}
            >
              {config.title}
            </FittingText>
            <View
              ref={box}
              style={{
                flexGrow: 1,
                flexDirection: 'row',
                alignItems: 'center',
                gap: DEFAULT_SPACE,
                paddingVertical: halfTitle, // a label of several lines keeps clear of the title
                paddingHorizontal: DEFAULT_SPACE,
                borderWidth: 1,
                borderColor: isOpen || pressed ? primary : colors.PlaceholderTextColor,
                borderRadius: BORDER_RADIUS_SM,
                backgroundColor,
              }}
            >
              {selected?.hasIcon && selected.renderIcon(fontSize, colors.LabelColor)}
              <FittingText
                numberOfLines={getLinesOf(2)}
                minimumFontScale={getReadableScale(fontSize)}
                style={{
                  flexGrow: 1,
                  flexShrink: 1,
                  fontSize,
                  color: selected ? selectedColor : colors.PlaceholderTextColor,
                }}
              >
                {label}
              </FittingText>
              <DownIcon size={fontSize} color={isOpen || pressed ? primary : colors.PlaceholderTextColor} />
            </View>
          </>
        )}
      </Pressable>
      <DropDownMenuModal
        title={config.title}
        data={items}
        isLoading={isLoading}
        error={error}
        targetRef={box}
        visible={isOpen}
        fontSize={fontSize}
        selectedItem={selected}
        backgroundColor={backgroundColor}
        onVisibleChange={close}
        onPressItem={({value}) => {
          close();
          onChangeParams(mergeParams(params, value));
        }}
      />
    </>
  );
}

/**
 * A parameter that an entry clears may also be missing. The name that an entry gives beside an id tells nothing: what
 * opens the list may have another one, or none.
 */
function holds(params: Params, {label, value}: DropDownMenuItem) {
  return Object.entries(value).every(
    ([name, wanted]) => wanted === label || (params[name] ?? undefined) === (wanted ?? undefined),
  );
}
