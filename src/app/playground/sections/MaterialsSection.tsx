/*
 * Sets up a form with two parties and two lists of materials, one received and one issued. The
 * initial values are matched to the fields by name, and FormTrial gets a function that creates the
 * form.
 */
import {FormFieldSectionSegmentation} from '@/forms/fields/layoutFields';
import {Form} from '@/forms/Form';
import {FormFieldProductItems} from '@/warehouse/lines/FormFieldProductItems';
import {FormFieldRequirer} from '@/warehouse/lines/FormFieldRequirer';
import {FormTrial} from '../FormTrial';

/**
 * The second received item has no product code and no amount but carries a mark, so incomplete
 * rows can be seen next to a full one. No requirer is given, so that field starts without a value.
 */
class MaterialsForm extends Form {
  constructor() {
    super({
      offerer: {type: 'PROVIDER', id: 113, name: ''},
      received: {
        items: [
          {productId: 1, productCode: 'CL0001', productName: '亚克力板 透明 3mm', unit: '张', amount: '12'},
          {productId: 900, productName: 'Self-adhesive film for outdoor use, matt', unit: 'm', mark: 'Torn'},
        ],
      },
      issued: {items: [], initialStorehouseId: 1},
    });
  }

  /**
   * The received list turns on unit prices; the issued one asks for a storehouse and is required,
   * although it starts with no items.
   */
  override getFields() {
    return [
      new FormFieldRequirer({fieldName: 'offerer', title: 'Provider', eventType: 'offerer'}),
      new FormFieldRequirer({fieldName: 'requirer', title: 'Requirer', eventType: 'requirer'}),
      new FormFieldSectionSegmentation(),
      new FormFieldProductItems({
        fieldName: 'received',
        title: 'Received',
        showUnitPrice: true,
        useHistoryUnitPrice: true,
      }),
      new FormFieldSectionSegmentation(),
      new FormFieldProductItems({fieldName: 'issued', title: 'Issued', required: true, needStorehouse: true}),
    ];
  }
}

/** The fields that stock documents are made of: materials, and who delivers or receives them. */
export function MaterialsSection() {
  return <FormTrial createForm={() => new MaterialsForm()} />;
}
