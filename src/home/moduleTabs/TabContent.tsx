import type {ReactNode} from 'react';
import {View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {useAppTheme} from '@/ui/theme/useAppTheme';

/** What stands between the bars of a tab, clear of the notch at the side. */
export function TabContent({children}: {children: ReactNode}) {
  const {colors} = useAppTheme();
  const {left, right} = useSafeAreaInsets();
  return (
    <View
      style={{
        flex: 1,
        paddingLeft: left,
        paddingRight: right,
        backgroundColor: colors.GroupedBackgroundColor,
      }}
    >
      {children}
    </View>
  );
}
