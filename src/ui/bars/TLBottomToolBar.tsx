import type {ReactNode} from 'react';
import {View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {DEFAULT_MARGIN, DEFAULT_SPACE} from '@/core/util/layout';
import {useTranslation} from '@/i18n/useTranslation';
import {TLButtonSolid} from '../buttons/TLButtonSolid';
import {TLButtonSubtle} from '../buttons/TLButtonSubtle';
import {useAppTheme} from '../theme/useAppTheme';

type TLBottomToolBarProps = {
  children?: ReactNode;
  /** The line along its top. */
  hasDivider?: boolean;
  /** `null` gives no background. */
  bgColor?: string | null;
  paddingTop?: number;
};

/** Holds the buttons of a screen at its bottom edge. */
export function TLBottomToolBar({
  children,
  hasDivider = true,
  bgColor,
  paddingTop = DEFAULT_SPACE,
}: TLBottomToolBarProps) {
  const {colors} = useAppTheme();
  const {left, right, bottom} = useSafeAreaInsets();
  return (
    <View
      role="toolbar"
      style={{
        flexDirection: 'row',
        paddingLeft: left + DEFAULT_MARGIN,
        paddingRight: right + DEFAULT_MARGIN,
        paddingTop,
        paddingBottom: bottom + DEFAULT_SPACE,
        borderTopWidth: hasDivider ? 1 : 0,
        borderTopColor: colors.SeparatorColor,
        backgroundColor:
          bgColor === undefined ? colors.SecondaryGroupedBackgroundColor : bgColor || undefined,
      }}
    >
      {children}
    </View>
  );
}

type TLBottomToolBarSubmitProps = {submitTitle?: string; disabled?: boolean; onPressSubmit: () => void};

/** Ends what the screen is for. */
export function TLBottomToolBarSubmit({submitTitle, disabled, onPressSubmit}: TLBottomToolBarSubmitProps) {
  const {t} = useTranslation('components');
  return (
    <TLBottomToolBar>
      <TLButtonSolid
        title={submitTitle || t('bottom_toolbar.confirm')}
        disabled={disabled}
        onPress={onPressSubmit}
        containerStyle={{flex: 1}}
      />
    </TLBottomToolBar>
  );
}

/** Leaves out a step that needs no answer. */
export function TLBottomToolBarSkip({title, onPressSkip}: {title?: string; onPressSkip: () => void}) {
  const {t} = useTranslation('components');
  return (
    <TLBottomToolBar>
      <TLButtonSubtle
        colorScheme="muted"
        title={title || t('bottom_toolbar.skip')}
        onPress={onPressSkip}
        containerStyle={{flex: 1}}
      />
    </TLBottomToolBar>
  );
}
