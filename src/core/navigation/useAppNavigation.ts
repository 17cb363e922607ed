import {useNavigation} from '@react-navigation/native';
import type {AppNavigation} from './routes';

/** The stack that holds every screen, also for what stands in a tab: the tabs' own navigation can't `push`. */
export function useAppNavigation() {
  return outermost(useNavigation<AppNavigation>());
}

function outermost(navigation: AppNavigation): AppNavigation {
  const parent = navigation.getParent<AppNavigation>();
  return parent ? outermost(parent) : navigation;
}
