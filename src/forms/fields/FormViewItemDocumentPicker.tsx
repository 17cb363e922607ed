import {useOpenScreen} from '@/core/navigation/useOpenScreen';
import {useTranslation} from '@/i18n/useTranslation';
import type {DocumentRecord} from '@/documents/DocumentRecord';
import type {FormViewItemProps} from '../FormField';
import {TLFormItemValueRow} from '../rows/TLFormItemValueRow';
import {useChosenValue} from '../rows/useChosenValue';
import {ScanValueButton} from '../scan/ScanValueButton';
import type {FormFieldDocumentPicker} from './FormFieldDocumentPicker';

export function FormViewItemDocumentPicker({
  formField: {props, fieldName},
  value,
  error,
  ...row
}: FormViewItemProps<FormFieldDocumentPicker>) {
  const {documentList, title, required, placeholder, editable} = props;
  const {documentLabelFieldName, qrCodeHandler} = props;
  const {t} = useTranslation('business');
  const open = useOpenScreen();
  const queryKey = ['FormViewItemDocumentPicker', 'Picker', fieldName];
  const choose = useChosenValue(queryKey, row);
  const label = (value as Record<string, unknown> | undefined)?.[documentLabelFieldName];
  return (
    <TLFormItemValueRow
      title={title}
      required={required}
      error={error}
      text={typeof label === 'string' ? label : value?.documentKey}
      hasValue={value !== undefined}
      placeholder={placeholder ?? t('form_view_item_document_picker.placeholder')}
      editable={editable}
      buttons={
        qrCodeHandler && (
          <ScanValueButton<DocumentRecord>
            queryKey={['FormViewItemDocumentPicker', 'Scan', fieldName]}
            getHandler={() => qrCodeHandler}
            // As if it came from the list, where it is marked as chosen.
            onScanned={(found) => choose({...found, documentKey: documentList.createDocumentKey(found)})}
          />
        )
      }
      onPress={() =>
        open('DocumentPicker', {
          documentList,
          queryKey,
          initialSelectedDocuments: value && [value],
        })
      }
      onClear={() => choose(undefined)}
    />
  );
}
