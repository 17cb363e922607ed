import {Pressable} from 'react-native';
import {BORDER_RADIUS_SM, DEFAULT_MARGIN} from '@/core/util/layout';
import type {BaseInfoItem} from '@/documents/details/GenericDetail';
import {TLGenericDetailBaseInfo} from '@/documents/details/rows/TLGenericDetailBaseInfo';
import {useAppTheme} from '@/ui/theme/useAppTheme';

type FoundCardProps = {card: Omit<BaseInfoItem, 'type'>; onPress: () => void};

/** A record that was found, in short. */
export function FoundCard({card, onPress}: FoundCardProps) {
  const {colors} = useAppTheme();
  return (
    <Pressable
      role="button"
      onPress={onPress}
      style={({pressed}) => ({
        marginHorizontal: DEFAULT_MARGIN,
        padding: DEFAULT_MARGIN,
        borderRadius: BORDER_RADIUS_SM,
        backgroundColor: colors.SecondaryGroupedBackgroundColor,
        opacity: pressed ? 0.5 : 1,
      })}
    >
      <TLGenericDetailBaseInfo {...card} canCopyCode={false} marginHorizontal={0} paddingHorizontal={0} />
    </Pressable>
  );
}
