import {CameraView, type BarcodeType} from 'expo-camera';
import {LinearGradient} from 'expo-linear-gradient';
import {useState, type ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {DEFAULT_SPACE} from '@/core/util/layout';
import {colorSchemeToColor} from '@/ui/theme/colorSchemeToColor';
import {LoopingView} from '@/ui/LoopingView';

const codeTypes: {barcodeTypes: BarcodeType[]} = {barcodeTypes: ['qr', 'code128']};

type CameraPageProps = {
  isTorchOn: boolean;
  /** The camera has begun to look. */
  onStart: () => void;
  /** Called again and again while a code is in sight. */
  onCodeScanned: (text: string) => void;
  onError: (message: string) => void;
  /** Lies over the picture. */
  children?: ReactNode;
};

/** What the camera sees. It looks for codes as long as this is shown, and a line runs over the picture. */
export function CameraPage({isTorchOn, onStart, onCodeScanned, onError, children}: CameraPageProps) {
  const [height, setHeight] = useState(0);
  return (
    <View
      style={{flex: 1, overflow: 'hidden'}}
      onLayout={({nativeEvent}) => setHeight(nativeEvent.layout.height)}
    >
      <CameraView
        style={StyleSheet.absoluteFill}
        facing="back"
        enableTorch={isTorchOn}
        barcodeScannerSettings={codeTypes}
        onCameraReady={onStart}
        // Android's `data` is made for display, and may be shortened.
        onBarcodeScanned={({data, raw}) => onCodeScanned(raw || data)}
        onMountError={({message}) => onError(message)}
      />
      {height > 0 && <ScanAnimation height={height} />}
      {children}
    </View>
  );
}

function ScanAnimation({height}: {height: number}) {
  const color = colorSchemeToColor('success', 500);
  const transparent = `${color}00`;
  const run = {from: {transform: [{translateY: -DEFAULT_SPACE}]}, to: {transform: [{translateY: height}]}};
  return (
    <LoopingView keyframes={run} duration={2000} style={{height: DEFAULT_SPACE, pointerEvents: 'none'}}>
      <LinearGradient
        colors={[transparent, color, color, transparent]}
        locations={[0, 1 / 3, 2 / 3, 1]}
        start={{x: 0, y: 0}}
        end={{x: 1, y: 0}}
        style={{flex: 1}}
      />
    </LoopingView>
  );
}
