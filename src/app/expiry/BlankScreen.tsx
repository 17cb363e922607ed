import type {ReactNode} from 'react';
import {StatusBar, View} from 'react-native';
import {useAppTheme} from '@/ui/theme/useAppTheme';

/** Black or white to the edges, as the colour scheme says, with its content in the middle. */
export function BlankScreen({children}: {children: ReactNode}) {
  const isDark = useAppTheme().colorScheme === 'dark';
  return (
    <View
      style={{
        flex: 1,
        alignItems: 'center',
        justifyContent: 'center',
        backgroundColor: isDark ? 'black' : 'white',
      }}
    >
      <StatusBar barStyle={isDark ? 'light-content' : 'dark-content'} />
      {children}
    </View>
  );
}
