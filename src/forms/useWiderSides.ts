import {useWindowDimensions} from 'react-native';
import {MAX_CONTENT_WIDTH} from '@/core/util/layout';

/** The inset of forms that stand alone on the screen: a tenth of its width, and more where that leaves them too wide. */
export function useWiderSides() {
  const {width} = useWindowDimensions();
  return Math.floor(Math.max(width / 10, (width - MAX_CONTENT_WIDTH) / 2));
}
