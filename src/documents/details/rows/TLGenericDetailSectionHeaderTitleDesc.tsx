import {Text, View} from 'react-native';
import {DEFAULT_MARGIN} from '@/core/util/layout';
import {FittingText} from '@/ui/FittingText';
import {readableColor} from '@/ui/theme/readableColor';
import {useAppTheme} from '@/ui/theme/useAppTheme';
import type {SectionHeader} from '../GenericDetail';
import {DetailRow} from './DetailRow';
import {roundTop} from './TLGenericDetailSectionHeaderDefault';

type TLGenericDetailSectionHeaderTitleDescProps = Omit<
  Extract<SectionHeader, {type: 'titleDesc'}>,
  'type'
> & {marginTop?: number; marginHorizontal?: number; padding?: number};

/** The top of a card that has a title, and mostly a count or a total at its right. */
export function TLGenericDetailSectionHeaderTitleDesc({
  title,
  desc,
  descColor,
  marginTop = DEFAULT_MARGIN,
  marginHorizontal,
  padding = DEFAULT_MARGIN,
}: TLGenericDetailSectionHeaderTitleDescProps) {
  const theme = useAppTheme();
  const {colors, fontSizes} = theme;
  return (
    <DetailRow
      marginHorizontal={marginHorizontal}
      paddingHorizontal={padding}
      style={[
        roundTop,
        {
          flexDirection: 'row',
          alignItems: 'baseline',
          gap: DEFAULT_MARGIN,
          marginTop,
          paddingVertical: padding,
        },
      ]}
    >
      {title ? (
        <Text
          role="heading"
          style={{fontSize: fontSizes.md, fontWeight: 'bold', color: colors.SecondaryLabelColor}}
        >
          {title}
        </Text>
      ) : null}
      {desc ? (
        <View style={{flex: 1}}>
          <FittingText
            style={{
              fontSize: fontSizes.sm,
              fontWeight: 'bold',
              textAlign: 'right',
              color: descColor ?? readableColor('primary', theme),
            }}
          >
            {desc}
          </FittingText>
        </View>
      ) : null}
    </DetailRow>
  );
}
