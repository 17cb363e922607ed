import type {ReactNode} from 'react';
import {BadgesSection} from './sections/BadgesSection';
import {BarsSection} from './sections/BarsSection';
import {ButtonsSection} from './sections/ButtonsSection';
import {ColoursSection} from './sections/ColoursSection';
import {HeadersSection} from './sections/HeadersSection';
import {IconsSection} from './sections/IconsSection';
import {InputsSection} from './sections/InputsSection';
import {ListsSection} from './sections/ListsSection';
import {OverlaySection} from './sections/OverlaySection';
import {PhotosSection} from './sections/PhotosSection';
import {RowsSection} from './sections/RowsSection';
import {SheetsSection} from './sections/SheetsSection';
import {ToastsSection} from './sections/ToastsSection';

/** What the playground shows, by name. They are functions so that only the shown one is evaluated. */
export const sections: Record<string, () => ReactNode> = {
  Badges: () => <BadgesSection />,
  Bars: () => <BarsSection />,
  Buttons: () => <ButtonsSection />,
  Colours: () => <ColoursSection />,
  Headers: () => <HeadersSection />,
  Icons: () => <IconsSection />,
  Inputs: () => <InputsSection />,
  Lists: () => <ListsSection />,
  Overlay: () => <OverlaySection />,
  Photos: () => <PhotosSection />,
  Rows: () => <RowsSection />,
  Sheets: () => <SheetsSection />,
  Toasts: () => <ToastsSection />,
};
