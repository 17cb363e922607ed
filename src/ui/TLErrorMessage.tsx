import type {Ref} from 'react';
import {Platform, Text, View, type StyleProp, type ViewProps, type ViewStyle} from 'react-native';
import {BORDER_RADIUS_SM, DEFAULT_MARGIN, DEFAULT_SPACE} from '@/core/util/layout';
import {StringUtils} from '@/core/util/StringUtils';
import {useTranslation} from '@/i18n/useTranslation';
import {TLButton} from './buttons/TLButton';
import {ErrorIcon} from './icons/AppIcons';
import {colorSchemeToColor} from './theme/colorSchemeToColor';
import {useAppTheme} from './theme/useAppTheme';

type TLErrorMessageProps = ViewProps & {
  ref?: Ref<View>;
  /** Whatever was caught, or a text. Nothing shows nothing. */
  error?: unknown;
  /** Tries again. Only browsers get a button for it: on phones the user pulls the list down. */
  onRetry?: () => void;
  /** Replaces the margin and the round corners. */
  containerStyle?: StyleProp<ViewStyle>;
};

/** Says what failed, where the failed content would be. */
export function TLErrorMessage({
  error,
  onRetry,
  containerStyle = {margin: DEFAULT_MARGIN, borderRadius: BORDER_RADIUS_SM},
  ...strip
}: TLErrorMessageProps) {
  const {t} = useTranslation('components');
  const {colorScheme, fontSizes} = useAppTheme();
  const message = error ? StringUtils.errorToErrorMessage(error) : '';
  if (!message) return null;
  const isDark = colorScheme === 'dark';
  const color = colorSchemeToColor('error', isDark ? 100 : 500);
  return (
    <View
      accessible
      role="alert"
      aria-live="polite"
      {...strip}
      style={[
        {
          flexDirection: 'row',
          alignItems: 'center',
          gap: DEFAULT_SPACE,
          paddingHorizontal: DEFAULT_MARGIN,
          paddingVertical: DEFAULT_SPACE,
          backgroundColor: colorSchemeToColor('error', isDark ? 900 : 100),
        },
        containerStyle,
      ]}
    >
      <ErrorIcon size={fontSizes.sm} color={color} />
      <Text style={{flexShrink: 1, fontSize: fontSizes.sm, color}}>{message}</Text>
      {onRetry && Platform.OS === 'web' && (
        <TLButton
          title={t('screen_loading_view.retry')}
          titleStyle={{fontSize: fontSizes.sm, fontWeight: 'bold', color}}
          onPress={onRetry}
          containerStyle={{
            marginLeft: 'auto',
            padding: DEFAULT_SPACE,
            borderWidth: 1,
            borderColor: color,
            backgroundColor: 'transparent',
          }}
        />
      )}
    </View>
  );
}
