import type {ReactNode} from 'react';
import {Text, useWindowDimensions, View} from 'react-native';
import {DEFAULT_MARGIN, DEFAULT_SPACE} from '@/core/util/layout';
import {useLanguage} from '@/i18n/Localization';
import {useCommonFontSize, withBreaks} from '@/ui/textWidths';
import {useAppTheme} from '@/ui/theme/useAppTheme';
import {DetailRow, type DetailRowSpace} from './DetailRow';

type TitledRowProps = DetailRowSpace & {title: string; paddingVertical?: number; children?: ReactNode};

const TITLE_WIDTH = 0.4;

/** A title, and right of it a value of any length. */
export function TitledRow({title, paddingVertical, children, ...space}: TitledRowProps) {
  const {colors, fontSizes} = useAppTheme();
  const {width, fontScale} = useWindowDimensions();
  const shown = withBreaks(title);
  const largest = fontSizes.md * Math.min(1, 1.2 / fontScale); // large letters are for the value
  const fontSize = useCommonFontSize([shown], {
    width: TITLE_WIDTH * (width - 4 * DEFAULT_MARGIN),
    lines: 3,
    fontSize: largest,
  });
  return (
    <DetailRow {...space}>
      <View style={{flexDirection: 'row', alignItems: 'baseline', gap: DEFAULT_SPACE, paddingVertical}}>
        <Text
          style={{
            minWidth: useLanguage() === 'zh-CN' ? 5 * largest * fontScale : `${TITLE_WIDTH * 100}%`,
            maxWidth: `${TITLE_WIDTH * 100}%`,
            fontSize,
            color: colors.SecondaryLabelColor,
          }}
        >
          {shown}
        </Text>
        <View style={{flex: 1}}>{children}</View>
      </View>
    </DetailRow>
  );
}
