import {Text, View} from 'react-native';
import {BORDER_RADIUS_SM, DEFAULT_SPACE} from '@/core/util/layout';
import {StringUtils} from '@/core/util/StringUtils';
import {AttachmentIcon} from '../icons/AppIcons';
import {useAppTheme} from '../theme/useAppTheme';
import {DEFAULT_IMAGE_HEIGHT, DEFAULT_IMAGE_WIDTH} from './TLImage';

type FileSymbolProps = {
  /** Where the file's name isn't written beside it, the symbol bears it. */
  name?: string;
  width?: number;
  height?: number;
  /** Something lies over its lower part. */
  isCovered?: boolean;
};

/** Stands among pictures for a file that is none. */
export function FileSymbol({
  name,
  width = DEFAULT_IMAGE_WIDTH,
  height = DEFAULT_IMAGE_HEIGHT,
  isCovered,
}: FileSymbolProps) {
  const {colors, fontSizes} = useAppTheme();
  const color = colors.SecondaryLabelColor;
  return (
    <View
      style={{
        width,
        height,
        alignItems: name ? 'flex-start' : 'center', // a button may lie over the corner at the right
        justifyContent: isCovered ? 'flex-start' : 'center',
        padding: DEFAULT_SPACE,
        borderRadius: BORDER_RADIUS_SM,
        backgroundColor: colors.QuaternarySystemFillColor,
      }}
    >
      {name ? (
        <NameAndType name={name} color={color} />
      ) : (
        <AttachmentIcon size={fontSizes['3xl']} color={color} />
      )}
    </View>
  );
}

/** The type has a line of its own: it would be the first that a long name loses. */
function NameAndType({name, color}: {name: string; color: string}) {
  const {fontSizes} = useAppTheme();
  const type = StringUtils.getFileExtensionWithFileName(name) ?? '';
  return (
    <>
      {type ? (
        <Text numberOfLines={1} style={{fontSize: fontSizes.sm, fontWeight: 'bold', color}}>
          {type.slice(1).toUpperCase()}
        </Text>
      ) : null}
      <Text numberOfLines={2} style={{fontSize: fontSizes.xs, color}}>
        {name.slice(0, name.length - type.length)}
      </Text>
    </>
  );
}
