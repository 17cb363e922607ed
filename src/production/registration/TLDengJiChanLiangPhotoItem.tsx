import {memo} from 'react';
import {useWindowDimensions} from 'react-native';
import type {TLImageData} from '@/core/files/TLImageData';
import {DEFAULT_SPACE, getGridWidth} from '@/core/util/layout';
import {IMAGE_COLUMNS} from '@/forms/images/FormViewItemImagePicker';
import {ImageList, type ImageListOptions} from '@/forms/images/ImageList';
import {TLFormItemImagesRow} from '@/forms/images/TLFormItemImagesRow';

type TLDengJiChanLiangPhotoItemProps = Pick<ImageListOptions, 'cropping' | 'useCompress'> & {
  title?: string;
  isRequire?: boolean;
  images: TLImageData[];
  multiple?: boolean;
  error?: string;
  /** Give it the same function each time: a new one draws all photos again. */
  onImagesChanged: (images: TLImageData[]) => void;
};

/** The photos that show what was done. */
export const TLDengJiChanLiangPhotoItem = memo(function PhotoItem({
  title,
  isRequire,
  error,
  multiple = false,
  ...list
}: TLDengJiChanLiangPhotoItemProps) {
  const tileSide = getGridWidth(IMAGE_COLUMNS, DEFAULT_SPACE, useWindowDimensions().width);
  return (
    <TLFormItemImagesRow title={title} required={isRequire} error={error}>
      <ImageList
        {...list}
        multiple={multiple}
        tileSide={tileSide}
        space={DEFAULT_SPACE}
        addTileWidth={tileSide}
      />
    </TLFormItemImagesRow>
  );
});
