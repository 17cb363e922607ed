import {memo} from 'react';
import {Pressable} from 'react-native';
import {BORDER_RADIUS_SM, DEFAULT_MARGIN} from '@/core/util/layout';
import {useAppTheme} from '@/ui/theme/useAppTheme';
import type {DeliveryRouteData} from './DeliveryRouteData';
import {RouteBaseInfoView} from './RouteBaseInfoView';

type CompleteRouteViewProps = {route: DeliveryRouteData; onPress: (route: DeliveryRouteData) => void};

export const CompleteRouteView = memo(
  function CompleteRouteView({route, onPress}: CompleteRouteViewProps) {
    const {colors} = useAppTheme();
    return (
      <Pressable
        role="button"
        onPress={() => onPress(route)}
        style={({pressed}) => ({
          marginHorizontal: DEFAULT_MARGIN,
          marginBottom: DEFAULT_MARGIN,
          padding: DEFAULT_MARGIN,
          borderRadius: BORDER_RADIUS_SM,
          backgroundColor: colors.SecondaryGroupedBackgroundColor,
          opacity: pressed ? 0.5 : 1,
        })}
      >
        <RouteBaseInfoView data={route} />
      </Pressable>
    );
  },
  (before, now) => before.route === now.route,
);
