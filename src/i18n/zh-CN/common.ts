import type {CommonDictionaryEnUS} from '../en-US/common';
import type {Translation} from '../TextKey';

export const CommonDictionaryZhCN: Translation<typeof CommonDictionaryEnUS> = {
  'image_picker.processing': '正在处理...',
  'image_picker.edit_image': '编辑图片',
  'image_picker.cancel': '取消',
  'image_picker.confirm': '确定',
  'document_types.song_huo_dan': '送货单',
  unlimited: '不限',
  default: '默认',
  confirm: '确定',
};
