import type {ReactNode} from 'react';
import {ScrollView, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {TLNavigationBar} from './bars/TLNavigationBar';
import {TLDefaultListFooter} from './lists/TLDefaultListFooter';
import {TLLoadingModal} from './modals/TLLoadingModal';
import type {LoadingModalController} from './modals/useLoadingModal';
import {useAppTheme} from './theme/useAppTheme';

type ScrollScreenProps = {title: string; overlay?: LoadingModalController; children: ReactNode};

/** A plain screen: its title above one scrolling column, as settings pages have it. */
export function ScrollScreen({title, overlay, children}: ScrollScreenProps) {
  const {colors} = useAppTheme();
  const {left, right} = useSafeAreaInsets();
  return (
    <View style={{flex: 1, backgroundColor: colors.GroupedBackgroundColor}}>
      <TLNavigationBar title={title} />
      <ScrollView style={{marginLeft: left, marginRight: right}}>
        {children}
        <TLDefaultListFooter />
      </ScrollView>
      {overlay && <TLLoadingModal controller={overlay} />}
    </View>
  );
}
