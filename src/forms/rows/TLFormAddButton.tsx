import {Pressable, Text} from 'react-native';
import {DEFAULT_MARGIN, DEFAULT_SPACE, TOUCH_TARGET} from '@/core/util/layout';
import {AddCircleOutlineIcon} from '@/ui/icons/AppIcons';
import {colorSchemeToColor} from '@/ui/theme/colorSchemeToColor';
import {useAppTheme} from '@/ui/theme/useAppTheme';

/** The row below a list that adds to it. */
export function TLFormAddButton({title, onPress}: {title: string; onPress: () => void}) {
  const {colors, fontSizes} = useAppTheme();
  const color = colorSchemeToColor('success', 500);
  return (
    <Pressable
      role="button"
      accessibilityLabel={title}
      onPress={onPress}
      style={({pressed}) => ({
        flexGrow: 1, // beside others it is as high as they are
        flexDirection: 'row',
        alignItems: 'center',
        justifyContent: 'center',
        gap: DEFAULT_SPACE,
        minHeight: TOUCH_TARGET,
        padding: DEFAULT_MARGIN,
        backgroundColor: colors.SecondaryGroupedBackgroundColor,
        opacity: pressed ? 0.5 : 1,
      })}
    >
      <AddCircleOutlineIcon size={fontSizes.sm} color={color} />
      <Text style={{flexShrink: 1, fontSize: fontSizes.md, color}}>{title}</Text>
    </Pressable>
  );
}
