import {getRows} from '@/core/state/referenceLists';
import type {YesNo} from '@/documents/Bill';

/** A place in the company where some of an order is made. */
export type WorkCenter = {
  id: number;
  wcName: string;
  /** "Y" where each process has a time by which it is to be done. */
  plan?: YesNo;
  /** "Y" where the work is handed out by itself: nobody starts or registers it by hand. */
  flowAuto?: YesNo;
};

/** Of an order that was scanned, say: all that is known of it is its number. */
export const getWorkCentersOfOrder = (billCode: string) =>
  getRows<WorkCenter>(`/v1/api/scan/code/wc/list/${encodeURIComponent(billCode)}`);

/** Those where people start, complete and register work themselves. */
export async function getManualWorkCentersOfOrder(billCode: string) {
  return (await getWorkCentersOfOrder(billCode)).filter(({flowAuto}) => flowAuto !== 'Y');
}
