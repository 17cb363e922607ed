import type {ReactNode} from 'react';
import {Pressable, type StyleProp, type ViewStyle} from 'react-native';
import {getFileName, isPicture, type Photo} from '@/core/files/Photo';
import {useOpenScreen} from '@/core/navigation/useOpenScreen';
import {StringUtils} from '@/core/util/StringUtils';
import {useLanguage} from '@/i18n/Localization';
import {t} from '@/i18n/translate';
import {openInBrowser} from '../modals/openLink';
import {TLLoadingModal} from '../modals/TLLoadingModal';
import {useLoadingModal} from '../modals/useLoadingModal';
import {FileSymbol} from './FileSymbol';
import {FramedPicture, type FramedPictureProps} from './FramedPicture';

export type PhotoButtonProps = FramedPictureProps & {
  /** All that stand together: the pictures among them can be leafed through in full size. */
  photos: readonly Photo[];
  /** Which of them this one is. */
  index?: number;
  /** What it shows, for a screen reader. */
  desc?: string;
  preventDownload?: boolean;
  /** A file bears its name, unless that is written beside it. */
  hasNameBeside?: boolean;
  style?: StyleProp<ViewStyle>;
  /** Lies over the picture. */
  children?: ReactNode;
};

/** A picture by its place among the others, and any other file by its name: nothing else tells which one it is. */
export const getPhotoTitle = (photo: Photo, index: number) =>
  isPicture(photo) ? t('components:form_item.photo', {number: index + 1}) : getFileName(photo);

/** A press shows a picture in full size, with the others at its sides. Any other file opens in the browser. */
export function PhotoButton({
  photos,
  index = 0,
  desc,
  preventDownload,
  hasNameBeside,
  style,
  children,
  width,
  height,
  ...picture
}: PhotoButtonProps) {
  useLanguage();
  const open = useOpenScreen();
  const overlay = useLoadingModal();
  const photo = photos[index] ?? {};
  const isFile = !isPicture(photo);
  const title = getPhotoTitle(photo, index);
  const press = () => {
    if (!photo.uri) return;
    if (isFile) return openInBrowser(overlay, photo.uri);
    const pictures = photos.filter(isPicture);
    open('PhotoBrowser', {
      photos: pictures.map(({uri = ''}) => uri),
      initialIndex: pictures.indexOf(photo),
      preventDownload,
    });
  };
  return (
    <>
      <Pressable
        role="button"
        accessibilityLabel={StringUtils.join(' ', title, desc)}
        aria-disabled={!photo.uri}
        onPress={press}
        style={({pressed}) => [{opacity: pressed ? 0.5 : 1}, style]}
      >
        {isFile ? (
          <FileSymbol
            name={hasNameBeside ? undefined : title}
            width={width}
            height={height}
            isCovered={Boolean(children)}
          />
        ) : (
          <FramedPicture uri={photo.previewUri} {...{width, height}} {...picture} />
        )}
        {children}
      </Pressable>
      {isFile && <TLLoadingModal controller={overlay} />}
    </>
  );
}
