import {OperationService} from '@/core/state/OperationService';
import {DocumentDetail} from './DocumentDetail';
import {getDocumentDetialWithDocumentType, registerDocumentDetails} from './documentDetails';
import {getDocumentNameWithDocumentType} from './DocumentType';

class AnyDetail extends DocumentDetail {
  override getSections() {
    return [];
  }
}

const rights = (...codes: string[]) => codes.map((code, id) => ({id, pid: 0, code, name: code}));
const detail = () => AnyDetail;
registerDocumentDetails({LOAN_IN: detail, LOAN_OUT: detail, LOAN_BILL: detail, EST: detail});

test.each([
  ['one right opens its own kind', rights('LOAN_IN_SEAR'), false, ['LOAN_IN', 'EST']],
  [
    'loans of both kinds need both rights',
    rights('LOAN_IN_SEAR', 'LOAN_OUT_SEAR'),
    false,
    ['LOAN_IN', 'LOAN_OUT', 'LOAN_BILL', 'EST'],
  ],
  ['an administrator needs none', [], true, ['LOAN_IN', 'LOAN_OUT', 'LOAN_BILL', 'EST']],
])('%s; what this version does not know opens nothing', (_, privileges, isAdmin, expected) => {
  OperationService.load(privileges, isAdmin);
  const types = ['LOAN_IN', 'LOAN_OUT', 'LOAN_BILL', 'EST', 'PAY_BILL', 'NEW_BILL', 'constructor'];
  expect(types.filter((type) => getDocumentDetialWithDocumentType(type))).toEqual(expected);
  expect([getDocumentNameWithDocumentType('LOAN_IN'), getDocumentNameWithDocumentType('NEW_BILL')]).toEqual([
    'Loan In',
    undefined,
  ]);
});

test('a document is found by its id or its code, with whatever else tells which one is meant', () => {
  class OrderAtCentre extends AnyDetail {
    protected override endPoint = '/detail';
    protected override getQuery({wcId}: {wcId?: number}) {
      return {wcId};
    }
  }
  const detail = new OrderAtCentre();
  expect(detail.getRequestParams({id: 5, billCode: 'A', wcId: 3})).toEqual({
    endPoint: '/detail/5',
    params: {wcId: 3},
  });
  expect(detail.getRequestParams({billCode: 'A&B', wcId: 3})).toEqual({
    endPoint: '/detail',
    params: {billCode: 'A&B', wcId: 3},
  });
  expect(detail.getRequestParams({wcId: 3})).toBeUndefined();
});
