import {Text} from 'react-native';
import {DEFAULT_MARGIN} from '@/core/util/layout';
import {colorSchemeToColor} from '@/ui/theme/colorSchemeToColor';
import {useAppTheme} from '@/ui/theme/useAppTheme';

type TLFormItemSectionTitleProps = {
  title: string;
  /** In place of an empty title. */
  placeholder?: string;
  isRequired?: boolean;
  numberOfLines?: number;
};

/** A line between the rows of a form, on the colour of the page. */
export function TLFormItemSectionTitle({
  title,
  placeholder,
  isRequired,
  numberOfLines,
}: TLFormItemSectionTitleProps) {
  const {colors, fontSizes} = useAppTheme();
  return (
    <Text
      role={title ? 'heading' : undefined}
      numberOfLines={numberOfLines}
      style={{
        padding: DEFAULT_MARGIN,
        fontSize: fontSizes.md,
        fontWeight: 'bold',
        color: colors.SecondaryLabelColor,
        backgroundColor: colors.GroupedBackgroundColor,
      }}
    >
      {title || placeholder}
      {isRequired && <Text style={{fontWeight: 'normal', color: colorSchemeToColor('danger', 500)}}>*</Text>}
    </Text>
  );
}
