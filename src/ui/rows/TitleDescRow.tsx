import type {ReactNode} from 'react';
import {Pressable, Text, View, type PressableProps} from 'react-native';
import {DEFAULT_MARGIN, DEFAULT_SPACE} from '@/core/util/layout';
import {TLSeparatorLine} from '../lines/TLSeparatorLine';
import {useAppTheme} from '../theme/useAppTheme';
import {DEFAULT_OPTION_ITEM_HEIGHT} from './TLOptionItem';

type TitleDescRowProps = Pick<PressableProps, 'role' | 'aria-checked' | 'onPress'> & {
  title: string;
  desc: string;
  isBold?: boolean;
  /** What stands at the right. */
  children?: ReactNode;
};

/** A row of settings that needs a word of explanation below its title. */
export function TitleDescRow({title, desc, isBold = false, children, ...pressable}: TitleDescRowProps) {
  const {colors, fontSizes} = useAppTheme();
  const style = {
    flexDirection: 'row',
    alignItems: 'center',
    gap: DEFAULT_MARGIN,
    minHeight: DEFAULT_OPTION_ITEM_HEIGHT,
    padding: DEFAULT_MARGIN,
    backgroundColor: colors.SecondaryGroupedBackgroundColor,
  } as const;
  const content = (
    <>
      <View style={{flex: 1, gap: DEFAULT_SPACE}}>
        <Text
          style={{fontSize: fontSizes.md, fontWeight: isBold ? 'bold' : undefined, color: colors.LabelColor}}
        >
          {title}
        </Text>
        <Text style={{fontSize: fontSizes.sm, color: colors.SecondaryLabelColor}}>{desc}</Text>
      </View>
      {children}
      <TLSeparatorLine />
    </>
  );
  if (!pressable.onPress) return <View style={style}>{content}</View>;
  return (
    <Pressable {...pressable} style={({pressed}) => [style, pressed && {opacity: 0.5}]}>
      {content}
    </Pressable>
  );
}
