import {billOperations} from '@/documents/operations/billOperations';
import type {DocumentOperation} from '@/documents/operations/DocumentOperation';
import {ExaminedOperation} from '@/documents/operations/ExaminedOperation';
import {AnZhuangWanGongOperation} from '../completion/AnZhuangWanGongOperation';
import {EditAnZhuangDan, EditAnZhuangDanOperationLimited} from './editAnZhuangDan';
import {AnZhuangFeiYongOperation, AnZhuangLingLiaoOperation} from './followUpOperations';
import type {InstallationOrder} from './InstallationOrder';

type Operations = DocumentOperation<InstallationOrder>[];

/** What can be done to a new installation order. */
export const newAnZhuangOperations = (): Operations => billOperations('AZGL', () => new EditAnZhuangDan());

/** What can be done to an installation order, in its list and in its detail. */
export const anZhuangOperations = (): Operations => [
  ...newAnZhuangOperations(),
  new EditAnZhuangDanOperationLimited(),
  new AnZhuangWanGongOperation('COMP'),
  new AnZhuangWanGongOperation('UNCOMP'),
  new AnZhuangLingLiaoOperation(),
  new AnZhuangFeiYongOperation(),
];

/** The same without the examination, in lists of the work that is to be done. */
export const installationTaskOperations = () =>
  anZhuangOperations().filter((operation) => !(operation instanceof ExaminedOperation));

export const completedInstallationOperations = (): Operations => [
  new EditAnZhuangDanOperationLimited(),
  new AnZhuangWanGongOperation('UNCOMP'),
  new AnZhuangLingLiaoOperation(),
  new AnZhuangFeiYongOperation(),
];
