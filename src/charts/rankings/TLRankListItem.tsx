import type {ReactNode} from 'react';
import {Image, Pressable, Text, View} from 'react-native';
import copperMedal from '@/assets/images/copperMedal.png';
import goldMedal from '@/assets/images/goldMedal.png';
import silverMedal from '@/assets/images/silverMedal.png';
import {DEFAULT_MARGIN, DEFAULT_SPACE} from '@/core/util/layout';
import {StringUtils} from '@/core/util/StringUtils';
import {FittingText} from '@/ui/FittingText';
import {RightIcon} from '@/ui/icons/AppIcons';
import {TLSeparatorLine} from '@/ui/lines/TLSeparatorLine';
import {getLinesOf, withBreaks} from '@/ui/textWidths';
import {colorSchemeToColor} from '@/ui/theme/colorSchemeToColor';
import {useAppTheme} from '@/ui/theme/useAppTheme';

export const RANK_LIST_ITEM_HEIGHT = 60;

type TLRankListItemProps = {
  rank?: number | null;
  title?: string;
  desc?: string;
  /** Without it the row can't be pressed. */
  onPress?: () => void;
};

/** One place of a ranking: the medal or number, who has it, and with what. */
export function TLRankListItem({rank, title, desc, onPress}: TLRankListItemProps) {
  const {colors, fontSizes} = useAppTheme();
  return (
    <Pressable
      role={onPress && 'button'}
      accessible
      accessibilityLabel={StringUtils.join(' ', rank, title, desc)}
      disabled={!onPress}
      onPress={onPress}
      style={({pressed}) => ({
        flexDirection: 'row',
        alignItems: 'center',
        gap: DEFAULT_SPACE,
        minHeight: RANK_LIST_ITEM_HEIGHT,
        paddingHorizontal: DEFAULT_MARGIN,
        backgroundColor: colors.SecondaryGroupedBackgroundColor,
        opacity: pressed ? 0.5 : 1,
      })}
    >
      <TLRankingListChartRankView rank={rank} />
      <Text
        numberOfLines={getLinesOf(2)}
        style={{flex: 1, fontSize: fontSizes.md, color: colors.SecondaryLabelColor}}
      >
        {withBreaks(title ?? '')}
      </Text>
      <FittingText
        style={{
          maxWidth: '50%', // what it leaves free belongs to the name
          textAlign: 'right',
          fontSize: fontSizes.md,
          color: colorSchemeToColor('primary', 500),
        }}
      >
        {desc}
      </FittingText>
      {onPress && <RightIcon size={fontSizes.sm} color={colors.PlaceholderTextColor} />}
      <TLSeparatorLine />
    </Pressable>
  );
}

const medals = () => [goldMedal, silverMedal, copperMedal];

/** Medals for the first three, numbers for the others. */
function TLRankingListChartRankView({rank}: {rank?: number | null}): ReactNode {
  const {colors, fontSizes} = useAppTheme();
  const medal = medals()[(rank || 0) - 1];
  return (
    <View style={{minWidth: 21, alignItems: 'center'}}>
      {medal ? (
        <Image source={medal} style={{width: 21, height: 29}} resizeMode="contain" />
      ) : (
        <Text
          style={{
            fontSize: fontSizes.lg,
            fontWeight: rank ? 'bold' : 'normal',
            color: rank === 4 ? colorSchemeToColor('danger', 500) : colors.SecondaryLabelColor,
          }}
        >
          {rank || '--'}
        </Text>
      )}
    </View>
  );
}
