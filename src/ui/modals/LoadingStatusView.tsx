/*
 * Shows running or finished work in a small box: an indicator, a title beside it if there is one,
 * and a cancel button if the owner passes a handler. It holds no state of its own, so the owner
 * moves it from `loading` or `progress` to `success` through the props. Indicator draws the one
 * sign that fits the status.
 */
import {useEffect} from 'react';
import {AccessibilityInfo, ActivityIndicator, Platform, Text, useWindowDimensions, View} from 'react-native';
import {DEFAULT_MARGIN, DEFAULT_SPACE} from '@/core/util/layout';
import {useTranslation} from '@/i18n/useTranslation';
import {TLButtonSubtle} from '../buttons/TLButtonSubtle';
import {CheckCircleIcon} from '../icons/AppIcons';
import {colorSchemeToColor} from '../theme/colorSchemeToColor';
import {useAppTheme} from '../theme/useAppTheme';
import {raised} from './ModalCard';
import {ProgressRing} from './ProgressRing';

type LoadingStatusViewProps = {
  status: 'loading' | 'progress' | 'success';
  title?: string;
  /**
   * Used only with the status `progress`, where it counts as 0 if left out.
   */
  progress?: number;
  onCancel?: () => void;
};

/** The small box shown while work runs, and when it has just succeeded. */
export function LoadingStatusView({status, title, progress, onCancel}: LoadingStatusViewProps) {
  const {t} = useTranslation('components');
  const {colors, fontSizes} = useAppTheme();
  const {width, height, fontScale} = useWindowDimensions();
  // Tied to the title alone, so that a progress that renders the box many times doesn't repeat the
  // announcement. Elsewhere `aria-live` on the box does this work.
  useEffect(() => {
    // iOS has no live regions.
    if (title && Platform.OS === 'ios') AccessibilityInfo.announceForAccessibility(title);
  }, [title]);
  // The limits follow the window: at 400 by 800 points the box is at most 320 wide and 400 high.
  return (
    <View
      aria-live="polite"
      style={[
        {
          flexDirection: 'row',
          flexWrap: fontScale > 1.3 ? 'wrap' : 'nowrap', // large letters leave no room beside the button
          alignItems: 'center',
          justifyContent: 'flex-end',
          rowGap: DEFAULT_MARGIN,
          maxWidth: Math.floor(width * 0.8),
          maxHeight: Math.floor(height * 0.5),
          padding: DEFAULT_MARGIN,
          backgroundColor: colors.SecondaryGroupedBackgroundColor,
        },
        raised,
      ]}
    >
      <View style={{flexDirection: 'row', flexShrink: 1, alignItems: 'center', gap: DEFAULT_SPACE}}>
        <Indicator status={status} title={title} progress={progress} />
        {title ? (
          <Text
            style={{
              flexShrink: 1,
              fontSize: fontSizes.md,
              fontWeight: 'bold',
              color: colors.SecondaryLabelColor,
            }}
          >
            {title}
          </Text>
        ) : null}
      </View>
      {onCancel ? (
        <TLButtonSubtle
          colorScheme="muted"
          title={t('loading_modal.cancel')}
          onPress={onCancel}
          containerStyle={{marginLeft: DEFAULT_MARGIN}}
        />
      ) : null}
    </View>
  );
}

/** Small beside a title, large alone. Its place has one size, so that the title stays where it is. */
function Indicator({status, title, progress = 0}: Omit<LoadingStatusViewProps, 'onCancel'>) {
  const {colors, fontSizes} = useAppTheme();
  // The sign grows with the theme's font sizes, while the spinner knows just its two named sizes.
  const size = title ? fontSizes.lg : fontSizes['3xl'];
  const green = colorSchemeToColor('success', 500);
  // A least size, not a fixed one: a spinner smaller than 20 or 36 points is centred in it, and a
  // sign that is larger widens it.
  const place = title ? 20 : 36;
  return (
    <View style={{minWidth: place, minHeight: place, alignItems: 'center', justifyContent: 'center'}}>
      {status === 'loading' && (
        <ActivityIndicator size={title ? 'small' : 'large'} color={colors.SecondaryLabelColor} />
      )}
      {status === 'progress' && (
        <ProgressRing percent={progress} size={size} color={green} trackColor={colors.SystemFillColor} />
      )}
      {status === 'success' && <CheckCircleIcon size={size} color={green} />}
    </View>
  );
}
