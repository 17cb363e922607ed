import {useNavigation} from '@react-navigation/native';
import type {TLImageData} from '@/core/files/TLImageData';
import type {AppNavigation} from '@/core/navigation/routes';

/** Opens the pictures of a form in full size, beginning with one of them. */
export function useBrowseImages(images: readonly TLImageData[]) {
  const navigation = useNavigation<AppNavigation>();
  return (initialIndex: number) =>
    navigation.navigate('PhotoBrowser', {
      photos: images.map(({uri}) => uri),
      initialIndex,
      preventDownload: true,
    });
}
