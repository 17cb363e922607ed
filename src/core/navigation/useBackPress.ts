import {useNavigation} from '@react-navigation/native';
import {useEffect} from 'react';
import {BackHandler, Platform} from 'react-native';
import {useLatest} from '../util/useLatest';

/** Takes Android's back press, while its screen is in front and there is something that it should end first. */
export function useBackPress(isActive: boolean, onBack: () => void) {
  const navigation = useNavigation();
  const latest = useLatest({isActive, onBack});
  useEffect(() => {
    if (Platform.OS !== 'android') return;
    // It listens from the start: of several listeners the latest comes first, and that should be what opened last.
    const listener = BackHandler.addEventListener('hardwareBackPress', () => {
      if (!latest.current.isActive || !navigation.isFocused()) return false;
      latest.current.onBack();
      return true;
    });
    return () => listener.remove();
  }, [latest, navigation]);
}
