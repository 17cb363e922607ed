import {Text, View} from 'react-native';
import {DEFAULT_MARGIN} from '@/core/util/layout';
import {TLSeparatorLine} from '@/ui/lines/TLSeparatorLine';
import {readableColor} from '@/ui/theme/readableColor';
import type {ColorScheme} from '@/ui/theme/themeColors';
import {useAppTheme} from '@/ui/theme/useAppTheme';
import {RowTitle} from './RowTitle';

type DocumentDetailTitleDescProps = {
  title: string;
  desc?: string;
  descColorScheme?: ColorScheme;
  numberOfLines?: number;
};

/** Something to know of what is registered. Without a text there is no row. */
export function DocumentDetailTitleDesc({
  title,
  desc,
  descColorScheme,
  numberOfLines = 5,
}: DocumentDetailTitleDescProps) {
  const theme = useAppTheme();
  const {colors, fontSizes} = theme;
  if (!desc) return null;
  return (
    <View
      style={{
        flexDirection: 'row',
        alignItems: 'baseline',
        padding: DEFAULT_MARGIN,
        backgroundColor: colors.SecondaryGroupedBackgroundColor,
      }}
    >
      <RowTitle title={title} />
      <Text
        numberOfLines={numberOfLines}
        style={{
          flex: 1,
          fontSize: fontSizes.md,
          color: descColorScheme ? readableColor(descColorScheme, theme) : colors.LabelColor,
        }}
      >
        {desc}
      </Text>
      <TLSeparatorLine />
    </View>
  );
}
