import {DateUtils} from '@/core/dates/DateUtils';
import {imageDatasToUploadSuccessResults} from '@/core/files/UploadSuccessResultUtils';
import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {textsOf} from '@/core/util/recordValues';
import {t} from '@/i18n/translate';
import {CreateDocument, type NewestRow} from '@/documents/creation/CreateDocument';
import {holds} from '@/documents/operations/holds';
import {CustomerCommunicateForm, type CustomerCommunicateFormValues} from './CustomerCommunicateForm';
import type {CustomerCommunication} from './CustomerCommunicateList';

export class CreateCustomerCommunicate extends CreateDocument<CustomerCommunicateFormValues> {
  override documentName = t('business:document.schedule.name');
  override title = t('business:document.schedule.create');

  override async getInitialFormValues() {
    return {
      eventType: 'SCHEDULE',
      communicateType: 'LOG',
      communicateTime: DateUtils.getNowDate('YYYY-MM-DD HH:mm'),
      ...this.initialFormValues,
    };
  }

  override getDocumentForm(values: Partial<CustomerCommunicateFormValues>) {
    return new CustomerCommunicateForm(values);
  }

  override getSaveValues(values: CustomerCommunicateFormValues) {
    return customerCommunicateFormValuesToSaveOrUpdateModel(values);
  }

  override getRequestParams() {
    return {endPoint: ServerEndpoints.customerCommunicateSaveOrUpdate};
  }

  /** The talks of all colleagues with this customer: only the words tell which one is new. */
  protected override getNewestRequests() {
    const params = {estId: this.initialFormValues.customer?.id, pageNum: 1, pageSize: 10};
    return [{endPoint: ServerEndpoints.customerCommunicateList, params, method: 'get' as const}];
  }

  protected override isRowOf({title, content}: Partial<CustomerCommunication>, row: NewestRow) {
    return holds(row, {title, content});
  }
}

export function customerCommunicateFormValuesToSaveOrUpdateModel(values: CustomerCommunicateFormValues) {
  const {estType = 'CLIENT', eventType = 'SCHEDULE', customer} = values;
  const [picture] = imageDatasToUploadSuccessResults(values.images);
  return {
    ...textsOf(values, 'title', 'communicateType', 'content', 'nextTime', 'communicateTime'),
    estType,
    eventType,
    estName: customer?.customerName ?? '',
    estId: customer?.id ?? 0,
    attachFile: picture?.filePath ?? '',
    // It answers no other entry, and belongs to no tally set.
    parentId: 0,
    parentTitle: '',
    tallySetId: 0,
  };
}
