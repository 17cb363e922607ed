import {ExaminedOperation} from '@/documents/operations/ExaminedOperation';
import type {DocumentOperation} from '@/documents/operations/DocumentOperation';
import type {DocumentModule, PlainlyExaminedModule} from '@/documents/operations/examineOperations';
import {
  ExamineFeiYongDanOperation,
  ExamineFuKuanDanOperation,
} from '@/finance/examine/examineWithAccountOperations';
import {createListOfModule} from '@/modules/registerModules';
import {ExamineYeWuDanOperation} from '@/orders/yeWu/yeWuScreenOperations';

/** By the server's codes of what waits, the module whose documents it is. */
const modules: Record<string, DocumentModule> = {
  YWD: 'YWGL',
  SHD: 'WHGL',
  AZD: 'AZGL',
  WXD: 'WXGL',
  WXSHD: 'WXSHGL',
  CGD: 'CGDGL',
  THD: 'THGL',
  LKD: 'RKGL',
  CKD: 'CKGL',
  DBD: 'DBGL',
  SKD: 'SKGL',
  QTSRD: 'QTSLGL',
  FKD: 'FKGL',
  FYD: 'FYGL',
  TZD: 'TZGL',
  ZZQKD: 'ZZQKGL',
  ZJJRD: 'ZJJRGL',
  ZJJCD: 'ZJJCGL',
  KPD: 'KPGL',
  CZD: 'CZGL',
  PDD: 'PDGL',
  LLD: 'LLGL',
};

/** What is examined on a screen of its own, one document at a time. */
const ownOperations: Partial<Record<DocumentModule, () => DocumentOperation>> = {
  YWGL: () => new ExamineYeWuDanOperation('delete', true) as DocumentOperation,
  FKGL: () => new ExamineFuKuanDanOperation('delete', true) as DocumentOperation,
  FYGL: () => new ExamineFeiYongDanOperation('delete', true) as DocumentOperation,
};

/** The documents of a kind that wait to be examined: who is examined leaves the list. */
export function createListToExamine(code: string) {
  const module = modules[code];
  if (!module) return undefined;
  return createListOfModule(module)?.cutDownTo({
    documentUniqueID: `DSH_${code}`,
    fixedParams: {eventType: 'TODO'},
    defaultParams: {examined: 'N'},
    operation:
      ownOperations[module]?.() ??
      new ExaminedOperation(module as PlainlyExaminedModule, 'EXAM', 'delete', true),
  });
}
