import type {TLImageData} from '@/core/files/TLImageData';
import {useOpenScreen} from '@/core/navigation/useOpenScreen';

/** Opens the pictures of a form in full size, beginning with one of them. */
export function useBrowseImages(images: readonly TLImageData[]) {
  const open = useOpenScreen();
  return (initialIndex: number) =>
    open('PhotoBrowser', {
      photos: images.map(({uri}) => uri),
      initialIndex,
      preventDownload: true,
    });
}
