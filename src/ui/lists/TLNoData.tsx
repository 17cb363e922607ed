import {Text, useWindowDimensions, View} from 'react-native';
import {DEFAULT_MARGIN, MAX_CONTENT_WIDTH} from '@/core/util/layout';
import {useTranslation} from '@/i18n/useTranslation';
import {BlankSign} from '../images/BlankSign';
import {useAppTheme} from '../theme/useAppTheme';

/** Stands where a list has no rows. */
export function TLNoData({message}: {message?: string}) {
  const {t} = useTranslation('components');
  const {colors, fontSizes, colorScheme} = useAppTheme();
  // In a wide browser window a square as high as it is wide would push the text off the screen.
  const size = Math.min(useWindowDimensions().width, MAX_CONTENT_WIDTH);
  return (
    <View style={{height: size, alignItems: 'center', justifyContent: 'center', gap: DEFAULT_MARGIN}}>
      <View style={{opacity: colorScheme === 'dark' ? 0.5 : 1}}>
        <BlankSign size={Math.round(size * 0.5)} />
      </View>
      <Text
        style={{
          marginHorizontal: DEFAULT_MARGIN,
          textAlign: 'center',
          fontSize: fontSizes.md,
          color: colors.SecondaryLabelColor,
        }}
      >
        {message || t('no_data')}
      </Text>
    </View>
  );
}
