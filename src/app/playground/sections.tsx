import type {ReactNode} from 'react';
import {ButtonsSection} from './sections/ButtonsSection';

/** What the playground shows, by name. They are functions so that only the shown one is evaluated. */
export const sections: Record<string, () => ReactNode> = {
  Buttons: () => <ButtonsSection />,
};
