import {useId, type ReactNode} from 'react';
import {View} from 'react-native';
import {DEFAULT_SPACE} from '@/core/util/layout';
import {TLSeparatorLine} from '@/ui/lines/TLSeparatorLine';
import {useAppTheme} from '@/ui/theme/useAppTheme';
import {FormItemContext} from './formItem';
import {TLFormItemErrorView} from './TLFormItemErrorView';
import {TLFormItemTitle} from './TLFormItemTitle';

type TLFormItemRowProps = {
  title?: string;
  required?: boolean;
  error?: string;
  /** What stands at the right: a clear button, a chevron. */
  accessory?: ReactNode;
  /** The title gets a line of its own, and none without a text. */
  titleOnTop?: boolean;
  /** The input or the value. */
  children: ReactNode;
};

/** The shell of every row: the title, what the field shows beside it, the error below. */
export function TLFormItemRow({
  title = '',
  required,
  error,
  accessory,
  titleOnTop,
  children,
}: TLFormItemRowProps) {
  const {colors} = useAppTheme();
  const errorId = useId();
  return (
    <FormItemContext value={{title, required, error, errorId}}>
      <View style={{backgroundColor: colors.SecondaryGroupedBackgroundColor}}>
        <View
          style={
            titleOnTop ? undefined : {flexDirection: 'row', alignItems: 'center', columnGap: DEFAULT_SPACE}
          }
        >
          {(title || !titleOnTop) && (
            <TLFormItemTitle title={title} isRequired={required} isWide={titleOnTop} />
          )}
          {children}
          {accessory}
        </View>
        <TLFormItemErrorView error={error} />
        <TLSeparatorLine />
      </View>
    </FormItemContext>
  );
}
