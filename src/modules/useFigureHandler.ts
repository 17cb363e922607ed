import {useCallback} from 'react';
import {useAppNavigation} from '@/core/navigation/useAppNavigation';
import {getFigureDetailsOpener, type Figure, type FigureDetails} from './figureDetails';
import {useNotAvailable} from './useNotAvailable';

/** Opens what a pressed figure of the home screen is made of. The server is told that the request comes from there. */
export function useFigureHandler() {
  const navigation = useAppNavigation();
  const sayNotAvailable = useNotAvailable();
  return useCallback(
    (details: FigureDetails, figure: Figure) => {
      if (!navigation.isFocused()) return; // the second tap of two: the screen is open
      const openDetails = getFigureDetailsOpener(details);
      const initialParams = {...figure.initialParams, originType: 'HOME'};
      if (openDetails) openDetails(navigation, {...figure, initialParams});
      else sayNotAvailable(figure.title);
    },
    [navigation, sayNotAvailable],
  );
}
