import {RequestParamsUtils} from '@/core/state/RequestParamsUtils';
import type {Customer} from '@/customers/Customer';
import {DocumentContentUtils} from '@/documents/display/DocumentContentUtils';

/** The account that pays a supplier: the one agreed with them, else the usual one of the tally set. */
export async function getSupplierAccount(supplier?: Customer, tallySetId?: number) {
  const {bankId, bankName, accountName} = supplier ?? {};
  if (bankId && bankName && accountName) {
    const bankAccountName = DocumentContentUtils.bankNameWithAccountName(bankName, accountName);
    return {bankAccountId: bankId, bankAccountName};
  }
  const usual = await RequestParamsUtils.getDefaultCollectionPaymentParams(tallySetId);
  return {bankAccountId: usual.accountId, bankAccountName: usual.accountName};
}
