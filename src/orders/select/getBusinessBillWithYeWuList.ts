import type {DocumentList} from '@/documents/lists/DocumentList';
import type {BusinessOrder, BusinessOrderRef} from '../yeWu/BusinessOrder';

/** An order that another document names, as a list would give it: so that list shows it as chosen. */
export function getBusinessBillWithYeWuList(
  list: DocumentList<BusinessOrder>,
  id?: number | null,
  billCode?: string | null,
): BusinessOrderRef | undefined {
  if (!id || !billCode) return undefined;
  return {id, billCode, documentKey: list.createDocumentKey({id, billCode})};
}
