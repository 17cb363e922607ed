import {useState} from 'react';
import {Text, View} from 'react-native';
import {DEFAULT_SPACE, getGridWidth} from '@/core/util/layout';
import {useAppTheme} from '@/ui/theme/useAppTheme';
import type {ImageModel} from '../GenericDetail';
import {PhotoButton} from './PhotoButton';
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
  const photos = images.map(({uri}) => uri);
  return (
    <View style={{flexDirection: 'row', marginTop}}>
      <SmallTitle title={title} />
      <View
        style={{flex: 1, flexDirection: 'row', flexWrap: 'wrap', gap: GAP}}
        onLayout={({nativeEvent}) => setEdge(getGridWidth(numberOfColumns, GAP, nativeEvent.layout.width))}
      >
        {images.map(({previewUri, desc}, i) => (
          <View key={i} style={desc ? {flexDirection: 'row', gap: DEFAULT_SPACE, width: '100%'} : undefined}>
            <PhotoButton photos={photos} index={i} uri={previewUri} desc={desc} width={edge} height={edge} />
            {desc ? (
              <Text style={{flex: 1, fontSize: fontSizes.xs, color: colors.LabelColor}}>{desc}</Text>
            ) : null}
          </View>
        ))}
      </View>
    </View>
  );
}
