import type {QueryKey} from '@tanstack/react-query';
import type {StyleProp, ViewStyle} from 'react-native';
import {useOpenScreen} from '@/core/navigation/useOpenScreen';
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
  const open = useOpenScreen();
  useScreenCallbackData<Value>(queryKey, onScanned);
  return (
    <TLFormItemScanButton
      style={style}
      onPress={() => open('ScanQRCode', {handler: getHandler(), queryKey})}
    />
  );
}
