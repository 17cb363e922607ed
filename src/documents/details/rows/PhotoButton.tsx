import type {ReactNode} from 'react';
import {Pressable} from 'react-native';
import {useAppNavigation} from '@/core/navigation/useAppNavigation';
import {StringUtils} from '@/core/util/StringUtils';
import {useTranslation} from '@/i18n/useTranslation';
import {DetailPicture, type DetailPictureProps} from './DetailPicture';

type PhotoButtonProps = DetailPictureProps & {
  /** The addresses of all pictures that can be leafed through, in full size. */
  photos: string[];
  /** Which of them this one is. */
  index?: number;
  /** What it shows, for a screen reader. */
  desc?: string;
  /** Lies over the picture. */
  children?: ReactNode;
};

/** A picture that a press shows in full size, with the others at its sides. */
export function PhotoButton({photos, index = 0, desc, children, ...picture}: PhotoButtonProps) {
  const {t} = useTranslation('components');
  const navigation = useAppNavigation();
  return (
    <Pressable
      role="button"
      accessibilityLabel={StringUtils.join(' ', t('form_item.photo', {number: index + 1}), desc)}
      onPress={() => navigation.navigate('PhotoBrowser', {photos, initialIndex: index})}
      style={({pressed}) => ({opacity: pressed ? 0.5 : 1})}
    >
      <DetailPicture {...picture} />
      {children}
    </Pressable>
  );
}
