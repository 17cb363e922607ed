/*
 * Checks that finance documents survive being opened in their form and saved again. Stored rows
 * run through a form's conversions in both directions, and the body to send is compared with the
 * fields that matter. Other tests cover the summary on a document's card, the name of an account
 * and files that are null. The sample rows below are shared and get spread into new objects, so no
 * test changes them.
 */
import type {AccessoryModel} from '@/core/files/AccessoryModel';
import type {Bill} from '@/documents/Bill';
import type {DocumentForm} from '@/documents/creation/DocumentForm';
import type {DocumentRecord} from '@/documents/DocumentRecord';
import {FormState} from '@/forms/FormState';
import {sampleCompany} from '../../tests/company';
import {logIn} from '../../tests/logIn';
import {feiYongForm} from './feiYong/feiYongOperations';
import {fuKuanForm} from './fuKuan/fuKuanOperations';
import {kaiPiaoForm} from './kaiPiao/kaiPiaoOperations';
import {qiTaShouRuForm} from './qiTaShouRu/qiTaShouRuOperations';
import {shouKuanForm} from './shouKuan/shouKuanOperations';
import {tiaoZhangForm} from './tiaoZhang/tiaoZhangOperations';
import {ZhuanZhangQuKuanList} from './zhuanZhang/ZhuanZhangQuKuanList';
import {zhuanZhangQuKuanForm} from './zhuanZhang/zhuanZhangQuKuanOperations';
import {ZiJinJieChuJieRuList} from './ziJin/ZiJinJieChuJieRuList';
import {ziJinJieChuJieRuForm} from './ziJin/ziJinJieChuJieRuOperations';

/**
 * A function, called inside the tests. Within one test it has to give the same company again,
 * because a fault is added to it after the login.
 */
const company = sampleCompany();

const photo: AccessoryModel = {id: 4, fileName: 'a.jpg', filePath: '/a.jpg'};
/** The form can't show it: that is no reason to delete it. */
const unshown: AccessoryModel = {id: 5, fileName: 'b.jpg', filePath: ''};
const vat = {ntId: 3, invoName: 'VAT'};
/**
 * Forms show the two joined, as "HSBC(Main)".
 */
const account = {bankName: 'HSBC', accountName: 'Main'};
/**
 * The fields that the documents have in common. The cost of 12.5 is also what the invoice's two
 * lines add up to.
 */
const bill = {
  id: 7,
  billCode: 'NO7',
  managerId: 5,
  managerName: 'Lin',
  departmentId: 2,
  departmentName: 'Office',
  tallySetId: 1,
  tallySetName: 'Main',
  cost: 12.5,
};
/**
 * Has no thisCost, the part that a document settles, so each case that needs one sets its own.
 */
const item = {content: 'Signs', totalCost: 100, remainCost: 90};

/** Opens a stored document in its form and saves it as it is. */
function saveUnchanged<Row extends object, Values extends object>(form: DocumentForm<Row, Values>, row: Row) {
  // The row is copied with a key added, so the shared samples stay as they are.
  const values = form.toValues({...row, documentKey: '7_LIST'});
  // The values pass through the real form and its submit, so what the fields do to them on the way
  // counts too.
  return form.toSaveBody(new FormState(form.getForm(values)).submit() as Values);
}

// Each case has a title, a function that saves and the part of the body to expect. The invoice for
// orders is stored with a cost of 1, and its lines of 10 and 2.5 must turn that into 12.5; the
// adjustment's single line likewise turns 12.5 into 4. Month 10 of a JavaScript date is November,
// hence "2026-11-30". The loan is stored as "IN" but opened from the "OUT" list, and the list
// wins.
test.each([
  [
    'an invoice for orders costs what its lines do, and keeps its files',
    () =>
      saveUnchanged(kaiPiaoForm, {
        ...bill,
        cost: 1,
        billType: 'BUSI',
        invoDate: '2026-12-01',
        ...vat,
        accessories: [photo],
        items: [
          {...item, businessBillId: 1, orderDate: new Date(2026, 10, 30).getTime(), thisCost: 10},
          {...item, businessBillId: 2, thisCost: 2.5},
        ],
      }),
    {
      ntId: 3,
      cost: 12.5,
      accessories: [{filePath: '/a.jpg'}],
      items: [{businessBillId: 1, orderDate: '2026-11-30', thisCost: 10}, {businessBillId: 2}],
    },
  ],
  [
    'an invoice for an amount has no lines',
    () => saveUnchanged(kaiPiaoForm, {...bill, ...vat, billType: 'OTHE', invoDate: '2026-12-01', items: []}),
    {billType: 'OTHE', cost: 12.5, items: []},
  ],
  [
    'an invoice of a type that the app has no name for keeps its amount and its lines',
    () =>
      saveUnchanged(kaiPiaoForm, {...bill, ...vat, invoDate: '2026-12-01', items: [{...item, thisCost: 5}]}),
    {billType: '', cost: 12.5, items: [{...item, thisCost: 5}]},
  ],
  [
    'an adjustment calls its bills otherwise when it is saved',
    () =>
      saveUnchanged(tiaoZhangForm, {
        ...bill,
        adjustDate: '2026-12-01',
        adjustType: 'PUR_BACK_ABATE',
        items: [{...item, billId: 3, billCode: 'CG3', orderDate: '2026-11-30', thisCost: 4}],
      }),
    {
      relType: 'PURCHASE_BILL',
      cost: 4,
      items: [{...item, businessBillId: 3, businessBillCode: 'CG3', thisCost: 4}],
    },
  ],
  [
    'other income keeps its picture, account and type',
    () =>
      saveUnchanged(qiTaShouRuForm, {
        ...bill,
        ...account,
        incomeDate: '2026-12-01',
        bankAccountId: 3,
        incomeTypeId: 2,
        typeName: 'Rent',
        attachFile: '/b.jpg',
      }),
    {bankAccountId: 3, incomeTypeId: 2, cost: 12.5, attachFile: '/b.jpg'},
  ],
  [
    'a transfer keeps both accounts, and sends no photo that nobody has touched',
    () =>
      saveUnchanged(zhuanZhangQuKuanForm, {
        ...bill,
        transferDate: '2026-12-01',
        fromAccountId: 1,
        fromBankName: 'HSBC',
        toAccountId: 4,
        toBankName: 'Till',
        accessories: [photo, unshown],
      }),
    {fromAccountId: 1, toAccountId: 4, cost: 12.5, accessories: []},
  ],
  [
    'a loan is of the list in which it was opened, and names its account',
    () =>
      saveUnchanged(ziJinJieChuJieRuForm('OUT'), {
        ...bill,
        ...account,
        billType: 'IN',
        loanDate: '2026-12-01',
        borrower: 'Shunda',
        accountId: 1,
        accessories: [photo, unshown],
      }),
    {billType: 'OUT', accountId: 1, receiverName: 'HSBC(Main)', backDate: '', accessories: []},
  ],
])('%s', async (_, save, expected) => {
  // Has to come before the save, which is why the table holds functions and not finished bodies.
  await logIn(company());
  const {id, billCode, managerId, departmentId, tallySetId} = bill;
  // Further fields in the body are ignored, but lists must have the expected length: an empty one
  // stands for no entries at all.
  expect(save()).toMatchObject({id, billCode, managerId, departmentId, tallySetId, ...expected});
});

test.each([
  ['transfer', zhuanZhangQuKuanForm, new ZhuanZhangQuKuanList('')],
  ['loan', ziJinJieChuJieRuForm('OUT'), new ZiJinJieChuJieRuList('OUT')],
])('the card of a %s shows the summary that an edit has given it', async (_, form, list) => {
  await logIn(company());
  const {data}: {data: DocumentRecord<Bill>[]} = await list.getListData(list.getListDefaultParams()).promise;
  // Only a row that has a remark can show whether the card takes it over.
  const row = data.find(({remark}) => remark);
  expect(await form.getDetail().getDocumentDetail(row as never)).toHaveProperty('remark', row?.remark);
  // The answer as it stands after an edit: the new summary is in the description, and the remark
  // is null.
  const written = {id: row?.id, description: 'Rent', remark: null};
  // Added only now, because its path covers the calls under /v1/api/, and the list and the first
  // card needed their real answers.
  company().addFault({path: '/v1/api/*', envelope: {code: 200, data: written}});
  // The row passed in still has its old remark, so "Rent" can only come from the answer.
  expect(await form.getDetail().getDocumentDetail(row as never)).toHaveProperty('remark', 'Rent');
});

test.each([
  ['receipt', shouKuanForm],
  ['payment', fuKuanForm],
  ['expense', feiYongForm],
])('the form of a %s names the account with its bank', (_, form) => {
  // Only the conversion to form values is tested, so no login is needed.
  expect(form.toValues({...bill, ...account} as never)).toHaveProperty('accountName', 'HSBC(Main)');
});

/** Makes the record to send of a stored one. */
const saverOf =
  <Row extends object, Values extends object>(form: DocumentForm<Row, Values>) =>
  (row: object) =>
    form.toSaveBody(form.toValues(row as never) as Values);

// Unlike saveUnchanged, these savers skip the form itself: the two conversions alone have to cope
// with the null.
test.each([
  ['receipt', saverOf(shouKuanForm)],
  ['payment', saverOf(fuKuanForm)],
  ['expense', saverOf(feiYongForm)],
  ['invoice', saverOf(kaiPiaoForm)],
  ['transfer', saverOf(zhuanZhangQuKuanForm)],
])('the files of a stored %s may be null', async (_, save) => {
  await logIn(company());
  // The null must go out as an empty list.
  expect(save({...bill, items: [], accessories: null})).toMatchObject({id: 7, accessories: []});
});
