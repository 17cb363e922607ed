import {ExaminedOperation} from '@/documents/operations/ExaminedOperation';
import type {DocumentOperation} from '@/documents/operations/DocumentOperation';
import type {DocumentModule, PlainlyExaminedModule} from '@/documents/operations/examineOperations';
import {
  ExamineFeiYongDanOperation,
  ExamineFuKuanDanOperation,
} from '@/finance/examine/examineWithAccountOperations';
import {createListOfModule} from '@/modules/registerModules';
import {ExamineYeWuDanOperation} from '@/orders/yeWu/yeWuScreenOperations';

/** What the server calls the documents of each module where they wait. */
const codes: Record<DocumentModule, string> = {
  YWGL: 'YWD',
  WHGL: 'SHD',
  AZGL: 'AZD',
  WXGL: 'WXD',
  WXSHGL: 'WXSHD',
  CGDGL: 'CGD',
  THGL: 'THD',
  RKGL: 'LKD',
  CKGL: 'CKD',
  DBGL: 'DBD',
  SKGL: 'SKD',
  QTSLGL: 'QTSRD',
  FKGL: 'FKD',
  FYGL: 'FYD',
  TZGL: 'TZD',
  ZZQKGL: 'ZZQKD',
  ZJJRGL: 'ZJJRD',
  ZJJCGL: 'ZJJCD',
  KPGL: 'KPD',
  CZGL: 'CZD',
  PDGL: 'PDD',
  LLGL: 'LLD',
};

/** What is examined on a screen of its own, one document at a time. */
const ownOperations: Partial<Record<DocumentModule, () => DocumentOperation>> = {
  YWGL: () => new ExamineYeWuDanOperation('delete', true) as DocumentOperation,
  FKGL: () => new ExamineFuKuanDanOperation('delete', true) as DocumentOperation,
  FYGL: () => new ExamineFeiYongDanOperation('delete', true) as DocumentOperation,
};

/** What becomes of documents only once they are examined. */
const afterwards = [
  'examined',
  'examineStartDate',
  'stat',
  'closed',
  'completed',
  'completeStartDate',
  'delivered',
  'signed',
  'pick',
  'setuped',
  'collected',
  'invoed',
  'adjusted',
  'gathered',
  'checked',
  'paied',
  'received',
  'outed',
];

/** The documents of a kind that wait to be examined: who is examined leaves the list. */
export function createListToExamine(code: string) {
  const module = (Object.keys(codes) as DocumentModule[]).find((one) => codes[one] === code);
  if (!module) return undefined;
  return createListOfModule(module)?.cutDownTo({
    documentUniqueID: `DSH_${code}`,
    fixedParams: {eventType: 'TODO'},
    defaultParams: {examined: 'N'},
    withoutFilters: afterwards,
    operation:
      ownOperations[module]?.() ??
      new ExaminedOperation(module as PlainlyExaminedModule, 'EXAM', 'delete', true),
  });
}
