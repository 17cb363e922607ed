import {BORDER_RADIUS_SM} from '@/core/util/layout';
import placeholder from '@/assets/images/image70x70.png';
import {DEFAULT_IMAGE_HEIGHT, DEFAULT_IMAGE_WIDTH, TLImage} from '@/ui/images/TLImage';
import {useAppTheme} from '@/ui/theme/useAppTheme';

export type DetailPictureProps = {
  /** Without an address a placeholder shows. */
  uri?: string;
  width?: number;
  height?: number;
};

/** A picture of a document. A square is filled; a larger one shows the whole picture. */
export function DetailPicture({
  uri,
  width = DEFAULT_IMAGE_WIDTH,
  height = DEFAULT_IMAGE_HEIGHT,
}: DetailPictureProps) {
  const {colors} = useAppTheme();
  return (
    <TLImage
      source={uri ? {uri} : placeholder}
      resizeMode={width === height ? 'cover' : 'contain'}
      style={{
        width,
        height,
        borderRadius: BORDER_RADIUS_SM,
        backgroundColor: colors.QuaternarySystemFillColor,
      }}
    />
  );
}
