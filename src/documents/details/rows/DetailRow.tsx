import {View, type ViewProps} from 'react-native';
import {DEFAULT_MARGIN} from '@/core/util/layout';
import {useAppTheme} from '@/ui/theme/useAppTheme';

/** The distances of a row: above its content, and to the sides of the screen and of the card. */
export type DetailRowSpace = {paddingTop?: number; marginHorizontal?: number; paddingHorizontal?: number};

/** A strip of a card. Its corners are square: the card's header and footer have the round ones. */
export function DetailRow({
  paddingTop,
  marginHorizontal = DEFAULT_MARGIN,
  paddingHorizontal = DEFAULT_MARGIN,
  style,
  ...view
}: ViewProps & DetailRowSpace) {
  const {colors} = useAppTheme();
  const space = {paddingTop, marginHorizontal, paddingHorizontal};
  return <View {...view} style={[space, {backgroundColor: colors.SecondaryGroupedBackgroundColor}, style]} />;
}
