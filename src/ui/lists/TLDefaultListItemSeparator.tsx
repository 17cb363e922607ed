import {View} from 'react-native';
import {DEFAULT_MARGIN} from '@/core/util/layout';

/** The room between two rows of a list. */
export function TLDefaultListItemSeparator() {
  return <View style={{height: DEFAULT_MARGIN}} />;
}
