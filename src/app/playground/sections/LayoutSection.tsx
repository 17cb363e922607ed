/*
 * Fills a form with read-only texts, headings, addresses, sizes and pictures, some with values and
 * some without. The constructor supplies the initial values, getFields lists the fields in order,
 * and the two are linked by field name. FormTrial receives a function that creates the form.
 */
import {TLImageDataRemote} from '@/core/files/TLImageDataRemote';
import {Form} from '@/forms/Form';
import {FormFieldAddress} from '@/forms/fields/FormFieldAddress';
import {
  FormFieldHeading,
  FormFieldSectionHeader,
  FormFieldSectionSegmentation,
  FormFieldTitleDesc,
  FormFieldValue,
} from '@/forms/fields/layoutFields';
import {FormFieldImages} from '@/forms/images/FormFieldImages';
import {FormFieldSpecification} from '@/forms/fields/FormFieldSpecification';
import {FormFieldTextInput} from '@/forms/fields/FormFieldTextInput';
import {FormTrial} from '../FormTrial';

/**
 * One path serves as all three constructor arguments. Used with map, it ignores the index that map
 * also passes, because it takes a single parameter.
 */
const picture = (path: string) => new TLImageDataRemote(path, path, path);

/**
 * Both id and remaining are 0, a value that a truthiness check would mistake for a missing one.
 * There are no entries for invoiceAddress, remark, size and frame, so those fields start without a
 * value.
 */
class LayoutForm extends Form {
  constructor() {
    super({
      id: 0,
      heading: '发光字-亚克力',
      customer: '上海市浦东新区世纪大道广告制作有限公司第一分公司喷绘车间门店',
      remaining: 0,
      pictures: ['./favicon.ico', 'missing.jpg', 'a.jpg', 'b.jpg', 'c.jpg'].map(picture),
      site: {estId: 1, address: '世纪大道100号环球金融中心', lng: '121.5', lat: '31.2'},
    });
  }

  /**
   * Contact and Photos have no field name and so no value from the constructor. Of the two
   * required addresses, site starts filled in and invoiceAddress starts empty.
   */
  override getFields() {
    return [
      new FormFieldValue('id'),
      new FormFieldHeading('heading'),
      new FormFieldTitleDesc({fieldName: 'customer', title: 'Customer'}),
      new FormFieldTitleDesc({fieldName: 'remaining', title: 'Remaining Quantity of the Order'}),
      new FormFieldTitleDesc({title: 'Contact'}),
      new FormFieldSectionSegmentation(),
      new FormFieldAddress({fieldName: 'site', title: 'Site', required: true}),
      new FormFieldAddress({fieldName: 'invoiceAddress', title: 'Invoice Address', required: true}),
      new FormFieldTextInput({fieldName: 'remark', title: 'Remarks'}),
      new FormFieldSectionHeader({title: 'Size', showRequiredMark: true}),
      new FormFieldSpecification({fieldName: 'size', title: 'Width x Height', required: true}),
      new FormFieldSpecification({fieldName: 'frame'}),
      new FormFieldHeading(),
      new FormFieldImages({fieldName: 'pictures', title: 'Pictures'}),
      new FormFieldImages({title: 'Photos'}),
    ];
  }
}

/** Fields that structure a form or show what can't be changed, addresses and sizes. */
export function LayoutSection() {
  return <FormTrial createForm={() => new LayoutForm()} />;
}
