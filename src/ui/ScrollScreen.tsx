import type {ReactNode} from 'react';
import {ScrollView} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {TLDefaultListFooter} from './lists/TLDefaultListFooter';
import type {LoadingModalController} from './modals/useLoadingModal';
import {TLScreen} from './TLScreen';

type ScrollScreenProps = {
  title: string;
  overlay?: LoadingModalController;
  /** Stands in for the column until there is something to show. */
  waiting?: ReactNode;
  children: ReactNode;
};

/** A plain screen: its title above one scrolling column, as settings pages have it. */
export function ScrollScreen({title, overlay, waiting, children}: ScrollScreenProps) {
  const {left, right} = useSafeAreaInsets();
  return (
    <TLScreen title={title} overlay={overlay}>
      {waiting || (
        <ScrollView style={{marginLeft: left, marginRight: right}}>
          {children}
          <TLDefaultListFooter />
        </ScrollView>
      )}
    </TLScreen>
  );
}
