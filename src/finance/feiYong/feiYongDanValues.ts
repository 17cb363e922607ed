import {DateUtils} from '@/core/dates/DateUtils';
import {toEditedFiles, type EditedFiles} from '@/core/files/toImageData';
import {getFileChanges} from '@/core/files/UploadSuccessResultUtils';
import type {TallySet} from '@/core/state/LoginData';
import {RequestParamsUtils} from '@/core/state/RequestParamsUtils';
import {SystemConfigService} from '@/core/state/SystemConfigService';
import {numbersOf, sumOf, textsOf, toText} from '@/core/util/recordValues';
import {DocumentContentUtils} from '@/documents/display/DocumentContentUtils';
import {getBusinessBillWithYeWuListWorkCenter} from '@/orders/select/YeWuListWorkCenter';
import type {BusinessOrderRef} from '@/orders/yeWu/BusinessOrder';
import type {ExpenseBill, ExpenseBillItem} from './ExpenseBill';

/** A line as the form holds it. */
export type ExpenseItem = {
  feeTypeId?: number;
  feeTypeName?: string;
  cost?: string;
  /** The sales order for which the money was spent. */
  businessBill?: BusinessOrderRef;
  remark?: string;
};

/** The sales order from which the user came. New lines begin with it; the account may be the order's, too. */
export type BoundOrder = {
  id: number;
  billCode?: string;
  accountId?: number;
  bankName?: string;
  accountName?: string;
};

/** What the form of an expense holds. */
export type ExpenseFormValues = Partial<Omit<ExpenseBill, 'feeDate' | 'items' | 'accessories'>> &
  EditedFiles & {
    operType?: 'NEW' | 'EDIT';
    bindedBusinessBill?: BoundOrder;
    /** "YYYY-MM-DD" */
    feeDate?: string;
    items?: ExpenseItem[];
    /** Given where the lines may name orders of any of these. */
    allTallySets?: TallySet[];
  };

/** Some companies book expenses for the orders of all their tally sets. */
export const isForAllTallySets = () => SystemConfigService.data?.feeBusi === 'ALL';

export function feiYongDanModelToFormValuesModel(expense: ExpenseBill): ExpenseFormValues {
  const {feeDate, bankName, accountName, items, accessories} = expense;
  return {
    ...expense,
    operType: 'EDIT',
    feeDate: DateUtils.millisecondsToDateString(feeDate),
    accountName: DocumentContentUtils.bankNameWithAccountName(bankName, accountName),
    items: items?.map(feiYongDanItemModelToFormValuesModel),
    ...toEditedFiles(accessories),
    allTallySets: isForAllTallySets() ? RequestParamsUtils.getAllQueryTallySet() : undefined,
  };
}

const feiYongDanItemModelToFormValuesModel = (line: ExpenseBillItem): ExpenseItem => ({
  feeTypeId: line.feeTypeId,
  feeTypeName: line.feeTypeName,
  cost: toText(line.cost),
  businessBill: getBusinessBillWithYeWuListWorkCenter(line.businessBillId, line.businessBillCode),
  remark: line.remark,
});

/** What the server saves. Every save sends all lines; of the files it sends what has changed. */
export function feiYongDanFormValuesToSaveOrUpdateModel(values: ExpenseFormValues) {
  const {id, billCode, operType = 'EDIT'} = values;
  const items = (values.items ?? []).map(feiYongDanItemFormValuesToSaveOrUpdateModel);
  return {
    id,
    billCode,
    operType,
    ...numbersOf(values, 'managerId', 'departmentId', 'accountId', 'tallySetId'),
    ...textsOf(values, 'feeDate', 'managerName', 'receiverName', 'description'),
    cost: sumOf(items, 'cost'),
    items,
    accessories: getFileChanges(values),
  };
}

const feiYongDanItemFormValuesToSaveOrUpdateModel = ({businessBill, ...line}: ExpenseItem) => ({
  businessBillId: businessBill?.id ?? 0,
  businessBillCode: businessBill?.billCode ?? '',
  ...textsOf(line, 'remark'),
  ...numbersOf(line, 'cost', 'feeTypeId'),
});
