import type {ReactNode} from 'react';
import {Text, type StyleProp, type TextStyle} from 'react-native';
import {DEFAULT_SPACE} from '@/core/util/layout';
import {useTranslation} from '@/i18n/useTranslation';
import {getLinesOf} from '@/ui/textWidths';
import {useAppTheme} from '@/ui/theme/useAppTheme';

type TLGenericListItemSubheadingProps = {
  heading?: string | null;
  /** Drawn instead of the heading. */
  children?: ReactNode;
  numberOfLines?: number;
  style?: StyleProp<TextStyle>;
};

/** The second heading: a process, a work centre, a delivery area. A long one keeps its beginning and its end. */
export function TLGenericListItemSubheading({
  heading,
  children,
  numberOfLines = 1,
  style = {marginTop: DEFAULT_SPACE},
}: TLGenericListItemSubheadingProps) {
  const {t} = useTranslation('components');
  const {colors, fontSizes} = useAppTheme();
  const lines = getLinesOf(numberOfLines);
  return (
    <Text
      numberOfLines={lines}
      ellipsizeMode={lines > 1 ? 'tail' : 'middle'} // Android cuts several lines at their end only
      style={[{fontSize: fontSizes.md, fontWeight: 'bold', color: colors.SecondaryLabelColor}, style]}
    >
      {children || heading || t('generic.none')}
    </Text>
  );
}
