/** Texts of the smallest components. */
export const generalComponentTextsEnUS = {
  'form_item.choose': 'Choose',
  'form_item.clear': 'Clear',
  'form_item.done': 'Done',
  'form_item.edit': 'Edit',
  'form_item.scan': 'Scan',
  'form_item.required': 'Required',
  'form_item.photo': 'Photo {{number}}',

  'document_list.select': 'Select',
  'document_list.end_selection': 'End Selection',
  'document_list.help': 'Help',

  'text_input.clear': 'Clear',
  'text_input.search': 'Search',

  'navigation_bar.back': 'Back',
  'navigation_bar.close': 'Close',

  loading: 'Loading',

  'page_control.page': 'Page {{page}} of {{count}}',

  'screen_loading_view.retry': 'Retry',
  'screen_error.message':
    "This can't be shown: the server's answer is not as expected. Try again, or go back.",
} as const;
