import {useNavigation} from '@react-navigation/native';
import {useContext, useEffect} from 'react';
import {BackHandler, Platform} from 'react-native';
import {useLatest} from '../util/useLatest';
import {PageInFront} from './PageInFront';

/** Takes Android's back press, while its page of the screen in front shows and there is something to end first. */
export function useBackPress(isActive: boolean, onBack: () => void) {
  const navigation = useNavigation();
  const isPageInFront = useContext(PageInFront) ?? true;
  const latest = useLatest({isActive: isActive && isPageInFront, onBack});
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
