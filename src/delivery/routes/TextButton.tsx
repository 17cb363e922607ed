import type {ReactNode} from 'react';
import {Text} from 'react-native';
import {DEFAULT_MARGIN} from '@/core/util/layout';
import {LowPressable} from '@/ui/buttons/LowPressable';
import {useAppTheme} from '@/ui/theme/useAppTheme';

type TextButtonProps = {
  title: string;
  color: string;
  /** Behind the title. */
  icon?: ReactNode;
  fontSize?: number;
  disabled?: boolean;
  onPress: () => void;
};

/** A button in the line of a heading: a coloured text, as easy to hit as any other. */
export function TextButton({title, color, icon, fontSize, disabled, onPress}: TextButtonProps) {
  const {fontSizes} = useAppTheme();
  return (
    <LowPressable
      beside={DEFAULT_MARGIN}
      role="button"
      accessibilityLabel={title}
      disabled={disabled}
      onPress={onPress}
      style={({pressed}) => ({opacity: pressed ? 0.5 : 1})}
    >
      <Text style={{fontSize: fontSize ?? fontSizes.md, color}}>
        {title}
        {icon && <> {icon}</>}
      </Text>
    </LowPressable>
  );
}
