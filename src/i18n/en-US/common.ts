export const CommonDictionaryEnUS = {
  'image_picker.processing': 'Processing...',
  'image_picker.edit_image': 'Edit Image',
  'image_picker.cancel': 'Cancel',
  'image_picker.confirm': 'Confirm',
  'document_types.song_huo_dan': 'Delivery Order',
  unlimited: 'Unlimited',
  default: 'Default',
  confirm: 'Confirm',
} as const;
