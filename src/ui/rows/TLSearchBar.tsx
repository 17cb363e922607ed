import {View} from 'react-native';
import {DEFAULT_MARGIN, DEFAULT_SPACE} from '@/core/util/layout';
import {TLTextInput, type TLTextInputProps} from '../inputs/TLTextInput';
import {TLSeparatorLine} from '../lines/TLSeparatorLine';
import {useAppTheme} from '../theme/useAppTheme';

type TLSearchBarProps = Omit<TLTextInputProps, 'style'> & {bgColor?: string; hasDivider?: boolean};

/** A text box for searching, across the top of a list. */
export function TLSearchBar({bgColor, hasDivider, ...input}: TLSearchBarProps) {
  const {colors} = useAppTheme();
  return (
    <View
      style={{
        paddingHorizontal: DEFAULT_MARGIN,
        paddingVertical: DEFAULT_SPACE,
        backgroundColor: bgColor || colors.SecondaryGroupedBackgroundColor,
      }}
    >
      <TLTextInput icon="search" returnKeyType="search" {...input} />
      {hasDivider && <TLSeparatorLine left={0} right={0} />}
    </View>
  );
}
