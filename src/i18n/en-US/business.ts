import {formTextsEnUS} from './business/forms';
import {generalTextsEnUS} from './business/general';
import {serviceTextsEnUS} from './business/services';
import {pickerTextsEnUS} from './business/pickers';
import {chartTextsEnUS} from './business/charts';
import {homeSearchTextsEnUS} from './business/homeSearch';
import {documentStatusTextsEnUS} from './business/documentStatus';
import {segmentedValueTextsEnUS} from './business/segmentedValues';
import {documentNameTextsEnUS} from './business/documentNames';
import {documentDetailTextsEnUS} from './business/documentDetails';
import {operationTextsEnUS} from './business/operations';
import {salesOrderTextsEnUS} from './business/salesOrders';
import {salesOrderListTextsEnUS} from './business/salesOrderLists';
import {customerTextsEnUS} from './business/customers';
import {quotationTextsEnUS} from './business/quotations';
import {productionTextsEnUS} from './business/production';
import {productionTaskTextsEnUS} from './business/productionTasks';
import {outputTextsEnUS} from './business/output';
import {materialRequisitionTextsEnUS} from './business/materialRequisitions';
import {deliveryTextsEnUS} from './business/delivery';
import {installationTextsEnUS} from './business/installation';
import {installationListTextsEnUS} from './business/installationLists';
import {receiptTextsEnUS} from './business/receipts';
import {paymentTextsEnUS} from './business/payments';
import {invoiceTextsEnUS} from './business/invoices';
import {adjustmentTextsEnUS} from './business/adjustments';
import {incomeAndExpenseTextsEnUS} from './business/incomeAndExpenses';
import {loanAndTransferTextsEnUS} from './business/loansAndTransfers';
import {payableTextsEnUS} from './business/payables';
import {reportTextsEnUS} from './business/reports';
import {listToExamineTextsEnUS} from './business/listsToExamine';
import {stockQueryTextsEnUS} from './business/stockQuery';
import {stockDocumentTextsEnUS} from './business/stockDocuments';
import {outsourcingTextsEnUS} from './business/outsourcing';
import {purchaseTextsEnUS} from './business/purchases';

export const BusinessDictionaryEnUS = [
  () => formTextsEnUS,
  () => generalTextsEnUS,
  () => serviceTextsEnUS,
  () => pickerTextsEnUS,
  () => chartTextsEnUS,
  () => homeSearchTextsEnUS,
  () => documentStatusTextsEnUS,
  () => segmentedValueTextsEnUS,
  () => documentNameTextsEnUS,
  () => documentDetailTextsEnUS,
  () => operationTextsEnUS,
  () => salesOrderTextsEnUS,
  () => salesOrderListTextsEnUS,
  () => customerTextsEnUS,
  () => quotationTextsEnUS,
  () => productionTextsEnUS,
  () => productionTaskTextsEnUS,
  () => outputTextsEnUS,
  () => materialRequisitionTextsEnUS,
  () => deliveryTextsEnUS,
  () => installationTextsEnUS,
  () => installationListTextsEnUS,
  () => receiptTextsEnUS,
  () => paymentTextsEnUS,
  () => invoiceTextsEnUS,
  () => adjustmentTextsEnUS,
  () => incomeAndExpenseTextsEnUS,
  () => loanAndTransferTextsEnUS,
  () => payableTextsEnUS,
  () => reportTextsEnUS,
  () => listToExamineTextsEnUS,
  () => stockQueryTextsEnUS,
  () => stockDocumentTextsEnUS,
  () => outsourcingTextsEnUS,
  () => purchaseTextsEnUS,
] as const;
