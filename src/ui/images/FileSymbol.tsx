import {View} from 'react-native';
import {BORDER_RADIUS_SM} from '@/core/util/layout';
import {AttachmentIcon} from '../icons/AppIcons';
import {useAppTheme} from '../theme/useAppTheme';
import {DEFAULT_IMAGE_HEIGHT, DEFAULT_IMAGE_WIDTH} from './TLImage';

/** Stands among pictures for a file that is none. */
export function FileSymbol() {
  const {colors, fontSizes} = useAppTheme();
  return (
    <View
      style={{
        width: DEFAULT_IMAGE_WIDTH,
        height: DEFAULT_IMAGE_HEIGHT,
        alignItems: 'center',
        justifyContent: 'center',
        borderRadius: BORDER_RADIUS_SM,
        backgroundColor: colors.QuaternarySystemFillColor,
      }}
    >
      <AttachmentIcon size={fontSizes['3xl']} color={colors.SecondaryLabelColor} />
    </View>
  );
}
