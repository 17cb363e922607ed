import {memo} from 'react';
import {View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {DEFAULT_MARGIN} from '@/core/util/layout';

/** The blank below the rows. */
export const FormViewFooterDefault = memo(
  function FormViewFooterDefault() {
    return <View style={{height: useSafeAreaInsets().bottom + DEFAULT_MARGIN * 2}} />;
  },
  () => true,
);
