import {ActivityIndicator, View} from 'react-native';
import {DEFAULT_MARGIN} from '@/core/util/layout';
import {colorSchemeToColor} from './theme/colorSchemeToColor';

/** The spinner of screens and lists whose first page is on its way. */
export function SimpleScreenLoadingView() {
  return (
    <View style={{flexDirection: 'row', justifyContent: 'center', padding: DEFAULT_MARGIN}}>
      <ActivityIndicator size="small" color={colorSchemeToColor('primary', 500)} />
    </View>
  );
}
