import type {AccessoryModel} from '@/core/files/AccessoryModel';
import type {Photo} from '@/core/files/Photo';
import type {Badge} from '@/documents/display/badges';
import type {ColorScheme} from '@/ui/theme/themeColors';

/** What a press on a text does. */
export type DetailCapability = 'copy' | 'call' | 'mailto' | 'browse' | 'openInMapApp' | 'asAttachFile';

/** A picture that can be opened in full size. */
export type ImageModel = Photo & {
  uri: string;
  /** Where it lies on the server, as the record gave it. */
  path?: string;
  previewPath?: string;
  desc?: string;
};

export type BaseInfoText = {
  /** What a press acts on; the label, where there is one, is what shows. */
  value?: string;
  label?: string;
  capability?: DetailCapability;
  colorScheme?: ColorScheme;
  fontSize?: number;
  fontWeight?: 'normal' | 'bold' | '500' | '600';
};

export type BaseInfoTitleDesc = {
  title?: string;
  desc?: string;
  capability?: DetailCapability;
  titleColorScheme?: ColorScheme;
  descColorScheme?: ColorScheme;
};

/** The card at the top of a document. */
export type BaseInfoItem = {
  type: 'BaseInfo';
  code?: string;
  title?: string;
  texts?: BaseInfoText[];
  badges?: Badge[];
  titleDescs?: BaseInfoTitleDesc[];
};

export type TitleDescItem = {
  type: 'TitleDesc';
  /** With its separator. */
  title: string;
  desc?: string;
  descColorScheme?: ColorScheme;
  capability?: DetailCapability;
  numberOfLines?: number;
};

export type DateIcon = 'start' | 'end' | 'plus' | 'minus' | 'edit' | 'check' | 'clock';

export type DateItem = {type: 'Date'; icon?: DateIcon; value?: string};

export type AmountItem = {
  title: string;
  amount?: number;
  valueColorScheme?: ColorScheme;
  titleColorScheme?: ColorScheme;
};

/** A small line inside a project row. */
export type GenericDetailExpandItem =
  | {type: 'titleDesc'; title: string; desc?: string; descColor?: string}
  | {type: 'photos'; title: string; images?: ImageModel[]};

/** One line of a document: an order's project, a material, a bill that is paid. */
export type ProjectDetailItem = {
  type: 'ProjectDetail';
  paddingTop?: number;
  paddingBottom?: number;
  /** Spelled as all kinds of documents hand it over. */
  hasBottomSepatatorLine?: boolean;
  /** Without both there is no column for a picture. */
  imageUrl?: string;
  originImageUrl?: string;
  title?: string;
  subTitle?: string;
  /** A short amount or quantity at the right of the title. */
  desc?: string;
  items?: GenericDetailExpandItem[];
  /** Shown only while the row is unfolded. */
  expandItems?: GenericDetailExpandItem[];
};

/** The parts of an installation order that its row of installers shows and saves. */
export type SetupPersonOrder = {
  id?: number;
  documentKey?: string;
  setupIdStr?: string;
  setupNameStr?: string;
  managerId?: number;
  managerName?: string;
  planStar?: unknown;
  planDate?: unknown;
  cost?: unknown;
  remark?: unknown;
};

/** One row of a document's detail. */
export type GenericDetailItem =
  | BaseInfoItem
  | TitleDescItem
  | DateItem
  | ProjectDetailItem
  | {type: 'Amount'; items?: AmountItem[]}
  | {type: 'Tags'; tags?: string[]}
  | {type: 'Accessories'; data: AccessoryModel[]; avoidDownload?: boolean}
  | {type: 'Photos'; data?: {url: string}[]}
  | {type: 'setupPerson'; data: SetupPersonOrder}
  | {type: 'images'; images: ImageModel[]; title?: string};

/** The row of one type, for its renderer. */
export type DetailItemOf<Type extends GenericDetailItem['type']> = Extract<GenericDetailItem, {type: Type}>;

export type SectionTitle = {title: string; desc?: string; descColor?: string};

export type SectionHeader = {type: 'default'} | ({type: 'titleDesc'} & SectionTitle);

export type GenericDetailSection = {
  data: GenericDetailItem[];
  header?: SectionHeader;
  footer?: {type: 'default'};
};

/** How any document is shown: cards of rows. `src` is the record they were made of. */
export type GenericDetail = {src?: object; sections: GenericDetailSection[]};
