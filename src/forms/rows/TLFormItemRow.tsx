import {useId, type ReactNode} from 'react';
import {View} from 'react-native';
import {DEFAULT_MARGIN, DEFAULT_SPACE} from '@/core/util/layout';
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
  /** The title and the accessory get a line of their own; without them there is none. */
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
  const titleCell = <TLFormItemTitle title={title} isRequired={required} isWide={titleOnTop} />;
  return (
    <FormItemContext value={{title, required, error, errorId}}>
      <View style={{backgroundColor: colors.SecondaryGroupedBackgroundColor}}>
        {titleOnTop ? (
          <>
            {(title || accessory) && (
              <View style={line}>
                {titleCell}
                {accessory}
              </View>
            )}
            <View
              style={{
                flexDirection: 'row',
                padding: DEFAULT_MARGIN,
                paddingTop: title || accessory ? 0 : DEFAULT_MARGIN,
              }}
            >
              {children}
            </View>
          </>
        ) : (
          <View style={line}>
            {titleCell}
            {children}
            {accessory}
          </View>
        )}
        <TLFormItemErrorView error={error} />
        <TLSeparatorLine />
      </View>
    </FormItemContext>
  );
}

const line = {flexDirection: 'row', alignItems: 'center', columnGap: DEFAULT_SPACE} as const;
