import {useContext} from 'react';
import {Pressable} from 'react-native';
import {BORDER_RADIUS_SM} from '@/core/util/layout';
import {FileSymbol} from '@/ui/images/FileSymbol';
import {TLImage} from '@/ui/images/TLImage';
import {openInBrowser} from '@/ui/modals/openLink';
import {TLLoadingModal} from '@/ui/modals/TLLoadingModal';
import {useLoadingModal} from '@/ui/modals/useLoadingModal';
import {useAppTheme} from '@/ui/theme/useAppTheme';
import {FormItemContext} from '../rows/formItem';

export type ImageButtonProps = {
  uri: string;
  /** It is no picture: a symbol stands for it, and a press opens it in the browser. */
  isFile?: boolean;
  /** Shows the picture in full size. */
  onPress: () => void;
};

type Tile = {side: number; padding: number};

/** A picture of a form, or another file. As a tile a file bears its name: nothing else tells which one it is. */
export function ImageButton({uri, isFile, onPress, tile}: ImageButtonProps & {tile?: Tile}) {
  const {colors} = useAppTheme();
  const {title} = useContext(FormItemContext);
  const overlay = useLoadingModal();
  const size = tile && {width: tile.side, height: tile.side};
  return (
    <>
      <Pressable
        role="button"
        accessibilityLabel={title}
        onPress={isFile ? () => openInBrowser(overlay, uri) : onPress}
        style={({pressed}) => ({padding: tile?.padding, opacity: pressed ? 0.5 : 1})}
      >
        {isFile ? (
          <FileSymbol name={tile && title} style={size} />
        ) : (
          <TLImage
            source={{uri}}
            style={[
              {borderRadius: BORDER_RADIUS_SM, backgroundColor: colors.QuaternarySystemFillColor},
              size,
            ]}
          />
        )}
      </Pressable>
      {isFile && <TLLoadingModal controller={overlay} />}
    </>
  );
}
