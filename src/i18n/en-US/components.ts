import {roleSummaryTextsEnUS} from './components/roleSummaries';
import {homeBoardTextsEnUS} from './components/homeBoards';
import {listCardTextsEnUS} from './components/listCards';
import {scanResultTextsEnUS} from './components/scanResults';
import {outputRegistrationModeTextsEnUS} from './components/outputRegistrationModes';
import {deliveryRouteTextsEnUS} from './components/deliveryRoutes';
import {productionCardTextsEnUS} from './components/productionCards';
import {orderAndCustomerCardTextsEnUS} from './components/orderAndCustomerCards';
import {deliveryAndInstallationCardTextsEnUS} from './components/deliveryAndInstallationCards';
import {stockAndPurchaseCardTextsEnUS} from './components/stockAndPurchaseCards';
import {financeCardTextsEnUS} from './components/financeCards';
import {formItemTextsEnUS} from './components/formItems';

export const ComponentsDictionaryEnUS = {
  'form_view.login_checkboxes.remember_account': 'Remember Account and Password',
  'form_view.login_checkboxes.agree': 'Agree',
  'form_view.login_checkboxes.privacy_policy': ' Privacy Policy',
  'form_view.show_password': 'Show password',
  'form_view.paste_server_info.placeholder':
    "Please paste the server address from your computer's browser address bar here. For example: http://192.168.1.100:8080 or https://erp.example.com:8443",
  'form_view.paste_server_info.paste_and_parse': 'Paste & Parse Server Address',
  'form_view.paste_server_info.clear': 'Clear',
  'form_view.paste_server_info.parse': 'Parse',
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
  'form_view.number_range.min_amount': 'Minimum Amount',
  'form_view.number_range.max_amount': 'Maximum Amount',
  'form_view.inner_busi.none': 'None',
  'form_view.please_input': 'Please input',
  'form_view.not_editable': 'Not editable',
  'form_view.scan_qr_code': 'Scan QR code content',
  'form_view.no_heading': 'No title',
  'form_item.choose': 'Choose',
  'form_item.clear': 'Clear',
  'form_item.edit': 'Edit',
  'form_item.scan': 'Scan',
  'form_item.required': 'Required',

  'form_view_header_login.server_settings': 'Server Settings',
  'form_view_header_login.privacy_policy.error_title': 'Please agree to the Privacy Policy!',
  'form_view_header_login.privacy_policy.error_message':
    'You need to agree to the Privacy Policy before setting up the server',

  'form_view_footer_login.forgot_password': 'Forgot Password',
  'form_view_footer_login.forgot_password_modal_title': 'Forgot Password',
  'form_view_footer_login.forgot_password_modal_content':
    'Please contact your company administrator and follow these steps to set a new password:\n1. Click the menu [System Management], find [User Permissions]\n2. Find the account that needs to change the password\n3. Click "Edit" and enter the new password',
  'form_view_footer_login.privacy_policy_required': 'Please agree to the Privacy Policy!',
  'form_view_footer_login.privacy_policy_required_desc':
    'You need to agree to the Privacy Policy before contacting support',

  'form_view_footer.history': 'History',
  'form_view_footer.delete': 'Delete',
  'form_view_footer.deleting': 'Deleting...',
  'form_view_footer.delete_failed': 'Delete failed!',
  'form_view_footer.delete_confirm_title': 'Delete this record?',
  'form_view_footer.delete_confirm_message': 'You will delete server {{host}}:{{port}}',

  'form_view_submit_button.submit': 'Submit',

  'form_view_submit_button_filter.reset': 'Reset',
  'form_view_submit_button_filter.submit': 'OK',

  'form_item_list_item_heading.none': 'None',

  'form.empty_value': 'None',

  'form_picker.please_select': 'Please Select',
  'form_picker.not_editable': 'Not Editable',
  'form_picker.manual_input': 'Manual Input',
  'form_picker.material': 'Material',

  'form_view_item_address.placeholder': 'Please Input',
  'form_view_item_address.address_picker_title': 'Address',

  'form_view_item_staffer_and_ratio.please_select': 'Please Select',

  'form_view_item_images.no_images': 'No Images',

  'form_item_list_item_images.no_images': 'No',

  'time_interval.start_time': 'Start Time',
  'time_interval.end_time': 'End Time',

  'action_sheet_modal.confirm': 'Confirm',
  'action_sheet_modal.cancel': 'Cancel',

  'loading_modal.cancel': 'Cancel',
  'loading_modal.confirm': 'OK',

  'modal.confirm': 'Confirm',
  'modal.cancel': 'Cancel',

  'date_picker_modal.title': 'Choose a date',
  'date_picker_modal.cancel': 'Cancel',
  'date_picker_modal.confirm': 'Confirm',

  'section_header_date.please_input': 'Please Input',

  'section_header_time_interval.please_input': 'Please Input',
  'section_header_time_interval.confirm': 'Confirm',
  'section_header_time_interval.separator': '~',

  'bottom_toolbar.selected': 'Selected: ',
  'bottom_toolbar.confirm': 'Confirm',
  'bottom_toolbar.skip': 'Skip',

  'text_input.clear': 'Clear',
  'text_input.search': 'Search',

  'navigation_bar.back': 'Back',
  'navigation_bar.close': 'Close',

  'error_message.unknown_error': 'Unknown error!',

  'infinite_list.tap_to_load_more': 'Tap to load more',

  'refresh_control.refresh_success': 'Refresh Successful',

  no_data: 'No Data',
  loading: 'Loading',

  'page_control.page': 'Page {{page}} of {{count}}',

  'screen_loading_view.retry': 'Retry',

  'action_sheet_modal_open_map_app.title': 'Choose a map',
  'action_sheet_modal_open_map_app.always_use_this_map': 'Always use this map',
  'action_sheet_modal_open_map_app.baidu_map': 'Baidu Map',
  'action_sheet_modal_open_map_app.amap': 'AMap',
  'action_sheet_modal_open_map_app.tencent_map': 'Tencent Map',

  'image_picker_modal.take_photo': 'Take Photo',
  'image_picker_modal.choose_from_gallery': 'Choose from Gallery',
  'image_picker_modal.permission_required': 'Need to get your {{permission}} permission',
  'image_picker_modal.permission_purpose': 'For {{purpose}}',
  'image_picker_modal.confirm': 'Confirm',
  'image_picker_modal.cancel': 'Cancel',
  'image_picker_modal.no_permission': 'No {{permission}} permission',
  'image_picker_modal.request_permission_fail': 'Request {{permission}} permission failed',

  'privacy_agreement_modal.title': 'Privacy Policy',
  'privacy_agreement_modal.read_full_policy': 'Please read the complete ',
  'privacy_agreement_modal.policy_link': 'Privacy Policy',
  'privacy_agreement_modal.understand_details': ' to understand the details.',
  'privacy_agreement_modal.disagree': 'Disagree',
  'privacy_agreement_modal.agree_and_continue': 'Agree and Continue',

  'my_screen_header.edit_user': 'Edit User Information',

  ...roleSummaryTextsEnUS,
  ...homeBoardTextsEnUS,
  ...listCardTextsEnUS,
  ...scanResultTextsEnUS,
  ...outputRegistrationModeTextsEnUS,
  ...deliveryRouteTextsEnUS,
  ...productionCardTextsEnUS,
  ...orderAndCustomerCardTextsEnUS,
  ...deliveryAndInstallationCardTextsEnUS,
  ...stockAndPurchaseCardTextsEnUS,
  ...financeCardTextsEnUS,
  ...formItemTextsEnUS,
} as const;
