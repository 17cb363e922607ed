import {useState} from 'react';
import {Text, View} from 'react-native';
import {getCaption} from '@/core/files/Photo';
import {DEFAULT_SPACE, getGridWidth} from '@/core/util/layout';
import {PhotoButton} from '@/ui/images/PhotoButton';
import {useAppTheme} from '@/ui/theme/useAppTheme';
import type {ImageModel} from '../GenericDetail';
import {SmallTitle} from './SmallTitle';

const GAP = DEFAULT_SPACE / 2;

type TLGenericDetailPhotosSmallerProps = {
  title?: string;
  images?: ImageModel[];
  marginTop?: number;
  numberOfColumns?: number;
};

/** Small pictures behind a title. One that is described has a line to itself. */
export function TLGenericDetailPhotosSmaller({
  title,
  images = [],
  marginTop,
  numberOfColumns = 3,
}: TLGenericDetailPhotosSmallerProps) {
  const {colors, fontSizes} = useAppTheme();
  const [edge, setEdge] = useState(35);
  if (!images.length) return null;
  return (
    <View style={{flexDirection: 'row', marginTop}}>
      <SmallTitle title={title} />
      <View
        style={{flex: 1, flexDirection: 'row', flexWrap: 'wrap', gap: GAP}}
        onLayout={({nativeEvent}) => setEdge(getGridWidth(numberOfColumns, GAP, nativeEvent.layout.width))}
      >
        {images.map((image, i) => {
          const caption = getCaption(image, image.desc);
          return (
            <View
              key={i}
              style={caption ? {flexDirection: 'row', gap: DEFAULT_SPACE, width: '100%'} : undefined}
            >
              <PhotoButton
                photos={images}
                index={i}
                desc={image.desc}
                width={edge}
                height={edge}
                hasNameBeside
              />
              {caption ? (
                <Text style={{flex: 1, fontSize: fontSizes.xs, color: colors.LabelColor}}>{caption}</Text>
              ) : null}
            </View>
          );
        })}
      </View>
    </View>
  );
}
