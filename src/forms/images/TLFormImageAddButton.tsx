import {useContext, type ComponentType} from 'react';
import {Pressable, Text, View} from 'react-native';
import type {PermissionKind} from '@/core/files/PermissionService';
import {BORDER_RADIUS_SM, DEFAULT_SPACE} from '@/core/util/layout';
import {useTranslation} from '@/i18n/useTranslation';
import {AlbumsIcon, CameraIcon} from '@/ui/icons/AppIcons';
import {useAppTheme} from '@/ui/theme/useAppTheme';
import {FormItemContext} from '../rows/formItem';

type TLFormImageAddButtonProps = {
  /** Without a width it takes what its parent gives. */
  width?: number;
  height: number;
  marginLeft?: number;
  marginRight?: number;
  marginBottom?: number;
  fontSize?: number;
  onPress: (source: PermissionKind) => void;
};

/** Fingers must find either half. */
const LOWEST_HEIGHT = 72;

/** The tile that adds pictures: its upper half from the camera, its lower half from the album. */
export function TLFormImageAddButton({fontSize, onPress, ...place}: TLFormImageAddButtonProps) {
  const {t} = useTranslation('components');
  const {colors} = useAppTheme();
  return (
    <View style={[place, {minHeight: LOWEST_HEIGHT, padding: DEFAULT_SPACE}]}>
      <View
        style={{
          flex: 1,
          borderWidth: 1,
          borderRadius: BORDER_RADIUS_SM,
          borderColor: colors.PlaceholderTextColor,
        }}
      >
        <Half
          Icon={CameraIcon}
          text={t('form_view.image_add_button.camera')}
          fontSize={fontSize}
          onPress={() => onPress('camera')}
        />
        <View style={{height: 1, backgroundColor: colors.PlaceholderTextColor}} />
        <Half
          Icon={AlbumsIcon}
          text={t('form_view.image_add_button.album')}
          fontSize={fontSize}
          onPress={() => onPress('storage')}
        />
      </View>
    </View>
  );
}

type HalfProps = {
  Icon: ComponentType<{size: number; color: string}>;
  text: string;
  fontSize?: number;
  onPress: () => void;
};

function Half({Icon, text, fontSize, onPress}: HalfProps) {
  const {colors, fontSizes} = useAppTheme();
  const {title} = useContext(FormItemContext);
  const size = fontSize ?? fontSizes.md;
  return (
    <Pressable
      role="button"
      accessibilityLabel={`${text} ${title}`.trim()}
      hitSlop={DEFAULT_SPACE}
      onPress={onPress}
      style={({pressed}) => ({
        flex: 1,
        flexDirection: 'row',
        alignItems: 'center',
        justifyContent: 'center',
        gap: DEFAULT_SPACE / 2,
        paddingHorizontal: DEFAULT_SPACE / 2,
        opacity: pressed ? 0.5 : 1,
      })}
    >
      <Icon size={size * 0.9} color={colors.SecondaryLabelColor} />
      <Text
        numberOfLines={1}
        adjustsFontSizeToFit
        style={{flexShrink: 1, fontSize: size, color: colors.SecondaryLabelColor}}
      >
        {text}
      </Text>
    </Pressable>
  );
}
