import type {TLImageData} from '@/core/files/TLImageData';
import {useOpenScreen} from '@/core/navigation/useOpenScreen';

/** Opens the pictures of a form in full size, beginning with one of them. Other files among them are left out. */
export function useBrowseImages(images: readonly TLImageData[]) {
  const open = useOpenScreen();
  return (index: number) => {
    const shown = images.filter(({isPicture}, i) => isPicture || i === index);
    open('PhotoBrowser', {
      photos: shown.map(({uri}) => uri),
      initialIndex: shown.findIndex((image) => image === images[index]),
      preventDownload: true,
    });
  };
}
