import {Pressable} from 'react-native';
import {useOpenScreen} from '@/core/navigation/useOpenScreen';
import {BORDER_RADIUS_SM} from '@/core/util/layout';
import {useTranslation} from '@/i18n/useTranslation';
import {TLImage} from '@/ui/images/TLImage';
import {useAppTheme} from '@/ui/theme/useAppTheme';

export type ItemPicture = {uri?: string; previewUri?: string};

/** What an item looks like, small at its left; a press shows it large. */
export function TLFormItemListItemPicture({uri, previewUri}: ItemPicture) {
  const {t} = useTranslation('components');
  const {colors} = useAppTheme();
  const open = useOpenScreen();
  return (
    <Pressable
      role="button"
      accessibilityLabel={t('form_item.photo', {number: 1})}
      disabled={!uri}
      onPress={() => uri && open('PhotoBrowser', {photos: [uri]})}
      style={({pressed}) => ({opacity: pressed ? 0.5 : 1})}
    >
      <TLImage
        source={{uri: previewUri ?? uri}}
        style={{borderRadius: BORDER_RADIUS_SM, backgroundColor: colors.QuaternarySystemFillColor}}
      />
    </Pressable>
  );
}
