import {useCallback} from 'react';
import {useAppNavigation} from '@/core/navigation/useAppNavigation';
import {getFigureDetailsOpener, type Figure, type FigureDetails} from './figureDetails';
import {useNotAvailable} from './useNotAvailable';

/** Opens what a pressed figure of the home screen is made of. */
export function useFigureHandler() {
  const navigation = useAppNavigation();
  const sayNotAvailable = useNotAvailable();
  return useCallback(
    (details: FigureDetails, figure: Figure) => {
      if (!navigation.isFocused()) return; // the second tap of two: the screen is open
      const openDetails = getFigureDetailsOpener(details);
      if (openDetails) openDetails(navigation, figure);
      else sayNotAvailable(figure.title);
    },
    [navigation, sayNotAvailable],
  );
}
