import {useOpenScreen} from '@/core/navigation/useOpenScreen';
import type {TallySet} from '@/core/state/LoginData';
import {useTranslation} from '@/i18n/useTranslation';
import type {FormViewItemProps} from '@/forms/FormField';
import {FormFieldItems, type FormFieldItemsProps} from '@/forms/items/FormFieldItems';
import {TLFormItemList} from '@/forms/items/TLFormItemList';
import {FeiYongDanItemForm} from './FeiYongDanItemForm';
import type {BoundOrder, ExpenseItem} from './feiYongDanValues';

type FormFieldFeiYongItemProps = FormFieldItemsProps & {
  /** New lines begin with it. */
  bindedBusinessBill?: BoundOrder;
  /** Given where the lines may name orders of any of these. */
  allTallySets?: TallySet[];
};

/** What the money of an expense was spent for. */
export class FormFieldFeiYongItem extends FormFieldItems<ExpenseItem[], FormFieldFeiYongItemProps> {
  override getFormViewItem() {
    return FormViewItemFeiYongItems;
  }
}

function FormViewItemFeiYongItems(row: FormViewItemProps<FormFieldFeiYongItem>) {
  const {title, bindedBusinessBill, allTallySets} = row.formField.props;
  const {t} = useTranslation('components');
  const open = useOpenScreen();
  return (
    <TLFormItemList
      {...row}
      getText={({feeTypeName, cost, businessBill, remark}: ExpenseItem) => ({
        heading: feeTypeName,
        lines: [
          {title: t('expense_details.expense_label'), desc: cost, isFilledIn: true},
          {title: t('expense_details.business_code_label'), desc: businessBill?.billCode, isFilledIn: true},
          {title: t('expense_details.remarks_label'), desc: remark, isFilledIn: true},
        ],
      })}
      getEditor={(line) => ({
        title: t('expense_details.title'),
        form: new FeiYongDanItemForm(line, allTallySets),
      })}
      addButtons={[
        {
          title: t('expense_details.add_button', {title: title ?? t('expense_details.default_title')}),
          onPress: (queryKey) => open('CreateFeiYongDanItem', {queryKey, bindedBusinessBill, allTallySets}),
        },
      ]}
      onAdded={(line: ExpenseItem, lines) => [...lines, line]}
    />
  );
}
