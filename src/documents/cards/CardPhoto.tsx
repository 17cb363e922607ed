import {Pressable, type StyleProp, type ViewStyle} from 'react-native';
import {useAppNavigation} from '@/core/navigation/useAppNavigation';
import {BORDER_RADIUS_SM} from '@/core/util/layout';
import {useTranslation} from '@/i18n/useTranslation';
import placeholder from '@/assets/images/image70x70.png';
import {TLImage} from '@/ui/images/TLImage';

/** Addresses of a picture and of its small form. */
export type CardImage = {uri?: string; previewUri?: string};

/** The small picture of a card. A press shows it large, also on a card that can't be pressed itself. */
export function CardPhoto({
  image: {uri, previewUri},
  style,
}: {
  image: CardImage;
  style?: StyleProp<ViewStyle>;
}) {
  const {t} = useTranslation('components');
  const navigation = useAppNavigation();
  return (
    <Pressable
      role="button"
      accessibilityLabel={t('document_list.generic.photo')}
      aria-disabled={!uri}
      onPress={() => uri && navigation.navigate('PhotoBrowser', {photos: [uri]})}
      style={({pressed}) => [{opacity: pressed ? 0.5 : 1}, style]}
    >
      <TLImage
        source={previewUri ? {uri: previewUri} : placeholder}
        resizeMode="cover"
        style={{borderRadius: BORDER_RADIUS_SM}}
      />
    </Pressable>
  );
}
