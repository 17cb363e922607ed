import {formTextsZhCN} from './business/forms';
import {generalTextsZhCN} from './business/general';
import {serviceTextsZhCN} from './business/services';
import {pickerTextsZhCN} from './business/pickers';
import {chartTextsZhCN} from './business/charts';
import {homeSearchTextsZhCN} from './business/homeSearch';
import {documentStatusTextsZhCN} from './business/documentStatus';
import {segmentedValueTextsZhCN} from './business/segmentedValues';
import {documentNameTextsZhCN} from './business/documentNames';
import {documentDetailTextsZhCN} from './business/documentDetails';
import {operationTextsZhCN} from './business/operations';
import {salesOrderTextsZhCN} from './business/salesOrders';
import {salesOrderListTextsZhCN} from './business/salesOrderLists';
import {customerTextsZhCN} from './business/customers';
import {quotationTextsZhCN} from './business/quotations';
import {productionTextsZhCN} from './business/production';
import {productionTaskTextsZhCN} from './business/productionTasks';
import {outputTextsZhCN} from './business/output';
import {materialRequisitionTextsZhCN} from './business/materialRequisitions';
import {deliveryTextsZhCN} from './business/delivery';
import {installationTextsZhCN} from './business/installation';
import {installationListTextsZhCN} from './business/installationLists';
import {receiptTextsZhCN} from './business/receipts';
import {paymentTextsZhCN} from './business/payments';
import {invoiceTextsZhCN} from './business/invoices';
import {adjustmentTextsZhCN} from './business/adjustments';
import {incomeAndExpenseTextsZhCN} from './business/incomeAndExpenses';
import {loanAndTransferTextsZhCN} from './business/loansAndTransfers';
import {payableTextsZhCN} from './business/payables';
import {reportTextsZhCN} from './business/reports';
import {listToExamineTextsZhCN} from './business/listsToExamine';
import {stockQueryTextsZhCN} from './business/stockQuery';
import {stockDocumentTextsZhCN} from './business/stockDocuments';
import {outsourcingTextsZhCN} from './business/outsourcing';
import {purchaseTextsZhCN} from './business/purchases';

export const BusinessDictionaryZhCN = [
  () => formTextsZhCN,
  () => generalTextsZhCN,
  () => serviceTextsZhCN,
  () => pickerTextsZhCN,
  () => chartTextsZhCN,
  () => homeSearchTextsZhCN,
  () => documentStatusTextsZhCN,
  () => segmentedValueTextsZhCN,
  () => documentNameTextsZhCN,
  () => documentDetailTextsZhCN,
  () => operationTextsZhCN,
  () => salesOrderTextsZhCN,
  () => salesOrderListTextsZhCN,
  () => customerTextsZhCN,
  () => quotationTextsZhCN,
  () => productionTextsZhCN,
  () => productionTaskTextsZhCN,
  () => outputTextsZhCN,
  () => materialRequisitionTextsZhCN,
  () => deliveryTextsZhCN,
  () => installationTextsZhCN,
  () => installationListTextsZhCN,
  () => receiptTextsZhCN,
  () => paymentTextsZhCN,
  () => invoiceTextsZhCN,
  () => adjustmentTextsZhCN,
  () => incomeAndExpenseTextsZhCN,
  () => loanAndTransferTextsZhCN,
  () => payableTextsZhCN,
  () => reportTextsZhCN,
  () => listToExamineTextsZhCN,
  () => stockQueryTextsZhCN,
  () => stockDocumentTextsZhCN,
  () => outsourcingTextsZhCN,
  () => purchaseTextsZhCN,
] as const;
