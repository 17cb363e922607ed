import {billOperations} from '@/documents/operations/billOperations';
import type {DocumentOperation} from '@/documents/operations/DocumentOperation';
import {EditAnZhuangDan, EditAnZhuangDanOperationLimited} from './editAnZhuangDan';
import type {InstallationOrder} from './InstallationOrder';

/** What can be done to a new installation order. */
export const newAnZhuangOperations = () => billOperations('AZGL', () => new EditAnZhuangDan());

/** What can be done to an installation order, in its list and in its detail. */
export const anZhuangOperations = (): DocumentOperation<InstallationOrder>[] => [
  ...newAnZhuangOperations(),
  new EditAnZhuangDanOperationLimited(),
];
