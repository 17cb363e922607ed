import type {ReactNode} from 'react';
import {BadgesSection} from './sections/BadgesSection';
import {BarsSection} from './sections/BarsSection';
import {ButtonsSection} from './sections/ButtonsSection';
import {CardsSection} from './sections/CardsSection';
import {ColoursSection} from './sections/ColoursSection';
import {DocumentsSection} from './sections/DocumentsSection';
import {FiltersSection} from './sections/FiltersSection';
import {HeadersSection} from './sections/HeadersSection';
import {IconsSection} from './sections/IconsSection';
import {InputsSection} from './sections/InputsSection';
import {ItemsSection} from './sections/ItemsSection';
import {LayoutSection} from './sections/LayoutSection';
import {ListsSection} from './sections/ListsSection';
import {OverlaySection} from './sections/OverlaySection';
import {PhotosSection} from './sections/PhotosSection';
import {PicturesSection} from './sections/PicturesSection';
import {RowsSection} from './sections/RowsSection';
import {SheetsSection} from './sections/SheetsSection';
import {StaffSection} from './sections/StaffSection';
import {ToastsSection} from './sections/ToastsSection';
import {ToolbarsSection} from './sections/ToolbarsSection';

/** What the playground shows, by name. They are functions so that only the shown one is evaluated. */
export const sections: Record<string, () => ReactNode> = {
  Badges: () => <BadgesSection />,
  Bars: () => <BarsSection />,
  Buttons: () => <ButtonsSection />,
  Cards: () => <CardsSection />,
  Colours: () => <ColoursSection />,
  Documents: () => <DocumentsSection />,
  Filters: () => <FiltersSection />,
  Headers: () => <HeadersSection />,
  Icons: () => <IconsSection />,
  Inputs: () => <InputsSection />,
  Items: () => <ItemsSection />,
  Layout: () => <LayoutSection />,
  Lists: () => <ListsSection />,
  Overlay: () => <OverlaySection />,
  Photos: () => <PhotosSection />,
  Pictures: () => <PicturesSection />,
  Rows: () => <RowsSection />,
  Sheets: () => <SheetsSection />,
  Staff: () => <StaffSection />,
  Toasts: () => <ToastsSection />,
  Toolbars: () => <ToolbarsSection />,
};
