import type {ReactNode} from 'react';
import {View} from 'react-native';
import {TLNavigationBar} from './bars/TLNavigationBar';
import {TLLoadingModal} from './modals/TLLoadingModal';
import type {LoadingModalController} from './modals/useLoadingModal';
import {useAppTheme} from './theme/useAppTheme';

type TLScreenProps = {
  title?: string;
  /** In place of a bar with the title. */
  bar?: ReactNode;
  /** Waits, asks and tells over the whole screen. */
  overlay?: LoadingModalController;
  children?: ReactNode;
};

/** The frame that all screens have: their bar, their background and their overlay. */
export function TLScreen({title, bar = <TLNavigationBar title={title} />, overlay, children}: TLScreenProps) {
  const {colors} = useAppTheme();
  return (
    <View style={{flex: 1, backgroundColor: colors.GroupedBackgroundColor}}>
      {bar}
      {children}
      {overlay && <TLLoadingModal controller={overlay} />}
    </View>
  );
}
