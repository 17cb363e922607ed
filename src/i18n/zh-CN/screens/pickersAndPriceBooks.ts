import type {pickerAndPriceBookTextsEnUS} from '../../en-US/screens/pickersAndPriceBooks';
import type {Translation} from '../../TextKey';

/** The screens that pick a value, a staff member or a document, and those of the price books. */
export const pickerAndPriceBookTextsZhCN: Translation<typeof pickerAndPriceBookTextsEnUS> = {
  'picker.select_title': '选择{{title}}',

  'staffer_picker.select_title': '选择{{type}}',

  'staffer_ratio_picker.steps.select_staffer': '选择{{title}}',
  'staffer_ratio_picker.steps.edit_ratio': '填写占比',
  'staffer_ratio_picker.buttons.back_to_select': '返回选择{{title}}',
  'staffer_ratio_picker.buttons.submit': '提交',
  'staffer_ratio_picker.form.ratio_placeholder': '请输入0～1范围内的数字',
  'staffer_ratio_picker.error.total_ratio_exceed': '总占比不能大于1',

  'requirer_type_picker.requirer': '需方',
  'requirer_type_picker.provider': '供方',
  'requirer_type_picker.requirer_type': '需方类型',
  'requirer_type_picker.provider_type': '供方类型',

  'document_picker.select_document': '选择{{documentName}}',

  'customer_label_picker.title': '客户标签',

  'price_handbook.title': '价格手册',

  'price_handbook_make_type_detail.all': '全部',
  'price_handbook_make_type_detail.item_price': '项目价格',

  'make_type_price.cooperator_price': '外协商价格',
  'make_type_price.customer_price': '客户价格',
  'make_type_price.price': '价格',
  'make_type_price.steps.price_book': '价格手册',
  'make_type_price.steps.customer': '客户',
  'make_type_price.steps.cooperator': '外协商',
  'make_type_price.steps.price': '价格',
  'make_type_price.steps.get_standard_price_book': '标准价格手册',
  'make_type_price.no_standard_price_book': '没有找到标准价格手册',
};
