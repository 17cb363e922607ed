import type {QueryKey} from '@tanstack/react-query';
import {useCallback, useState, type ComponentType} from 'react';
import {View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import type {ScreenProps} from '@/core/navigation/routes';
import {useBackPress} from '@/core/navigation/useBackPress';
import {TLZIndex} from '@/core/util/layout';
import {TLNavigationBar} from '@/ui/bars/TLNavigationBar';
import type {FormRoutes} from '../routes';
import type {QrCodeHandler, QrCodeHandlerContext} from './QrCodeHandler';
import {ScanQRCodeView} from './ScanQRCodeView';

export type ScanQRCodeScreenParams = {
  handler: QrCodeHandler;
  /** Where the opener waits for what the handler makes of the code. */
  queryKey?: QueryKey;
};

/** The scanner: it reads a code, leaves it to the handler's view, and goes on or closes when that is done. */
export function ScanQRCodeScreen({navigation, route}: ScreenProps<FormRoutes, 'ScanQRCode'>) {
  const {handler, queryKey} = route.params;
  const {left, right} = useSafeAreaInsets();
  const [HandlerView] = useState(() => handler.getView() as ComponentType<QrCodeHandlerContext>);
  const [title, setTitle] = useState(handler.name);
  const [code, setCode] = useState<string>();

  const goOn = useCallback(() => {
    setCode(undefined);
    setTitle(handler.name);
  }, [handler]);
  const close = useCallback(() => {
    if (navigation.isFocused()) navigation.goBack();
  }, [navigation]);

  // Back from a code is the camera. An iPhone has no back key: there the arrow is the only way from many a view.
  const isHeld = code !== undefined;
  useBackPress(isHeld, goOn);

  return (
    <View style={{flex: 1, backgroundColor: 'black', zIndex: TLZIndex.High}}>
      <TLNavigationBar title={title} onPressBackButton={isHeld ? goOn : undefined} />
      <View style={{flex: 1, paddingLeft: left, paddingRight: right}}>
        <ScanQRCodeView pause={isHeld} onCodeScanned={setCode} />
        {isHeld && (
          <HandlerView
            qrCodeContent={code}
            queryKey={queryKey}
            params={handler.viewParams}
            onRequestContineScan={goOn}
            onChangeTitle={setTitle}
            onRequestClose={close}
          />
        )}
      </View>
    </View>
  );
}
