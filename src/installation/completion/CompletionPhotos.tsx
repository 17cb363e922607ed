import type {TLImageData} from '@/core/files/TLImageData';
import {TLFormItemListItemImagePicker} from '@/forms/images/TLFormItemListItemImagePicker';
import type {InstallationItem} from '../anZhuang/InstallationOrder';
import {getPhotoColumns, itemText} from './completionItems';

/** An installed item with the photos that show it done, as a form holds them. */
export type PhotographedItem = Omit<InstallationItem, 'completionImages'> & {completionImages: TLImageData[]};

type CompletionPhotosProps<Item> = {item: Item; isRequired?: boolean; onChange: (item: Item) => void};

/** The photos of an item, to add to and to describe. */
export function CompletionPhotos<Item extends PhotographedItem>({
  item,
  isRequired,
  onChange,
}: CompletionPhotosProps<Item>) {
  return (
    <TLFormItemListItemImagePicker
      title={itemText('completion_images')}
      hasRequiredFlag={isRequired}
      images={item.completionImages}
      numberOfColumns={getPhotoColumns(item)}
      canInputRemark
      onImagesChanged={(completionImages) => onChange({...item, completionImages})}
    />
  );
}
