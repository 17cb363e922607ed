import type {YesNo} from '@/documents/Bill';
import type {BusinessOrder} from '@/orders/yeWu/BusinessOrder';

/** A sales order as production sees it (要制作的业务单): what one work centre, `wcId`, has to make of it. */
export type YaoZhiZuoDeYeWuDanModel = BusinessOrder & {
  /** Per cent. */
  progress?: number;
  /** Urgent at this work centre. */
  urgentFlag?: YesNo;
  /** Somebody there has begun. */
  maked?: YesNo;
  /** All is done there. */
  wcComp?: YesNo;
  /** Whether the server hands the work out by itself. */
  flowAuto?: YesNo;
  completeName?: string;
  mark?: string;
};
