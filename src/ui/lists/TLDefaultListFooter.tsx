import {View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {DEFAULT_MARGIN} from '@/core/util/layout';

type TLDefaultListFooterProps = {bgColor?: string; height?: number};

/** The blank end of a list. It keeps the last row clear of the system's own bar. */
export function TLDefaultListFooter({bgColor, height = DEFAULT_MARGIN}: TLDefaultListFooterProps) {
  const {bottom} = useSafeAreaInsets();
  return <View style={{height: height + bottom, backgroundColor: bgColor}} />;
}
