/** The screens that pick a value, a staff member or a document, and those of the price books. */
export const pickerAndPriceBookTextsEnUS = {
  'picker.select_title': 'Select {{title}}',

  'staffer_picker.select_title': 'Select {{type}}',

  'staffer_ratio_picker.steps.select_staffer': 'Select {{title}}',
  'staffer_ratio_picker.steps.edit_ratio': 'Edit Ratio',
  'staffer_ratio_picker.buttons.back_to_select': 'Back to Select {{title}}',
  'staffer_ratio_picker.buttons.submit': 'Submit',
  'staffer_ratio_picker.form.ratio_placeholder': 'Please enter a number between 0 and 1',
  'staffer_ratio_picker.error.total_ratio_exceed': 'Total ratio cannot exceed 1',

  'requirer_type_picker.requirer': 'Requirer',
  'requirer_type_picker.provider': 'Provider',
  'requirer_type_picker.requirer_type': 'Requirer Type',
  'requirer_type_picker.provider_type': 'Provider Type',

  'document_picker.select_document': 'Select {{documentName}}',

  'customer_label_picker.title': 'Customer Labels',

  'price_handbook.title': 'Price Book',

  'price_handbook_make_type_detail.all': 'All',
  'price_handbook_make_type_detail.item_price': 'Item Price',

  'make_type_price.cooperator_price': 'Cooperator Price',
  'make_type_price.customer_price': 'Customer Price',
  'make_type_price.price': 'Price',
  'make_type_price.steps.price_book': 'Price Book',
  'make_type_price.steps.customer': 'Customer',
  'make_type_price.steps.cooperator': 'Outsourcing Supplier',
  'make_type_price.steps.price': 'Price',
  'make_type_price.steps.get_standard_price_book': 'Standard Price Book',
  'make_type_price.no_standard_price_book': 'No Standard Price Book Found',
} as const;
