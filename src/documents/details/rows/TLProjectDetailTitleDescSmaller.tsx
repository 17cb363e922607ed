import {Text} from 'react-native';
import {DEFAULT_SPACE} from '@/core/util/layout';
import {withWholeUnits} from '@/ui/textWidths';
import {useAppTheme} from '@/ui/theme/useAppTheme';
import {beforeValue} from '../../cards/CardValue';

type TLProjectDetailTitleDescSmallerProps = {
  title?: string;
  desc?: string;
  descColor?: string;
  marginTop?: number;
};

/** A small title and its value. */
export function TLProjectDetailTitleDescSmaller({
  title,
  desc,
  descColor,
  marginTop = DEFAULT_SPACE,
}: TLProjectDetailTitleDescSmallerProps) {
  const {colors, fontSizes} = useAppTheme();
  if (!desc) return null;
  return (
    <Text style={{marginTop, fontSize: fontSizes.xs, color: colors.SecondaryLabelColor}}>
      {beforeValue(title)}
      <Text style={{color: descColor ?? colors.LabelColor}}>{withWholeUnits(desc)}</Text>
    </Text>
  );
}
