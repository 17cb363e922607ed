import {useAppNavigation} from '@/core/navigation/useAppNavigation';
import {LoginDataServiceUtils} from '@/core/state/LoginDataServiceUtils';
import {TLOptionItem, TLOptionItemRightIcon} from '@/ui/rows/TLOptionItem';

/** Opens pictures of the sample company in full size. */
export function GallerySection() {
  const navigation = useAppNavigation();
  const photos = ['sign', 'banner', 'light-box', 'letters', 'stand'].map(
    (name) => LoginDataServiceUtils.getFileUri(`/pictures/${name}.png`) ?? '',
  );
  const openings = {
    'Five photos, from the third': {photos, initialIndex: 2},
    'Not to be saved': {photos, preventDownload: true},
    'One photo': {photos: photos.slice(0, 1)},
    'A photo that is missing': {photos: [`${photos[0]}/missing`]},
  };
  return Object.entries(openings).map(([title, params]) => (
    <TLOptionItem
      key={title}
      title={title}
      rightIcon={TLOptionItemRightIcon}
      onPress={() => navigation.navigate('PhotoBrowser', params)}
    />
  ));
}
