import {DocumentContentUtils} from '@/core/display/DocumentContentUtils';
import {OperationService} from '@/core/state/OperationService';
import {FormFieldTimeInterval, type FormFieldTimeIntervalProps} from './FormFieldTimeInterval';

/** For users who may only query recent data, the range begins no earlier and must be set: an open one asks for all. */
export class FormFieldTimeIntervalLimited extends FormFieldTimeInterval {
  constructor(props: FormFieldTimeIntervalProps) {
    super({
      ...props,
      minimumDate: props.minimumDate ?? DocumentContentUtils.minimumDateOfQueryData(),
      required: props.required ?? typeof OperationService.earlDataDays === 'number',
    });
  }
}
