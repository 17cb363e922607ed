import {useEffect} from 'react';
import {Keyboard} from 'react-native';
import {DEFAULT_MARGIN, DEFAULT_SPACE, TOUCH_TARGET} from '@/core/util/layout';
import {toText} from '@/core/util/recordValues';
import {useTranslation} from '@/i18n/useTranslation';
import type {FormViewItemProps} from '../FormField';
import {TLFormItemClearButton} from '../rows/TLFormItemClearButton';
import {TLFormItemRow} from '../rows/TLFormItemRow';
import {TLFormItemTextBox} from '../rows/TLFormItemTextBox';
import {MIN_FORM_ITEM_HEIGHT, useFitsBesideTitle} from '../rows/TLFormItemTitle';
import {useAutoFocus} from '../rows/useAutoFocus';
import {ScanValueButton} from '../scan/ScanValueButton';
import {TextInputQrCodeHandler} from '../scan/TextInputQrCodeHandler';
import type {FormFieldTextInput} from './FormFieldTextInput';
import {useLazyText} from './useLazyText';

export function FormViewItemTextInput(row: FormViewItemProps<FormFieldTextInput>) {
  const {title, required, keyboardType, autoFocus, ...options} = row.formField.props;
  const {editable = true, showValueWhenNotEditable = true, scanner, scannerTitle} = options;
  const {t} = useTranslation('components');
  const placeholder =
    options.placeholder ?? t(editable ? 'form_view.please_input' : 'form_view.not_editable');
  // A box with one line would join those of a text that has several, as remarks written elsewhere do.
  const isBesideTitle = useFitsBesideTitle(placeholder) && !toText(row.value).includes('\n');
  const box = useAutoFocus(autoFocus);
  const {text, boxProps, setText} = useLazyText({
    ...row,
    onChangeValue: (typed) => row.onChangeValue(row.formField.readTyped(typed)),
  });

  useEffect(() => {
    // Android's back key hides the keyboard and leaves the box focused: its text would stay behind.
    const hiding = Keyboard.addListener('keyboardDidHide', () => {
      if (box.current?.isFocused()) Keyboard.dismiss();
    });
    return () => hiding.remove();
  }, [box]);

  const clear = () => {
    setText('');
    if (required) box.current?.focus();
  };
  return (
    <TLFormItemRow
      title={title}
      required={required}
      error={row.error}
      titleOnTop={!isBesideTitle}
      accessory={
        editable && (
          <>
            {scanner && (
              <ScanValueButton
                queryKey={['FormViewItemTextInput', 'scanner', row.formField.fieldName]}
                getHandler={() => new TextInputQrCodeHandler(scannerTitle || t('form_view.scan_qr_code'))}
                onScanned={setText}
                style={!row.value && {marginRight: DEFAULT_MARGIN}}
              />
            )}
            {row.value ? <TLFormItemClearButton onPress={clear} /> : null}
          </>
        )
      }
    >
      <TLFormItemTextBox
        ref={box}
        {...boxProps}
        editable={editable}
        keyboardType={keyboardType}
        placeholder={placeholder}
        multiline={!isBesideTitle && !keyboardType}
        // The return key ends the text also where the box has several lines. Browsers know the older words for it only.
        submitBehavior="blurAndSubmit"
        blurOnSubmit
        onSubmitEditing={() => {}}
        value={editable || showValueWhenNotEditable ? toText(text) : ''}
        style={[{flex: 1, minWidth: 0}, isBesideTitle ? besideTitle : belowTitle]}
      />
    </TLFormItemRow>
  );
}

const besideTitle = {minHeight: MIN_FORM_ITEM_HEIGHT, paddingRight: DEFAULT_MARGIN};
const belowTitle = {minHeight: TOUCH_TARGET, marginTop: -DEFAULT_SPACE};
