import {useEffect, useState} from 'react';
import {AccessibilityInfo, Animated, Platform, Text, useWindowDimensions, View} from 'react-native';
import {BORDER_RADIUS_SM, DEFAULT_MARGIN, DEFAULT_SPACE, MAX_CONTENT_WIDTH} from '@/core/util/layout';
import {CheckCircleIcon, CloseCircleIcon, ExclamationCircleIcon} from '../icons/AppIcons';
import {colorSchemeToColor} from '../theme/colorSchemeToColor';
import {useAppTheme} from '../theme/useAppTheme';
import type {Toast} from './ToastService';

const marks = {success: CheckCircleIcon, danger: CloseCircleIcon, warning: ExclamationCircleIcon};

export function ToastCard({toast: {message, type}}: {toast: Toast}) {
  const {colors, fontSizes} = useAppTheme();
  const {width} = useWindowDimensions();
  const Mark = type === 'normal' ? undefined : marks[type];
  // The same shade in both schemes: the darker ones can't be told apart on a dark card.
  const color = type === 'normal' ? colors.LabelColor : colorSchemeToColor(type, 500);
  const [opacity] = useState(() => new Animated.Value(0));
  useEffect(() => {
    Animated.timing(opacity, {toValue: 1, duration: 150, useNativeDriver: false}).start();
  }, [opacity]);
  useEffect(() => {
    // iOS has no live regions.
    if (Platform.OS === 'ios') AccessibilityInfo.announceForAccessibility(message);
  }, [message]);
  return (
    <Animated.View
      accessible
      role="alert"
      aria-live="polite"
      style={{
        opacity,
        flexDirection: 'row',
        width: Math.min(Math.floor(width * 0.8 - 2 * DEFAULT_MARGIN), MAX_CONTENT_WIDTH),
        marginVertical: DEFAULT_SPACE,
        borderRadius: BORDER_RADIUS_SM,
        backgroundColor: colors.SecondaryGroupedBackgroundColor,
        boxShadow: '0 0 4px rgba(128,128,128,0.8)',
      }}
    >
      <View
        style={{
          width: DEFAULT_SPACE,
          borderTopLeftRadius: BORDER_RADIUS_SM,
          borderBottomLeftRadius: BORDER_RADIUS_SM,
          backgroundColor: color,
        }}
      />
      <Text style={{flex: 1, margin: DEFAULT_MARGIN, fontSize: fontSizes.md, color: colors.LabelColor}}>
        {Mark && <Mark color={color} />}
        {Mark && ' '}
        {message}
      </Text>
    </Animated.View>
  );
}
