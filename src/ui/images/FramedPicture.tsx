import type {ImageProps} from 'expo-image';
import {BORDER_RADIUS_SM} from '@/core/util/layout';
import placeholder from '@/assets/images/image70x70.png';
import {useAppTheme} from '../theme/useAppTheme';
import {DEFAULT_IMAGE_HEIGHT, DEFAULT_IMAGE_WIDTH, TLImage} from './TLImage';

export type FramedPictureProps = {
  /** Without an address a placeholder shows. */
  uri?: string;
  width?: number;
  height?: number;
  resizeMode?: ImageProps['contentFit'];
};

/** A picture of a document. A square is filled; a larger one shows the whole picture. */
export function FramedPicture({
  uri,
  width = DEFAULT_IMAGE_WIDTH,
  height = DEFAULT_IMAGE_HEIGHT,
  resizeMode = width === height ? 'cover' : 'contain',
}: FramedPictureProps) {
  const {colors} = useAppTheme();
  return (
    <TLImage
      source={uri ? {uri} : placeholder}
      resizeMode={resizeMode}
      style={{
        width,
        height,
        borderRadius: BORDER_RADIUS_SM,
        backgroundColor: colors.QuaternarySystemFillColor,
      }}
    />
  );
}
