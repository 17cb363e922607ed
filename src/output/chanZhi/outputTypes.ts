import {t} from '@/i18n/translate';
import {ListPicker} from '@/forms/pickers/ListPicker';

/** What work is done for. The server stores these words, whatever the user's language is. */
const serverWords = {
  production: '制作',
  marketing: '营销',
  order_taking: '接单',
  order_following: '跟单',
  design: '设计',
  delivery: '送货',
  installation: '安装',
  debt_collection: '收欠费',
  other: '其他',
};

export type OutputType = keyof typeof serverWords;

export const getOutputTypeValue = (type: OutputType) => ({
  label: t(`business:output_types.${type}`),
  value: serverWords[type],
});

export const getOutputTypeValues = () => (Object.keys(serverWords) as OutputType[]).map(getOutputTypeValue);

export class OutputTypePicker extends ListPicker {
  readonly name = 'OutputTypePicker';

  protected getAll() {
    return getOutputTypeValues();
  }
}
