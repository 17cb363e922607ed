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

  'lost_answer.title': 'No Answer',
  'lost_answer.notDone': '{{reason}}\nThe server shows no change so far. You can try again.',
  'lost_answer.underWay':
    '{{reason}}\nThe server shows no change so far, but may still be at work on it. Please wait a minute before you try again.',
  'lost_answer.unseen':
    '{{reason}}\nThe server may have done it all the same. Try again here once there is a connection: nothing is done twice.',
  'lost_answer.unknown':
    '{{reason}}\nThe server may have done it all the same. Please look at the latest state before you try again.',
  'lost_answer.unknownInList':
    '{{reason}}\nThe server may have done it all the same. Please look into the list “{{list}}” before you try again.',

  'page_control.page': 'Page {{page}} of {{count}}',

  'screen_loading_view.retry': 'Retry',
  'screen_error.message':
    "This can't be shown: the server's answer is not as expected. Try again, or go back.",
} as const;
