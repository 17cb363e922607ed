import {useContext, type ComponentType} from 'react';
import {Pressable, Text, View, type ViewStyle} from 'react-native';
import type {PermissionKind} from '@/core/files/PermissionService';
import {BORDER_RADIUS_SM, DEFAULT_SPACE, TOUCH_TARGET} from '@/core/util/layout';
import {useTranslation} from '@/i18n/useTranslation';
import {AlbumsIcon, CameraIcon} from '@/ui/icons/AppIcons';
import {useAppTheme} from '@/ui/theme/useAppTheme';
import {FormItemContext} from '../rows/formItem';

type TLFormImageAddButtonProps = {
  /** It is wider where its words need that. */
  minWidth?: number;
  height: number;
  marginLeft?: number;
  marginRight?: number;
  marginBottom?: number;
  fontSize?: number;
  onPress: (source: PermissionKind) => void;
};

/** The tile that adds pictures: its upper half from the camera, its lower half from the album. */
export function TLFormImageAddButton({fontSize, onPress, ...place}: TLFormImageAddButtonProps) {
  const {t} = useTranslation('components');
  const {colors} = useAppTheme();
  return (
    <View style={[place, {minHeight: 2 * TOUCH_TARGET}]}>
      <View
        style={{
          position: 'absolute',
          inset: DEFAULT_SPACE, // fingers also find the halves in the space around the frame
          justifyContent: 'center',
          borderWidth: 1,
          borderRadius: BORDER_RADIUS_SM,
          borderColor: colors.PlaceholderTextColor,
        }}
      >
        <View style={{height: 1, backgroundColor: colors.PlaceholderTextColor}} />
      </View>
      <Half
        Icon={CameraIcon}
        text={t('form_view.image_add_button.camera')}
        fontSize={fontSize}
        style={{paddingTop: DEFAULT_SPACE}}
        onPress={() => onPress('camera')}
      />
      <Half
        Icon={AlbumsIcon}
        text={t('form_view.image_add_button.album')}
        fontSize={fontSize}
        style={{paddingBottom: DEFAULT_SPACE}}
        onPress={() => onPress('storage')}
      />
    </View>
  );
}

type HalfProps = {
  Icon: ComponentType<{size: number; color: string}>;
  text: string;
  fontSize?: number;
  style: ViewStyle;
  onPress: () => void;
};

function Half({Icon, text, fontSize, style, onPress}: HalfProps) {
  const {colors, fontSizes} = useAppTheme();
  const {title} = useContext(FormItemContext);
  const size = fontSize ?? fontSizes.md;
  return (
    <Pressable
      role="button"
      accessibilityLabel={`${text} ${title}`.trim()}
      onPress={onPress}
      style={({pressed}) => ({
        ...style,
        flex: 1,
        flexDirection: 'row',
        alignItems: 'center',
        justifyContent: 'center',
        gap: DEFAULT_SPACE / 2,
        paddingHorizontal: 1.5 * DEFAULT_SPACE,
        opacity: pressed ? 0.5 : 1,
      })}
    >
      <Icon size={size * 0.9} color={colors.SecondaryLabelColor} />
      <Text numberOfLines={1} style={{fontSize: size, color: colors.SecondaryLabelColor}}>
        {text}
      </Text>
    </Pressable>
  );
}
