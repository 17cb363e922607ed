import {OperationService} from '@/core/state/OperationService';
import {getHomeSearchKeywords} from './useHomeSearchParams';

test.each<[string, roleCode: string, privileges: string, isAdmin: boolean, types: string]>([
  ['a boss finds customers and orders', 'LB', 'BUSI_BILL_SEAR', false, 'customer business_bill'],
  ['without the right to orders only customers', 'LB', '', false, 'customer'],
  ['an administrator finds all documents', 'XSY', '', true, 'customer business_bill'],
  ['but needs the rights to the workshop', 'SCFZR', '', true, ''],
  ['which come one by one', 'SCFZR', 'TASK_CHAN', false, 'production_task'],
  ['the warehouse has no search', 'CGY', 'BUSI_BILL_SEAR', true, ''],
])('%s', (_, roleCode, privileges, isAdmin, types) => {
  const held = privileges.split(' ').map((code) => ({id: 1, pid: 0, code, name: '', enabled: 'Y'}));
  OperationService.load(held, isAdmin);
  expect([...getHomeSearchKeywords(roleCode).keys()].join(' ')).toBe(types);
});
