import {useNavigation} from '@react-navigation/native';
import {useEffect} from 'react';
import {ToastService, type ToastRequest} from './ToastService';

const toastController = {
  show({
    message,
    type = 'success',
    duration = 1500,
    placement = 'top',
  }: Pick<ToastRequest, 'message'> & Partial<ToastRequest>) {
    ToastService.show({message, type, duration, placement});
  },
  showSuccess(message: string, duration = 2000) {
    toastController.show({message, duration});
  },
  showError(error?: unknown) {
    ToastService.showError(error);
  },
};

export type ToastController = typeof toastController;

/** Short notices that need no answer. None outlives the screen: they all go when another one opens over it. */
export function useToast(): ToastController {
  const navigation = useNavigation();
  useEffect(() => {
    // By the event: `useIsFocused` would draw the component again each time.
    const stopListening = navigation.addListener('blur', () => ToastService.hideAll());
    return () => {
      stopListening();
      if (!navigation.isFocused()) ToastService.hideAll(); // the screen has gone, not only a part of it
    };
  }, [navigation]);
  return toastController;
}
