import {Text} from 'react-native';
import {DEFAULT_MARGIN} from '@/core/util/layout';
import {useTranslation} from '@/i18n/useTranslation';
import {colorSchemeToColor} from '@/ui/theme/colorSchemeToColor';
import {useAppTheme} from '@/ui/theme/useAppTheme';

type NoDataItemProps = {message?: string; searchKeywords?: readonly string[]};

/** Says what can be searched for, behind a message where there is one. */
export function NoDataItem({message, searchKeywords = []}: NoDataItemProps) {
  const {t} = useTranslation('components');
  const {colors, fontSizes} = useAppTheme();
  const enter = t('home_search.enter_keywords');
  return (
    <Text
      style={{
        marginHorizontal: DEFAULT_MARGIN,
        fontSize: fontSizes.md,
        color: colors.SecondaryLabelColor,
      }}
    >
      {message}
      {searchKeywords.length > 0 && (
        <>
          {message ? enter : enter.trimStart()}
          <Text style={{color: colorSchemeToColor('primary', 500)}}>{searchKeywords.join('/')}</Text>
          {t('home_search.to_search')}
        </>
      )}
    </Text>
  );
}
