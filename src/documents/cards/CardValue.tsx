import {Text, type TextProps} from 'react-native';
import {useAppTheme} from '@/ui/theme/useAppTheme';

/** A value as records hold it. Zero is a value; nothing and an empty text are not. */
export type CardText = string | number | null | undefined;

type CardValueProps = TextProps & {
  value: CardText;
  /** Stands in the value's place, so that a row never vanishes. */
  emptyText: string;
};

export const isEmpty = (value: CardText) => value === undefined || value === null || value === '';

/** The title that stands before a value on one line. Some English ones lack the blank behind their colon. */
export const beforeValue = (title = '') => title.replace(/:$/, ': ');

export function CardValue({value, emptyText, style, ...text}: CardValueProps) {
  const {colors} = useAppTheme();
  return isEmpty(value) ? (
    <Text {...text} style={[style, {color: colors.PlaceholderTextColor}]}>
      {emptyText}
    </Text>
  ) : (
    <Text {...text} style={style}>
      {value}
    </Text>
  );
}
