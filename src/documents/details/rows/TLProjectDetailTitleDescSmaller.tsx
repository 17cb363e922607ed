import {Text, View} from 'react-native';
import {DEFAULT_SPACE} from '@/core/util/layout';
import {useAppTheme} from '@/ui/theme/useAppTheme';
import {SmallTitle} from './SmallTitle';

type TLProjectDetailTitleDescSmallerProps = {
  title?: string;
  desc?: string;
  descColor?: string;
  marginTop?: number;
};

/** A small title and its value. */
export function TLProjectDetailTitleDescSmaller({
  title,
  desc,
  descColor,
  marginTop = DEFAULT_SPACE,
}: TLProjectDetailTitleDescSmallerProps) {
  const {colors, fontSizes} = useAppTheme();
  if (!desc) return null;
  return (
    <View style={{flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', marginTop}}>
      <SmallTitle title={title} />
      <Text
        style={{
          flex: 1,
          minWidth: '30%', // beside a long title there is no room: it goes below
          fontSize: fontSizes.xs,
          color: descColor ?? colors.LabelColor,
        }}
      >
        {desc}
      </Text>
    </View>
  );
}
