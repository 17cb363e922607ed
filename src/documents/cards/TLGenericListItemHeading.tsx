import type {ReactNode} from 'react';
import {Text, type StyleProp, type TextStyle} from 'react-native';
import {DEFAULT_MARGIN} from '@/core/util/layout';
import {useTranslation} from '@/i18n/useTranslation';
import {getLinesOf} from '@/ui/textWidths';
import {colorSchemeToColor} from '@/ui/theme/colorSchemeToColor';
import {useAppTheme} from '@/ui/theme/useAppTheme';

type TLGenericListItemHeadingProps = {
  heading?: string | null;
  /** Stands in colour behind the heading: an amount, mostly. */
  subheading?: string | null;
  /** Drawn instead of the heading. */
  children?: ReactNode;
  /** 0 for as many as it takes. */
  numberOfLines?: number;
  style?: StyleProp<TextStyle>;
};

/** What the card is about: the customer, mostly. */
export function TLGenericListItemHeading({
  heading,
  subheading,
  children,
  numberOfLines = 3,
  style = {marginTop: DEFAULT_MARGIN},
}: TLGenericListItemHeadingProps) {
  const {t} = useTranslation('components');
  const {colors, fontSizes} = useAppTheme();
  const content = children || heading;
  const color = content ? colors.LabelColor : colors.SecondaryLabelColor;
  return (
    <Text
      numberOfLines={getLinesOf(numberOfLines)}
      style={[{fontSize: fontSizes.lg, fontWeight: 'bold', color}, style]}
    >
      {content || t('document_list.generic.empty_heading')}
      {subheading ? (
        <Text style={{fontSize: fontSizes.md, color: colorSchemeToColor('primary', 500)}}> {subheading}</Text>
      ) : null}
    </Text>
  );
}
