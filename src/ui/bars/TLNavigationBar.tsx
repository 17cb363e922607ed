import {useNavigation} from '@react-navigation/native';
import type {ReactNode} from 'react';
import {
  PixelRatio,
  StatusBar,
  Text,
  useWindowDimensions,
  View,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {useDocumentTitle} from '@/core/navigation/documentTitle';
import {BORDER_RADIUS_SM, DEFAULT_MARGIN, DEFAULT_SPACE, TLZIndex} from '@/core/util/layout';
import {useTranslation} from '@/i18n/useTranslation';
import {LowPressable} from '../buttons/LowPressable';
import {FittingText} from '../FittingText';
import {ArrowLeftIcon, CloseIcon} from '../icons/AppIcons';
import {useCommonFontSize} from '../textWidths';
import {useAppTheme} from '../theme/useAppTheme';

/** Below the area of the status bar. */
export const NAVIGATION_BAR_HEIGHT = 44;

/** What can be pressed looks lower than the bar. */
export const BAR_BUTTON_HEIGHT = NAVIGATION_BAR_HEIGHT * 0.75;

/** The whole height of a navigation bar on this device. */
export function useNavigationBarHeight() {
  return useSafeAreaInsets().top + NAVIGATION_BAR_HEIGHT;
}

export type TLNavigationBarProps = {
  /** The tab of a browser has it too, also where something else stands in its place here. */
  title?: string;
  showBackButton?: boolean;
  zIndex?: number;
  widerLeftRightContainer?: boolean;
  onPressBackButton?: () => void;
  renderBarLeftItems?: () => ReactNode;
  renderBarMiddleItems?: (width: number, height: number) => ReactNode;
  renderBarRightItems?: () => ReactNode;
};

/** The top of every screen: a place at each side, by default a back arrow at the left, and the title between. */
export function TLNavigationBar({
  title,
  showBackButton = true,
  zIndex = TLZIndex.NavigationBar,
  widerLeftRightContainer = false,
  onPressBackButton,
  renderBarLeftItems,
  renderBarMiddleItems,
  renderBarRightItems,
}: TLNavigationBarProps) {
  const {colors} = useAppTheme();
  const {left, right} = useSafeAreaInsets();
  const {width} = useWindowDimensions();
  const height = useNavigationBarHeight();
  useDocumentTitle(title);
  const sideWidth = Math.floor(width * (widerLeftRightContainer ? 0.3 : 0.18));
  const side = {
    flexDirection: 'row',
    gap: DEFAULT_SPACE,
    width: sideWidth,
    height: NAVIGATION_BAR_HEIGHT,
  } as const;
  return (
    <View
      style={{
        height,
        paddingLeft: left,
        paddingRight: right,
        justifyContent: 'flex-end',
        backgroundColor: colors.NavigationBarBackgroundColor,
        zIndex,
      }}
    >
      <StatusBar barStyle="light-content" />
      <View style={{flexDirection: 'row', height: NAVIGATION_BAR_HEIGHT}}>
        <View style={{...side, paddingLeft: DEFAULT_MARGIN, paddingRight: DEFAULT_SPACE}}>
          {renderBarLeftItems
            ? renderBarLeftItems()
            : showBackButton && <TLNavigationBarLeaveButton onPress={onPressBackButton} />}
        </View>
        <View style={{flex: 1, justifyContent: 'center'}}>
          {renderBarMiddleItems
            ? renderBarMiddleItems(width - 2 * sideWidth, NAVIGATION_BAR_HEIGHT)
            : Boolean(title) && <BarTitle title={title ?? ''} width={width - 2 * sideWidth} />}
        </View>
        <View style={{...side, paddingLeft: DEFAULT_SPACE, paddingRight: DEFAULT_MARGIN}}>
          {renderBarRightItems?.()}
        </View>
      </View>
    </View>
  );
}

/** One line, or two where the letters of one would be too small to read. */
function BarTitle({title, width}: {title: string; width: number}) {
  const {colors, fontSizes} = useAppTheme();
  const place = {width, fontSize: fontSizes.md, isBold: true};
  const isLong = useCommonFontSize([title], {...place, lines: 1}) < 0.75 * fontSizes.md;
  const largest = NAVIGATION_BAR_HEIGHT / 2.5 / PixelRatio.getFontScale(); // two lines must fit the bar
  const sizeInTwoLines = useCommonFontSize([title], {
    ...place,
    lines: 2,
    fontSize: Math.min(fontSizes.md, largest),
  });
  return (
    <FittingText
      role="heading"
      numberOfLines={isLong ? 2 : 1}
      style={{
        textAlign: 'center',
        fontWeight: 'bold',
        fontSize: isLong ? sizeInTwoLines : fontSizes.md,
        color: colors.NavigationBarTintColor,
      }}
    >
      {title}
    </FittingText>
  );
}

type TLNavigationBarLeaveButtonProps = {
  /** Shows a cross: modal screens are closed. */
  isModal?: boolean;
  onPress?: () => void;
};

/** Goes back one screen, when there is one, unless its owner has something else in mind. */
export function TLNavigationBarLeaveButton({isModal = false, onPress}: TLNavigationBarLeaveButtonProps) {
  const {colors, fontSizes} = useAppTheme();
  const {t} = useTranslation('components');
  const {width} = useWindowDimensions();
  const navigation = useNavigation();
  const Icon = isModal ? CloseIcon : ArrowLeftIcon;
  const goBack = () => {
    // Of two quick taps the second would close the screen below too.
    if (navigation.isFocused() && navigation.canGoBack()) navigation.goBack();
  };
  return (
    <TLNavigationBarButtonContainer
      showBackground={false}
      accessibilityLabel={t(isModal ? 'navigation_bar.close' : 'navigation_bar.back')}
      containerStyle={{maxWidth: width * 0.18 - DEFAULT_MARGIN - DEFAULT_SPACE}}
      onPress={onPress ?? goBack}
    >
      <Icon size={fontSizes['2xl']} color={colors.NavigationBarTintColor} />
    </TLNavigationBarButtonContainer>
  );
}

type TLNavigationBarButtonContainerProps = {
  children?: ReactNode;
  onPress?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
  showBackground?: boolean;
  /** Needed where the children are only an icon. */
  accessibilityLabel?: string;
};

/** A button of the bar. It fills its place; several in one place share it. */
export function TLNavigationBarButtonContainer({
  children,
  onPress,
  containerStyle,
  showBackground = true,
  accessibilityLabel,
}: TLNavigationBarButtonContainerProps) {
  const {colors} = useAppTheme();
  return (
    <LowPressable
      height={BAR_BUTTON_HEIGHT}
      role="button"
      accessibilityLabel={accessibilityLabel}
      onPress={onPress}
      style={({pressed}) => [{flex: 1, justifyContent: 'center', opacity: pressed ? 0.5 : 1}, containerStyle]}
    >
      <View
        style={{
          height: BAR_BUTTON_HEIGHT,
          alignItems: 'center',
          justifyContent: 'center',
          borderRadius: BORDER_RADIUS_SM,
          backgroundColor: showBackground ? `${colors.NavigationBarSecondTintColor}20` : undefined,
        }}
      >
        {children}
      </View>
    </LowPressable>
  );
}

type TLNavigationBarTitleButtonProps = {title: string; showBackground?: boolean; onPress?: () => void};

export function TLNavigationBarTitleButton({title, ...container}: TLNavigationBarTitleButtonProps) {
  const {colors, fontSizes} = useAppTheme();
  return (
    <TLNavigationBarButtonContainer {...container}>
      <Text numberOfLines={1} style={{fontSize: fontSizes.sm, color: colors.NavigationBarTintColor}}>
        {title}
      </Text>
    </TLNavigationBarButtonContainer>
  );
}
