/** Rows and buttons of forms, and what people, materials and labels are picked from. */
export const formRowTextsEnUS = {
  'form_view.item_specification.width': 'Width',
  'form_view.item_specification.height': 'Height',
  'form_view.base.heading_switch.none': 'None',
  'form_view.text_input_area.placeholder': 'Please input',
  'form_view.image_add_button.camera': 'Camera',
  'form_view.image_add_button.album': 'Album',
  'form_view.customer_label.please_select': 'Please select',
  'form_view.customer_bank.please_edit': 'Please edit',
  'form_view.contact_picker.please_input': 'Please input',
  'form_view.item_staffer.placeholder': 'Please select',
  'form_view.requirer.please_select': 'Please select',
  'form_view.date_item.please_select': 'Please select',
  'form_view.date_item.none': 'None',
  'form_view.date_item.completion_time': 'Completion Time: ',
  'form_view.wai_xie_shou_huo_items.title': 'Outsourced Receipt Details',
  'form_view.wai_xie_shou_huo_items.content': 'Content',
  'form_view.wai_xie_shou_huo_items.material': 'Material',
  'form_view.wai_xie_shou_huo_items.specification': 'Specification',
  'form_view.wai_xie_shou_huo_items.make_requirement': 'Manufacturing Requirements',
  'form_view.wai_xie_shou_huo_items.outsource_amount': 'Outsourced Quantity',
  'form_view.wai_xie_shou_huo_items.current_receipt': 'Current Receipt',
  'form_view.number_range.min_amount': 'Minimum Amount',
  'form_view.number_range.max_amount': 'Maximum Amount',
  'form_view.inner_busi.none': 'None',
  'form_view.song_huo_items.title': 'Delivery Details',
  'form_view.song_huo_items.no_delivery': 'No Delivery',
  'form_view.song_huo_items.content': 'Content',
  'form_view.song_huo_items.material': 'Material',
  'form_view.song_huo_items.specification': 'Specification',
  'form_view.song_huo_items.make_requirement': 'Production Requirements',
  'form_view.song_huo_items.order_quantity': 'Order Quantity',
  'form_view.song_huo_items.current_delivery': 'This Delivery',
  'form_view.please_input': 'Please input',
  'form_view.not_editable': 'Not editable',
  'form_view.scan_qr_code': 'Scan QR code content',
  'form_view.no_heading': 'No title',

  'form.empty_value': 'None',

  'form_item_list_item_heading.none': 'None',

  'form_item_list_item_images.no_images': 'No',

  'form_view_item_images.no_images': 'No Images',

  'form_view_item_address.placeholder': 'Please Input',
  'form_view_item_address.address_picker_title': 'Address',

  'form_view_item_staffer_and_ratio.please_select': 'Please Select',

  'form_picker.please_select': 'Please Select',
  'form_picker.not_editable': 'Not Editable',
  'form_picker.manual_input': 'Manual Input',
  'form_picker.material': 'Material',

  'time_interval.start_time': 'Start Time',
  'time_interval.end_time': 'End Time',

  'form_view_submit_button.submit': 'Submit',

  'form_view_submit_button_filter.reset': 'Reset',
  'form_view_submit_button_filter.submit': 'OK',

  'bottom_toolbar.selected': 'Selected: ',
  'bottom_toolbar.confirm': 'Confirm',
  'bottom_toolbar.skip': 'Skip',

  'customer_labels.group_name': '{{groupName}}',

  'staffer_picker.anonymous': 'Anonymous',
  'staffer_picker.back_to_previous': 'Back to Previous',
  'staffer_picker.history.expand': 'Expand History',
  'staffer_picker.history.collapse': 'Collapse History',
  'staffer_picker.search.placeholder': 'Search',

  'product_picker.search_placeholder': 'Search',
  'product_picker.stock_filter': 'Only show materials with stock',

  'picker_view.price_handbook.no_mark': 'None',

  'picker_view_item_product.inventory': 'Inventory: {{amount}}',
} as const;
