import {NumberUtils} from '@/core/util/NumberUtils';
import {textsBelow} from '@/i18n/textsBelow';
import {FormFieldBillItems} from '../lines/FormFieldBillItems';
import {TiaoZhangDanItemForm} from './TiaoZhangDanItemForm';
import type {AdjustmentLine} from './tiaoZhangDanItemConverters';

const text = textsBelow('components:form_view_item_tiao_zhang_items');

/** The bills that an adjustment is about. */
export class FormFieldTiaoZhangItems extends FormFieldBillItems<AdjustmentLine> {
  override getItemText({businessBillCode, thisCost = 0, content}: AdjustmentLine) {
    return {
      heading: businessBillCode,
      desc: text('this_adjustment') + NumberUtils.toString(thisCost),
      lines: [{title: text('summary'), desc: content}],
    };
  }

  override getItemEditor(line: AdjustmentLine) {
    return {title: text('adjust_detail'), form: new TiaoZhangDanItemForm(line)};
  }
}
