/** The login form, the server it talks to, and the agreement to the privacy policy. */
export const loginTextsEnUS = {
  'form_view.login_checkboxes.remember_account': 'Remember Account and Password',
  'form_view.login_checkboxes.agree': 'Agree',
  'form_view.login_checkboxes.privacy_policy': ' Privacy Policy',
  'form_view.paste_server_info.placeholder':
    "Please paste the server address from your computer's browser address bar here. For example: http://192.168.1.100:8080 or https://erp.example.com:8443",
  'form_view.paste_server_info.paste_and_parse': 'Paste & Parse Server Address',
  'form_view.paste_server_info.clear': 'Clear',
  'form_view.paste_server_info.parse': 'Parse',
  'form_view.show_password': 'Show password',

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

  'privacy_agreement_modal.title': 'Privacy Policy',
  'privacy_agreement_modal.read_full_policy': 'Please read the complete ',
  'privacy_agreement_modal.policy_link': 'Privacy Policy',
  'privacy_agreement_modal.understand_details': ' to understand the details.',
  'privacy_agreement_modal.disagree': 'Disagree',
  'privacy_agreement_modal.agree_and_continue': 'Agree and Continue',
} as const;
