import {Form} from '@/forms/Form';
import {FormFieldStaffer} from '@/forms/staffers/FormFieldStaffer';
import {FormFieldStafferAndRatio} from '@/forms/staffers/FormFieldStafferAndRatio';
import {FormTrial} from '../FormTrial';

class StaffForm extends Form {
  constructor() {
    super({installerIds: ';121:0.6;123:0.4;', installerNames: '罗军 0.6;谢勇 0.4'});
  }

  override getFields() {
    return [
      new FormFieldStaffer({
        title: 'Manager',
        required: true,
        valueFieldName: 'managerId',
        labelFieldName: 'managerName',
      }),
      new FormFieldStafferAndRatio({
        title: 'Designer',
        required: true,
        idFieldName: 'designerIds',
        nameFieldName: 'designerNames',
      }),
      new FormFieldStafferAndRatio({
        title: 'Installers',
        allowMultiSelect: true,
        idFieldName: 'installerIds',
        nameFieldName: 'installerNames',
      }),
    ];
  }
}

/** Fields that choose staff: one, or several with their shares of some work. */
export function StaffSection() {
  return <FormTrial createForm={() => new StaffForm()} />;
}
