import {Text} from 'react-native';
import {DEFAULT_MARGIN} from '@/core/util/layout';
import {FittingText} from '@/ui/FittingText';
import {TextWithEnd} from '@/ui/rows/TextWithEnd';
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
      style={[roundTop, {flexDirection: 'row', marginTop, paddingVertical: padding}]}
    >
      <TextWithEnd
        text={title}
        fontSize={fontSizes.md}
        end={
          desc && (
            <FittingText
              style={{
                fontSize: fontSizes.sm,
                fontWeight: 'bold',
                color: descColor ?? readableColor('primary', theme),
              }}
            >
              {desc}
            </FittingText>
          )
        }
      >
        {title ? (
          <Text
            role="heading"
            style={{fontSize: fontSizes.md, fontWeight: 'bold', color: colors.SecondaryLabelColor}}
          >
            {title}
          </Text>
        ) : null}
      </TextWithEnd>
    </DetailRow>
  );
}
