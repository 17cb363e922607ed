import {View} from 'react-native';
import {RightIcon} from '@/ui/icons/AppIcons';
import {useAppTheme} from '@/ui/theme/useAppTheme';
import {iconSpace, type TLFormItemIconSpace} from './TLFormItemIconButton';

/** Marks a row that opens something; the row itself takes the press. */
export function TLFormItemRightIcon(space: TLFormItemIconSpace) {
  const {colors, fontSizes} = useAppTheme();
  return (
    <View style={[{justifyContent: 'center'}, iconSpace(space)]}>
      <RightIcon size={fontSizes.md} color={colors.PlaceholderTextColor} />
    </View>
  );
}
