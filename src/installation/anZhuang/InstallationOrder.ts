import type {AccessoryModel} from '@/core/files/AccessoryModel';
import type {Bill, Progress, YesNo} from '@/documents/Bill';
import type {SetupTool} from './SetupToolPicker';

/** An installation order (安装单) as the server sends it: people who put up what a sales order has made. */
export type InstallationOrder = Bill &
  Partial<Record<SetupTool, YesNo>> & {
    /** The same number as `billCode`, which some answers leave out. */
    setupBillCode?: string;
    /** The sales order that is installed. */
    businessBillId?: number;
    businessBillCode?: string;
    customerName?: string;
    linkman?: string;
    phone?: string;
    address?: string;
    /** When it was dispatched: "YYYY-MM-DD HH:mm", as all times here. */
    billDate?: string;
    planStar?: string;
    planDate?: string;
    setupRequire?: string;
    /** The installers with their shares, as `getSetupPersons` reads them. */
    setupIdStr?: string;
    setupNameStr?: string;
    departmentId?: number;
    departmentName?: string;
    /** What the installation costs, and what of it is still open. */
    cost?: number;
    remaCost?: number;
    comp?: Progress;
    compName?: string;
    compTime?: string;
    modifiedName?: string;
    modifiedTime?: string;
    /** A photo of how it should look. */
    examImg?: string;
    examImgSmall?: string;
    /** Servers also send null for no items or files, here and below. */
    items?: InstallationItem[] | null;
    accessories?: AccessoryModel[] | null;
  };

/** What is installed of one item of the sales order. */
export type InstallationItem = {
  id: number;
  businessBillItemId?: number;
  projectName?: string;
  content?: string;
  productName?: string;
  specification?: string;
  makeRequire?: string;
  orderQuantity?: number;
  currentSetupQuantity?: number;
  unitPrice?: number;
  remark?: string;
  imageBig?: string;
  imageSmall?: string;
  comp?: YesNo;
  completionImages?: AccessoryModel[] | null;
};
