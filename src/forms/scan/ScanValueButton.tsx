import type {QueryKey} from '@tanstack/react-query';
import type {StyleProp, ViewStyle} from 'react-native';
import {useAppNavigation} from '@/core/navigation/useAppNavigation';
import {useScreenCallbackData} from '@/core/query/useScreenCallbackData';
import {TLFormItemScanButton} from '../rows/TLFormItemScanButton';
import type {QrCodeHandler} from './QrCodeHandler';

type ScanValueButtonProps<Value> = {
  /** Its own key for each row. */
  queryKey: QueryKey;
  getHandler: () => QrCodeHandler;
  onScanned: (value: Value) => void;
  style?: StyleProp<ViewStyle>;
};

/** Lets the user fill a row from a code: with its text, or with what the handler finds by it. */
export function ScanValueButton<Value>({
  queryKey,
  getHandler,
  onScanned,
  style,
}: ScanValueButtonProps<Value>) {
  const navigation = useAppNavigation();
  useScreenCallbackData<Value>(queryKey, onScanned);
  /** On top of whatever is open: the row may itself stand in a scanner, where "navigate" would stay. */
  const open = () => {
    if (navigation.isFocused()) navigation.push('ScanQRCode', {handler: getHandler(), queryKey});
  };
  return <TLFormItemScanButton style={style} onPress={open} />;
}
