import type {TLImageData} from '@/core/files/TLImageData';
import {useOpenScreen} from '@/core/navigation/useOpenScreen';

/** Opens the pictures of a form in full size, beginning with one of them. Other files among them are left out. */
export function useBrowseImages(images: readonly TLImageData[]) {
  const open = useOpenScreen();
  return (first: TLImageData) => {
    const pictures = images.filter(({isPicture}) => isPicture);
    open('PhotoBrowser', {
      photos: pictures.map(({uri}) => uri),
      initialIndex: pictures.indexOf(first),
      preventDownload: true,
    });
  };
}
