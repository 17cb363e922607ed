import {Image} from 'expo-image';
import {useState} from 'react';
import {PixelRatio, Platform, useWindowDimensions, View} from 'react-native';
import {GestureDetector, GestureHandlerRootView} from 'react-native-gesture-handler';
import {createAnimatedComponent} from 'react-native-reanimated';
import type {Size} from '@/core/files/fitPicture';
import {useTranslation} from '@/i18n/useTranslation';
import {TLImage} from '@/ui/images/TLImage';
import {getDetail} from './getDetail';
import {useGalleryGestures} from './useGalleryGestures';

const AnimatedView = createAnimatedComponent(View);

type PhotoGalleryProps = {
  photos: string[];
  index: number;
  onChangeIndex: (index: number) => void;
  onClose: () => void;
  onLongPress?: () => void;
};

/** Photos side by side, each as large as the window. They are swiped, and zoomed with two fingers or a double tap. */
export function PhotoGallery({photos, index, ...handlers}: PhotoGalleryProps) {
  const {t} = useTranslation('components');
  const {width, height} = useWindowDimensions();
  const [sizes, setSizes] = useState<Record<string, Size>>({});
  const {strip, photo, gesture} = useGalleryGestures({
    ...handlers,
    frame: {width, height},
    photoSize: sizes[photos[index] ?? ''] ?? {width, height},
    index,
    lastIndex: photos.length - 1,
  });
  return (
    <GestureHandlerRootView style={{flex: 1, overflow: 'hidden'}}>
      <GestureDetector gesture={gesture}>
        <View
          accessible
          accessibilityRole="adjustable" // a screen reader keeps the swipes for itself, and offers the actions instead
          accessibilityLabel={t('form_item.photo', {number: `${index + 1}/${photos.length}`})}
          accessibilityActions={[{name: 'increment'}, {name: 'decrement'}]}
          onAccessibilityAction={({nativeEvent: {actionName}}) => {
            const next = index + (actionName === 'increment' ? 1 : -1);
            if (photos[next]) handlers.onChangeIndex(next);
          }}
          style={{flex: 1}}
        >
          {/* A browser would take a swipe on a picture for an attempt to drag the file away. */}
          <AnimatedView style={[{flex: 1, pointerEvents: 'none'}, strip]}>
            {photos.map(
              (uri, place) =>
                Math.abs(place - index) <= 1 && (
                  <AnimatedView
                    key={`image${place}`}
                    style={[{position: 'absolute', left: place * width}, place === index && photo]}
                  >
                    <TLImage
                      source={{uri}}
                      style={{width, height}}
                      onLoad={({source}) => setSizes((known) => ({...known, [uri]: source}))}
                    />
                    {place === index && sizes[uri] && Platform.OS !== 'web' && (
                      <SharpPhoto uri={uri} size={sizes[uri]} frame={{width, height}} />
                    )}
                  </AnimatedView>
                ),
            )}
          </AnimatedView>
        </View>
      </GestureDetector>
    </GestureHandlerRootView>
  );
}

/**
 * Phones keep a picture in the size of its view, so this one is laid out larger and scaled down. It covers the photo
 * below as soon as it has loaded.
 */
function SharpPhoto({uri, size, frame}: {uri: string; size: Size; frame: Size}) {
  const detail = getDetail(size, frame, PixelRatio.get());
  const [width, height] = [frame.width * detail, frame.height * detail];
  return (
    <Image
      source={{uri}}
      contentFit="contain"
      style={{
        position: 'absolute',
        left: (frame.width - width) / 2,
        top: (frame.height - height) / 2,
        width,
        height,
        transform: [{scale: 1 / detail}],
      }}
    />
  );
}
