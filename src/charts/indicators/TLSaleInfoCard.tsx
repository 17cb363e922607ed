import {Pressable, Text, useWindowDimensions, View} from 'react-native';
import {BORDER_RADIUS_SM, DEFAULT_SPACE} from '@/core/util/layout';
import {StringUtils} from '@/core/util/StringUtils';
import {useTranslation} from '@/i18n/useTranslation';
import {FittingText} from '@/ui/FittingText';
import {ArrowDownIcon, ArrowUpIcon, RightIcon} from '@/ui/icons/AppIcons';
import {useCommonFontSize, useCommonLook} from '@/ui/textWidths';
import {readableColor} from '@/ui/theme/readableColor';
import {useAppTheme} from '@/ui/theme/useAppTheme';
import {useTileWidth} from '../TileGrid';
import type {Comparison, SaleIndicator} from './saleIndicators';

export const DEFAULT_SALE_INFO_CARD_HEIGHT = 86;

/** Keeps the line, so that values stand at one height. */
const BLANK = '\u00a0';

/** About as wide as the arrow behind a comparison. */
const ARROW = 'M';

/** The letters of cards side by side, at which none of them cuts anything off. */
export function useSaleInfoLook(indicators: Partial<SaleIndicator>[]) {
  const {t} = useTranslation('business');
  const {fontSizes} = useAppTheme();
  const {fontScale} = useWindowDimensions();
  const width = useTileWidth() - 2 * DEFAULT_SPACE;
  const titles = indicators.map(({title = ''}) => title);
  const values = indicators.map(({value = ''}) => value);
  const comparisons = indicators.flatMap(({comparison}) =>
    comparison ? t('sales_indicators.compare.title') + comparison.text + ARROW : [],
  );
  const valueSize = useCommonFontSize(values, {width, lines: 1, fontSize: fontSizes.lg});
  const fontSize = Math.min(fontSizes.xs, valueSize); // no label is larger than its value
  return {
    title: useCommonLook(titles, {width: width - fontSizes.xs * fontScale, fontSize}),
    valueSize,
    comparison: useCommonLook(comparisons, {width, fontSize}),
  };
}

type SaleInfoLook = ReturnType<typeof useSaleInfoLook>;

type TLSaleInfoCardProps = Partial<SaleIndicator> & {look: SaleInfoLook; onPress?: () => void};

/** One indicator: its value and how it changed. Without any it holds its place. */
export function TLSaleInfoCard({
  title,
  value,
  colorScheme = 'primary',
  comparison,
  look,
  onPress,
}: TLSaleInfoCardProps) {
  const {t} = useTranslation('business');
  const theme = useAppTheme();
  const {colors, fontSizes} = theme;
  return (
    <Pressable
      accessible={title !== undefined}
      accessibilityLabel={StringUtils.join(
        ' ',
        title,
        value,
        comparison && t('sales_indicators.compare.title') + toSpokenText(comparison),
      )}
      role={onPress && 'button'}
      disabled={!onPress}
      onPress={onPress}
      style={({pressed}) => ({
        flexGrow: 1, // as high as its neighbours
        minHeight: DEFAULT_SALE_INFO_CARD_HEIGHT,
        gap: DEFAULT_SPACE,
        padding: DEFAULT_SPACE,
        borderRadius: BORDER_RADIUS_SM,
        backgroundColor: colors.GroupedBackgroundColor,
        opacity: pressed ? 0.5 : 1,
      })}
    >
      <View style={{flexGrow: 1, flexDirection: 'row', justifyContent: 'space-between'}}>
        <FittingText
          numberOfLines={look.title.numberOfLines}
          style={{flexShrink: 1, fontSize: look.title.fontSize, color: colors.SecondaryLabelColor}}
        >
          {title}
        </FittingText>
        {onPress && <RightIcon size={fontSizes.xs} color={colors.PlaceholderTextColor} />}
      </View>
      <FittingText style={{fontSize: look.valueSize, color: readableColor(colorScheme, theme)}}>
        {value}
      </FittingText>
      <ComparisonLine comparison={comparison} look={look.comparison} />
    </Pressable>
  );
}

/** The arrow and its colour say nothing to a screen reader. */
const toSpokenText = ({text, isRise}: Comparison) =>
  isRise === undefined ? text : `${isRise ? '+' : '-'}${text}`;

type ComparisonLineProps = {comparison?: Comparison; look: SaleInfoLook['comparison']};

function ComparisonLine({comparison, look: {numberOfLines, fontSize}}: ComparisonLineProps) {
  const {t} = useTranslation('business');
  const theme = useAppTheme();
  const {colors} = theme;
  const {text, isRise} = comparison ?? {};
  const color =
    isRise === undefined ? colors.SecondaryLabelColor : readableColor(isRise ? 'error' : 'success', theme);
  const lineEnd = numberOfLines > 1 ? '\n' : ''; // in all cards, also where both would fit one line
  const Arrow = isRise ? ArrowUpIcon : ArrowDownIcon;
  return (
    <FittingText numberOfLines={numberOfLines} style={{fontSize, color: colors.SecondaryLabelColor}}>
      {comparison ? (
        <>
          {t('sales_indicators.compare.title')}
          {lineEnd}
          <Text style={{color}}>
            {text}
            {isRise !== undefined && <Arrow />}
          </Text>
        </>
      ) : (
        BLANK + lineEnd + BLANK
      )}
    </FittingText>
  );
}
