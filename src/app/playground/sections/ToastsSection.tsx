import {View} from 'react-native';
import {DEFAULT_MARGIN} from '@/core/util/layout';
import {TLButtonSubtle} from '@/ui/buttons/TLButtonSubtle';
import {useToast, type ToastController} from '@/ui/toasts/useToast';

const toasts: Record<string, (toast: ToastController) => void> = {
  Success: (toast) => toast.showSuccess('Copied'),
  Error: (toast) => toast.showError(new Error('The server took too long to answer. Please try again.')),
  Warning: (toast) => toast.show({message: '库存不足', type: 'warning'}),
  Normal: (toast) => toast.show({message: 'A new version is ready.', type: 'normal'}),
  'At the bottom': (toast) => toast.show({message: 'Address recognised', placement: 'bottom'}),
};

export function ToastsSection() {
  const toast = useToast();
  return (
    <View style={{flexDirection: 'row', flexWrap: 'wrap', gap: DEFAULT_MARGIN}}>
      {Object.entries(toasts).map(([name, show]) => (
        <TLButtonSubtle key={name} title={name} onPress={() => show(toast)} />
      ))}
    </View>
  );
}
