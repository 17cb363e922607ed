import {useContext} from 'react';
import {Pressable, Text} from 'react-native';
import {useAppTheme} from '@/ui/theme/useAppTheme';
import {FormItemContext, useFormItemBoxStyle, useFormItemValueStyle} from './formItem';

type TLFormItemDayBoxProps = {
  day?: string;
  placeholder: string;
  editable: boolean;
  onPress: () => void;
};

/** One end of a range of days. */
export function TLFormItemDayBox({day, placeholder, editable, onPress}: TLFormItemDayBoxProps) {
  const {colors, fontSizes} = useAppTheme();
  const {title} = useContext(FormItemContext);
  const valueStyle = useFormItemValueStyle();
  const boxStyle = useFormItemBoxStyle();
  return (
    <Pressable
      role="button"
      accessibilityLabel={`${title} ${placeholder} ${day ?? ''}`.trim()}
      disabled={!editable}
      onPress={onPress}
      style={({pressed}) => ({
        ...boxStyle,
        alignItems: 'center',
        justifyContent: 'center',
        opacity: pressed || !editable ? 0.5 : 1,
      })}
    >
      <Text
        numberOfLines={1}
        style={[valueStyle, {fontSize: fontSizes.sm}, !day && {color: colors.PlaceholderTextColor}]}
      >
        {day || placeholder}
      </Text>
    </Pressable>
  );
}
