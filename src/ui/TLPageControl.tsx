import {View, type ViewProps} from 'react-native';
import {useTranslation} from '@/i18n/useTranslation';
import {colorSchemeToColor} from './theme/colorSchemeToColor';
import {useAppTheme} from './theme/useAppTheme';

type TLPageControlProps = ViewProps & {count: number; index: number};

/** The dots under something that turns its pages. One page needs none. */
export function TLPageControl({count, index, style, ...row}: TLPageControlProps) {
  const {t} = useTranslation('components');
  const {colors} = useAppTheme();
  if (count <= 1) return null;
  const current = colorSchemeToColor('primary', 500);
  return (
    <View
      accessible
      role="img"
      aria-label={t('page_control.page', {page: index + 1, count})}
      {...row}
      style={[{flexDirection: 'row'}, style]}
    >
      {Array.from({length: count}, (_, page) => (
        <View
          key={page}
          style={{
            width: 8,
            height: 8,
            marginHorizontal: 2,
            borderRadius: 4,
            borderWidth: 1,
            borderColor: page === index ? current : colors.SecondaryLabelColor,
            backgroundColor: page === index ? current : undefined,
          }}
        />
      ))}
    </View>
  );
}
