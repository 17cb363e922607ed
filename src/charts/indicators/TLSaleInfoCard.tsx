import {Pressable, Text, View} from 'react-native';
import {BORDER_RADIUS_SM, DEFAULT_SPACE} from '@/core/util/layout';
import {StringUtils} from '@/core/util/StringUtils';
import {useTranslation} from '@/i18n/useTranslation';
import {FittingText} from '@/ui/FittingText';
import {ArrowDownIcon, ArrowUpIcon, RightIcon} from '@/ui/icons/AppIcons';
import {readableColor} from '@/ui/theme/readableColor';
import {useAppTheme} from '@/ui/theme/useAppTheme';
import type {Comparison, SaleIndicator} from './saleIndicators';

export const DEFAULT_SALE_INFO_CARD_HEIGHT = 86;

/** Keeps the line, so that values stand at one height. */
const BLANK = '\u00a0';

type TLSaleInfoCardProps = Partial<SaleIndicator> & {onPress?: () => void};

/** One indicator: its value and how it changed. Without any it holds its place. */
export function TLSaleInfoCard({
  title,
  value,
  colorScheme = 'primary',
  comparison,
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
        minHeight: DEFAULT_SALE_INFO_CARD_HEIGHT,
        justifyContent: 'space-between',
        padding: DEFAULT_SPACE,
        borderRadius: BORDER_RADIUS_SM,
        backgroundColor: colors.GroupedBackgroundColor,
        opacity: pressed ? 0.5 : 1,
      })}
    >
      <View style={{flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between'}}>
        <FittingText style={{flexShrink: 1, fontSize: fontSizes.xs, color: colors.SecondaryLabelColor}}>
          {title}
        </FittingText>
        {onPress && <RightIcon size={fontSizes.xs} color={colors.PlaceholderTextColor} />}
      </View>
      <FittingText style={{fontSize: fontSizes.lg, color: readableColor(colorScheme, theme)}}>
        {value}
      </FittingText>
      <ComparisonLine comparison={comparison} />
    </Pressable>
  );
}

/** The arrow and its colour say nothing to a screen reader. */
const toSpokenText = ({text, isRise}: Comparison) =>
  isRise === undefined ? text : `${isRise ? '+' : '-'}${text}`;

function ComparisonLine({comparison}: {comparison?: Comparison}) {
  const {t} = useTranslation('business');
  const theme = useAppTheme();
  const {colors, fontSizes} = theme;
  const {text, isRise} = comparison ?? {};
  const color =
    isRise === undefined ? colors.SecondaryLabelColor : readableColor(isRise ? 'error' : 'success', theme);
  const Arrow = isRise ? ArrowUpIcon : ArrowDownIcon;
  return (
    <FittingText style={{fontSize: fontSizes.xs, color: colors.SecondaryLabelColor}}>
      {comparison ? (
        <>
          {t('sales_indicators.compare.title')}
          <Text style={{color}}>
            {text}
            {isRise !== undefined && <Arrow />}
          </Text>
        </>
      ) : (
        BLANK
      )}
    </FittingText>
  );
}
