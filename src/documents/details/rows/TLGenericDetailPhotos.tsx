import {useState} from 'react';
import {ScrollView, useWindowDimensions, View} from 'react-native';
import {DEFAULT_MARGIN} from '@/core/util/layout';
import {PhotoButton} from '@/ui/images/PhotoButton';
import {TLPageControl} from '@/ui/TLPageControl';
import {useAppTheme} from '@/ui/theme/useAppTheme';
import type {DetailItemOf} from '../GenericDetail';
import {DetailRow, type DetailRowSpace} from './DetailRow';

type TLGenericDetailPhotosProps = Omit<DetailItemOf<'Photos'>, 'type'> & DetailRowSpace;

/** Photos over the full width of the card, one a page. */
export function TLGenericDetailPhotos({data = [], ...space}: TLGenericDetailPhotosProps) {
  const {colors} = useAppTheme();
  const window = useWindowDimensions();
  const [width, setWidth] = useState(window.width - 4 * DEFAULT_MARGIN);
  const [index, setIndex] = useState(0);
  const photos = data.map(({url}) => ({uri: url}));
  return (
    <DetailRow {...space}>
      <View onLayout={({nativeEvent}) => setWidth(nativeEvent.layout.width)}>
        <ScrollView
          horizontal
          pagingEnabled
          showsHorizontalScrollIndicator={false}
          scrollEventThrottle={16}
          onScroll={({nativeEvent}) => setIndex(Math.round(nativeEvent.contentOffset.x / width))}
        >
          {photos.map(({uri}, i) => (
            <PhotoButton
              key={i}
              photos={photos}
              index={i}
              uri={uri}
              width={width}
              height={Math.floor((width / 16) * 9)}
            />
          ))}
        </ScrollView>
        <TLPageControl
          count={photos.length}
          index={index}
          style={{
            position: 'absolute',
            bottom: 8,
            alignSelf: 'center',
            padding: 3,
            borderRadius: 7,
            backgroundColor: colors.SecondaryGroupedBackgroundColor, // or they would be lost on many a photo
            pointerEvents: 'none',
          }}
        />
      </View>
    </DetailRow>
  );
}
