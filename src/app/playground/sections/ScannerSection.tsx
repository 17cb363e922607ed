/*
 * Tries the code scanner in two ways: as part of a text field in a form, and as a screen that
 * scans repeatedly. For the second, a handler object goes to the scan screen with the navigation
 * and names the component that displays a scanned code. That component decides with its buttons
 * whether to go on or to close.
 */
import {useEffect} from 'react';
import {Text, View} from 'react-native';
import {useAppNavigation} from '@/core/navigation/useAppNavigation';
import {DEFAULT_MARGIN} from '@/core/util/layout';
import {FormFieldTextInput} from '@/forms/fields/FormFieldTextInput';
import {Form} from '@/forms/Form';
import {QrCodeHandler, type QrCodeHandlerContext} from '@/forms/scan/QrCodeHandler';
import {TLButtonSolid} from '@/ui/buttons/TLButtonSolid';
import {TLButtonSubtle} from '@/ui/buttons/TLButtonSubtle';
import {FormTrial} from '../FormTrial';

class ParcelForm extends Form {
  override submitButtonPosition = 'endOfContent' as const;

  override getFields() {
    return [
      new FormFieldTextInput({
        fieldName: 'trackingNumber',
        title: 'Tracking Number',
        scanner: true,
        scannerTitle: 'Scan the Parcel',
      }),
    ];
  }
}

/**
 * Returns the component itself, not an element, so the caller supplies the scanner's context as
 * props.
 */
class ShowCodeHandler extends QrCodeHandler {
  readonly name = 'Scan One After the Other';

  override getView() {
    return ShowCodeView;
  }
}

function ShowCodeView({qrCodeContent, onChangeTitle, ...scanner}: QrCodeHandlerContext) {
  // Set in an effect because React doesn't allow a component to update another one while
  // rendering. It runs again only if the callback changes.
  useEffect(() => onChangeTitle('Code'), [onChangeTitle]);
  return (
    <View style={{gap: DEFAULT_MARGIN, padding: DEFAULT_MARGIN}}>
      <Text style={{color: 'white'}}>{qrCodeContent}</Text>
      <TLButtonSolid title="Next" onPress={scanner.onRequestContineScan} />
      <TLButtonSubtle title="Close" onPress={scanner.onRequestClose} />
    </View>
  );
}

export function ScannerSection() {
  const navigation = useAppNavigation();
  return (
    <View style={{gap: DEFAULT_MARGIN}}>
      <FormTrial createForm={() => new ParcelForm()} />
      <TLButtonSubtle
        title="Scan one after the other"
        onPress={() => navigation.navigate('ScanQRCode', {handler: new ShowCodeHandler()})}
      />
    </View>
  );
}
