import {Text} from 'react-native';
import {DEFAULT_SPACE} from '@/core/util/layout';
import {useTranslation} from '@/i18n/useTranslation';
import {colorSchemeToColor} from '@/ui/theme/colorSchemeToColor';
import {useAppTheme} from '@/ui/theme/useAppTheme';

/** The titles of all rows of a registration line up. */
export const TITLE_WIDTH = 100;

export function RowTitle({title, required}: {title: string; required?: boolean}) {
  const {t} = useTranslation('components');
  const {colors, fontSizes} = useAppTheme();
  return (
    <Text
      numberOfLines={2}
      style={{
        width: TITLE_WIDTH,
        paddingRight: DEFAULT_SPACE,
        fontSize: fontSizes.md,
        color: colors.SecondaryLabelColor,
      }}
    >
      {title}
      {required && (
        <Text style={{color: colorSchemeToColor('danger', 500)}}>
          {t('deng_ji_chan_liang.required_mark')}
        </Text>
      )}
    </Text>
  );
}
