import type {ComponentType} from 'react';
import {useAvatarUrl} from '@/core/state/UserAvatarService';
import {DEFAULT_MARGIN} from '@/core/util/layout';
import defaultAvatar from '@/assets/images/avatar.png';
import {BackIcon, ClockIcon, FolderIcon} from '@/ui/icons/AppIcons';
import type {IconProps} from '@/ui/icons/createIcon';
import {TLImage} from '@/ui/images/TLImage';
import {DEFAULT_OPTION_ITEM_HEIGHT} from '@/ui/rows/TLOptionItem';
import {colorSchemeToColor} from '@/ui/theme/colorSchemeToColor';
import {useAppTheme} from '@/ui/theme/useAppTheme';

const AVATAR_SIZE = DEFAULT_OPTION_ITEM_HEIGHT - 2 * DEFAULT_MARGIN;

type GlyphProps = {Icon: ComponentType<IconProps>; color?: 'primary' | 'info'};

function Glyph({Icon, color}: GlyphProps) {
  const {colors, fontSizes} = useAppTheme();
  return (
    <Icon size={fontSizes.xl} color={color ? colorSchemeToColor(color, 500) : colors.PlaceholderTextColor} />
  );
}

function Avatar() {
  const {avatarUrl} = useAvatarUrl();
  return (
    <TLImage
      source={avatarUrl ? {uri: avatarUrl} : defaultAvatar}
      resizeMode="cover"
      style={{width: AVATAR_SIZE, height: AVATAR_SIZE, borderRadius: AVATAR_SIZE / 2}}
    />
  );
}

/** The glyphs for the `leftIcon` of an option row, which calls them: they use no hooks themselves. */
export const GoBackIcon = () => <Glyph Icon={BackIcon} color="primary" />;
export const DepartmentIcon = () => <Glyph Icon={FolderIcon} color="info" />;
export const HistoryStafferIcon = () => <Glyph Icon={ClockIcon} />;
export const UserIcon = () => <Avatar />;
