import {useWindowDimensions} from 'react-native';

/** On a tablet or in a browser a form this wide reads best. */
const MAX_WIDTH = 480;

/** The inset of forms that stand alone on the screen: a tenth of its width, and more where that leaves them too wide. */
export function useWiderSides() {
  const {width} = useWindowDimensions();
  return Math.floor(Math.max(width / 10, (width - MAX_WIDTH) / 2));
}
