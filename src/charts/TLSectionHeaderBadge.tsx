import {Text} from 'react-native';
import {BORDER_RADIUS_SM, DEFAULT_MARGIN} from '@/core/util/layout';
import {TLSectionHeader} from '@/ui/headers/TLSectionHeader';
import {colorSchemeToColor} from '@/ui/theme/colorSchemeToColor';
import {useAppTheme} from '@/ui/theme/useAppTheme';

/** The title of a chart without days, and a word for what it covers instead. */
export function TLSectionHeaderBadge({title, value}: {title: string; value: string}) {
  const {fontSizes} = useAppTheme();
  return (
    <TLSectionHeader
      title={title}
      renderMoreItem={() => (
        <Text
          style={{
            paddingHorizontal: DEFAULT_MARGIN,
            paddingVertical: DEFAULT_MARGIN / 2,
            borderRadius: BORDER_RADIUS_SM,
            overflow: 'hidden',
            backgroundColor: colorSchemeToColor('primary'),
            fontSize: fontSizes.sm,
            color: 'white',
          }}
        >
          {value}
        </Text>
      )}
    />
  );
}
