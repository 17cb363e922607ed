import type {ReactNode} from 'react';
import {Pressable} from 'react-native';
import {FittingText} from '@/ui/FittingText';
import {getLinesOf, getReadableScale} from '@/ui/textWidths';
import {useAppTheme} from '@/ui/theme/useAppTheme';
import {MIN_FORM_ITEM_HEIGHT} from './TLFormItemTitle';
import {useFormItemValueStyle} from './formItem';
import {TLFormItemClearButton} from './TLFormItemClearButton';
import {TLFormItemRightIcon} from './TLFormItemRightIcon';
import {TLFormItemRow} from './TLFormItemRow';

type TLFormItemValueRowProps = {
  title?: string;
  required?: boolean;
  error?: string;
  /** What is chosen, in words. */
  text?: string;
  placeholder: string;
  /** What an empty row says instead that can't be filled. */
  lockedPlaceholder?: string;
  /** Whether there is something to clear; without it, whether there is a text. */
  hasValue?: boolean;
  /** Off, a required row can still be filled once: without it nobody could save the form. */
  editable?: boolean;
  /** Further ways to fill the row: by hand, by scanning. */
  buttons?: ReactNode;
  onPress: () => void;
  onClear: () => void;
};

/** A row whose value is chosen elsewhere: a press opens the choice, a cross takes the value away. */
export function TLFormItemValueRow({
  title = '',
  required,
  error,
  text,
  placeholder,
  lockedPlaceholder = placeholder,
  hasValue = Boolean(text),
  editable = true,
  buttons,
  onPress,
  onClear,
}: TLFormItemValueRowProps) {
  const {colors} = useAppTheme();
  const canEdit = editable || (required && !hasValue);
  const valueStyle = useFormItemValueStyle(canEdit);
  const shownText = text || (canEdit ? placeholder : lockedPlaceholder);
  return (
    <TLFormItemRow
      title={title}
      required={required}
      error={error}
      accessory={
        canEdit && (
          <>
            {buttons}
            {hasValue ? (
              <TLFormItemClearButton onPress={onClear} />
            ) : (
              // The chevron opens the choice too; a screen reader has the button beside it for that.
              <Pressable aria-hidden tabIndex={-1} onPress={onPress} style={chevron}>
                <TLFormItemRightIcon />
              </Pressable>
            )}
          </>
        )
      }
    >
      <Pressable
        role="button"
        accessibilityLabel={`${title} ${shownText}`.trim()}
        disabled={!canEdit}
        onPress={onPress}
        style={({pressed}) => ({
          flex: 1,
          justifyContent: 'center',
          minHeight: MIN_FORM_ITEM_HEIGHT,
          opacity: pressed ? 0.5 : 1,
        })}
      >
        <FittingText
          numberOfLines={getLinesOf(1)}
          minimumFontScale={getReadableScale(valueStyle.fontSize)}
          style={[valueStyle, !text && canEdit && {color: colors.PlaceholderTextColor}]}
        >
          {shownText}
        </FittingText>
      </Pressable>
    </TLFormItemRow>
  );
}

const chevron = {alignSelf: 'stretch', justifyContent: 'center'} as const;
