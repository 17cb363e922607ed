/*
 * Maps the name of each section to a function that renders it. The playground lists the keys as
 * its contents and looks up the name from the address in the same object, so a key is at once the
 * title of a row, a part of the bar's title and the end of the address. The imports load every
 * section's module together with this one; the functions put off only the rendering. A new section
 * needs an import and an entry.
 */
import type {ReactNode} from 'react';
import {BadgesSection} from './sections/BadgesSection';
import {BarsSection} from './sections/BarsSection';
import {ButtonsSection} from './sections/ButtonsSection';
import {CardsSection} from './sections/CardsSection';
import {ChartsSection} from './sections/ChartsSection';
import {ColoursSection} from './sections/ColoursSection';
import {CreatingSection} from './sections/CreatingSection';
import {CustomersSection} from './sections/CustomersSection';
import {DetailSection} from './sections/DetailSection';
import {DocumentsSection} from './sections/DocumentsSection';
import {FiltersSection} from './sections/FiltersSection';
import {GallerySection} from './sections/GallerySection';
import {HeadersSection} from './sections/HeadersSection';
import {IconsSection} from './sections/IconsSection';
import {InputsSection} from './sections/InputsSection';
import {ItemsSection} from './sections/ItemsSection';
import {LayoutSection} from './sections/LayoutSection';
import {ListsSection} from './sections/ListsSection';
import {MaterialsSection} from './sections/MaterialsSection';
import {ModuleIconsSection} from './sections/ModuleIconsSection';
import {OverlaySection} from './sections/OverlaySection';
import {PhotosSection} from './sections/PhotosSection';
import {PicturesSection} from './sections/PicturesSection';
import {RowsSection} from './sections/RowsSection';
import {ScannerSection} from './sections/ScannerSection';
import {SearchSection} from './sections/SearchSection';
import {SheetsSection} from './sections/SheetsSection';
import {StaffSection} from './sections/StaffSection';
import {SummariesSection} from './sections/SummariesSection';
import {ToastsSection} from './sections/ToastsSection';
import {ToolbarsSection} from './sections/ToolbarsSection';

/** What the playground shows, by name. They are functions so that only the shown one is evaluated. */
export const sections: Record<string, () => ReactNode> = {
  // A key can't hold a slash: the screen splits the hash at slashes and takes the second part, so
  // of `A/B` only `A` would be read back.
  Badges: () => <BadgesSection />,
  Bars: () => <BarsSection />,
  Buttons: () => <ButtonsSection />,
  Cards: () => <CardsSection />,
  Charts: () => <ChartsSection />,
  // The lookup minds capitals: `#Playground/colours` finds no entry and leads to the contents.
  Colours: () => <ColoursSection />,
  Creating: () => <CreatingSection />,
  Customers: () => <CustomersSection />,
  Detail: () => <DetailSection />,
  Documents: () => <DocumentsSection />,
  Filters: () => <FiltersSection />,
  Gallery: () => <GallerySection />,
  Headers: () => <HeadersSection />,
  Icons: () => <IconsSection />,
  Inputs: () => <InputsSection />,
  Items: () => <ItemsSection />,
  Layout: () => <LayoutSection />,
  Lists: () => <ListsSection />,
  Materials: () => <MaterialsSection />,
  // A key with a space wouldn't survive a reload, since `location.hash` gives it back as `%20` and
  // the screen doesn't decode it.
  ModuleIcons: () => <ModuleIconsSection />,
  Overlay: () => <OverlaySection />,
  Photos: () => <PhotosSection />,
  Pictures: () => <PicturesSection />,
  Rows: () => <RowsSection />,
  Scanner: () => <ScannerSection />,
  Search: () => <SearchSection />,
  Sheets: () => <SheetsSection />,
  Staff: () => <StaffSection />,
  Summaries: () => <SummariesSection />,
  Toasts: () => <ToastsSection />,
  // String keys like these keep the order they are written in, so an entry added after this one
  // comes last in the contents, just above the language row.
  Toolbars: () => <ToolbarsSection />,
};
