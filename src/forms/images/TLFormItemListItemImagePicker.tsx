import {useState} from 'react';
import {Text, View} from 'react-native';
import type {TLImageData} from '@/core/files/TLImageData';
import {getGridWidth, TOUCH_TARGET} from '@/core/util/layout';
import {colorSchemeToColor} from '@/ui/theme/colorSchemeToColor';
import {useAppTheme} from '@/ui/theme/useAppTheme';
import {FormItemContext} from '../rows/formItem';
import {ImageList, type ImageListOptions} from './ImageList';

type TLFormItemListItemImagePickerProps = Omit<
  ImageListOptions,
  'canInputWorkCenter' | 'canInputType' | 'availableTypes'
> & {
  title?: string;
  hasRequiredFlag?: boolean;
  images: readonly TLImageData[];
  numberOfColumns?: number;
  onImagesChanged: (images: TLImageData[]) => void;
};

const SPACE = 3;

/** The pictures of one line among the items of a document. */
export function TLFormItemListItemImagePicker({
  title = '',
  hasRequiredFlag,
  numberOfColumns = 3,
  ...list
}: TLFormItemListItemImagePickerProps) {
  const {colors, fontSizes} = useAppTheme();
  const [tileSide, setTileSide] = useState(35);
  return (
    // Beside a title there is no room for remarks.
    <View style={{flexDirection: list.canInputRemark ? 'column' : 'row'}}>
      {title ? (
        <Text style={{flexShrink: 1, fontSize: fontSizes.sm, color: colors.SecondaryLabelColor}}>
          {title}
          {hasRequiredFlag && <Text style={{color: colorSchemeToColor('danger', 500)}}>*</Text>}
        </Text>
      ) : null}
      <View
        style={!list.canInputRemark && {flex: 1, minWidth: 2 * TOUCH_TARGET}}
        onLayout={({nativeEvent}) =>
          setTileSide(getGridWidth(numberOfColumns, SPACE, nativeEvent.layout.width))
        }
      >
        <FormItemContext value={{title}}>
          <ImageList {...list} tileSide={tileSide} space={SPACE} />
        </FormItemContext>
      </View>
    </View>
  );
}
