import {Text, View} from 'react-native';
import {DEFAULT_MARGIN} from '@/core/util/layout';
import {readableColor} from '@/ui/theme/readableColor';
import {useAppTheme} from '@/ui/theme/useAppTheme';

type TLDengJiChanLiangTitleItemProps = {title?: string; desc?: string; bgColor?: string};

/** Heads what is registered of one item. */
export function TLDengJiChanLiangTitleItem({title, desc, bgColor}: TLDengJiChanLiangTitleItemProps) {
  const theme = useAppTheme();
  const {colors, fontSizes} = theme;
  return (
    <View
      style={{
        flexDirection: 'row',
        alignItems: 'center',
        gap: DEFAULT_MARGIN,
        padding: DEFAULT_MARGIN,
        backgroundColor: bgColor ?? colors.GroupedBackgroundColor,
      }}
    >
      <Text
        role="heading"
        numberOfLines={1}
        style={{flex: 1, fontSize: fontSizes.md, fontWeight: 'bold', color: colors.SecondaryLabelColor}}
      >
        {title}
      </Text>
      {desc ? (
        <Text numberOfLines={1} style={{fontSize: fontSizes.sm, color: readableColor('primary', theme)}}>
          {desc}
        </Text>
      ) : null}
    </View>
  );
}
