import type {ReactNode} from 'react';
import {Text, View} from 'react-native';
import {useLanguage} from '@/i18n/Localization';
import {withBreaks} from '@/ui/textWidths';
import {useAppTheme} from '@/ui/theme/useAppTheme';
import {DetailRow, type DetailRowSpace} from './DetailRow';

type TitledRowProps = DetailRowSpace & {title: string; paddingVertical?: number; children?: ReactNode};

/** A title, and right of it a value of any length. */
export function TitledRow({title, paddingVertical, children, ...space}: TitledRowProps) {
  const {colors, fontSizes} = useAppTheme();
  return (
    <DetailRow {...space}>
      <View style={{flexDirection: 'row', alignItems: 'baseline', paddingVertical}}>
        <Text
          maxFontSizeMultiplier={1.2} // or long words would break
          style={{
            minWidth: useLanguage() === 'zh-CN' ? 5 * fontSizes.md : '40%',
            maxWidth: '40%',
            fontSize: fontSizes.md,
            color: colors.SecondaryLabelColor,
          }}
        >
          {withBreaks(title)}
        </Text>
        <View style={{flex: 1}}>{children}</View>
      </View>
    </DetailRow>
  );
}
