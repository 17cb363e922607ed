import {t} from '@/i18n/translate';
import {FormFieldValue, hidden} from '@/forms/fields/layoutFields';
import {Form} from '@/forms/Form';
import {FormFieldInnerBusi} from '../innerBusi/FormFieldInnerBusi';
import type {ExamineItem} from './ExamineOrderData';
import {FormFieldExamineYeWuDanWPList} from './FormFieldExamineYeWuDanWPList';

/** What the form gives back as it came. */
const carried: (keyof ExamineItem)[] = [
  ...([
    'id',
    'wcId',
    'wcName',
    'plan',
    'makeTypeName',
    'makeRequire',
    'amount',
    'cost',
    'unitPrice',
  ] as const),
  ...(['squareNum', 'specification', 'finishedContent', 'unit', 'imageSmall', 'imageBig'] as const),
  ...(['productName', 'priceType', 'deliAmount', 'setuAmount'] as const),
];

/** Settles the processes of one item, or of all items at a work centre. */
export class ExamineYeWuDanItemForm extends Form<ExamineItem<string>> {
  override getFields() {
    const {innerBusi, wpList, plan} = this.initialValues;
    return [
      ...hidden(...carried),
      innerBusi?.innerBusi === 'Y'
        ? new FormFieldInnerBusi({
            fieldName: 'innerBusi',
            title: t('business:examine_yewu_dan.inner_busi_title'),
          })
        : new FormFieldValue('innerBusi'),
      wpList?.length
        ? new FormFieldExamineYeWuDanWPList({
            fieldName: 'wpList',
            title: t('business:examine_yewu_dan.work_process_title'),
            canEditPlannedCompDate: plan === 'Y',
          })
        : new FormFieldValue('wpList'),
    ];
  }
}
