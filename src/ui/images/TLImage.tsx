import {Image, type ImageProps, type ImageSource} from 'expo-image';
import {useState} from 'react';
import {StyleSheet, View, type StyleProp, type ViewStyle} from 'react-native';
import brokenPicture from '@/assets/images/broken_image70x70.png';
import waitingPicture from '@/assets/images/wait70x70.png';

export const DEFAULT_IMAGE_WIDTH = 70;
export const DEFAULT_IMAGE_HEIGHT = 70;

type TLImageProps = Omit<ImageProps, 'source' | 'style' | 'contentFit' | 'resizeMode'> & {
  /** A remote picture, or one packaged with the app. */
  source?: ImageSource | number;
  resizeMode?: ImageProps['contentFit'];
  style?: StyleProp<ViewStyle>;
};

/**
 * Every picture of the app. Another one stands in its place until it has loaded: first the waiting picture; after a
 * failure the broken one, also while a later source loads.
 */
export function TLImage({source, style, resizeMode = 'contain', onLoad, onError, ...image}: TLImageProps) {
  const key = typeof source === 'object' ? source.uri : source;
  const [loadedKey, setLoadedKey] = useState<typeof key>();
  const [hasFailed, setHasFailed] = useState(false);
  const isThere = typeof key === 'number' || (!!key && key === loadedKey);
  return (
    <View style={[{width: DEFAULT_IMAGE_WIDTH, height: DEFAULT_IMAGE_HEIGHT, overflow: 'hidden'}, style]}>
      <Image
        cachePolicy="memory-disk"
        alt="" // what is pressed has a name; without this one, browsers read out the address
        {...image}
        source={source}
        recyclingKey={String(key)} // or a row of a list would show the picture of the row it replaces
        contentFit={resizeMode}
        style={StyleSheet.absoluteFill}
        onLoad={(event) => {
          setLoadedKey(key);
          onLoad?.(event);
        }}
        onError={(event) => {
          setHasFailed(true);
          onError?.(event);
        }}
      />
      {!isThere && (
        <Image
          source={hasFailed ? brokenPicture : waitingPicture}
          contentFit="scale-down"
          style={StyleSheet.absoluteFill}
        />
      )}
    </View>
  );
}
