import {Text, type TextProps} from 'react-native';
import {useAppTheme} from '@/ui/theme/useAppTheme';

/** A value as records hold it. Zero is a value; nothing and an empty text are not. */
export type CardText = string | number | null | undefined;

type CardValueProps = Pick<TextProps, 'style'> & {
  value: CardText;
  /** Stands in the value's place, so that a row never vanishes. */
  emptyText: string;
};

export const isEmpty = (value: CardText) => value === undefined || value === null || value === '';

/** The title that stands before a value on one line. Some English ones lack the blank behind their colon. */
export const beforeValue = (title = '') => title.replace(/:$/, ': ');

/** Stands inside a `Text`. */
export function CardValue({value, emptyText, style}: CardValueProps) {
  const {colors} = useAppTheme();
  if (isEmpty(value)) return <Text style={[style, {color: colors.SecondaryLabelColor}]}>{emptyText}</Text>;
  return <Text style={style}>{value}</Text>;
}
