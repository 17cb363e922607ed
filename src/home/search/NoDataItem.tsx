import {Text} from 'react-native';
import {DEFAULT_MARGIN} from '@/core/util/layout';
import {useTranslation} from '@/i18n/useTranslation';
import {readableColor} from '@/ui/theme/readableColor';
import {useAppTheme} from '@/ui/theme/useAppTheme';

type NoDataItemProps = {message?: string; searchKeywords?: readonly string[]};

/** Says what can be searched for, behind a message where there is one. */
export function NoDataItem({message, searchKeywords = []}: NoDataItemProps) {
  const {t} = useTranslation('components');
  const theme = useAppTheme();
  const {colors, fontSizes} = theme;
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
          <Text style={{color: readableColor('primary', theme)}}>{searchKeywords.join('/')}</Text>
          {t('home_search.to_search')}
        </>
      )}
    </Text>
  );
}
