import {useOpenScreen} from '@/core/navigation/useOpenScreen';
import {useTranslation} from '@/i18n/useTranslation';
import type {FormViewItemProps} from '@/forms/FormField';
import {TLFormItemList} from '@/forms/items/TLFormItemList';
import {ChanZhiDanItemForm} from './ChanZhiDanItemForm';
import type {ChanZhiDanItemValues} from './chanZhiDanValues';
import type {FormFieldChanZhiItems} from './FormFieldChanZhiItems';

export function FormViewItemChanZhiItems(row: FormViewItemProps<FormFieldChanZhiItems>) {
  const {title = '', initialData, initialDepartment} = row.formField.props;
  const {t} = useTranslation('components');
  const open = useOpenScreen();
  return (
    <TLFormItemList
      {...row}
      getText={(item) => ({
        heading: item.stafferName,
        lines: [
          {title: t('chan_zhi_dan_item.type_label'), desc: item.ovTypeName},
          {title: t('chan_zhi_dan_item.project_label'), desc: item.ovStandard},
          {title: t('chan_zhi_dan_item.description_label'), desc: item.description, isFilledIn: true},
          {title: t('chan_zhi_dan_item.unit_label'), desc: item.unit, isFilledIn: true},
          {title: t('chan_zhi_dan_item.amount_label'), desc: item.amount, isFilledIn: true},
          {title: t('chan_zhi_dan_item.unit_price_label'), desc: item.unitPrice, isFilledIn: true},
        ],
      })}
      getEditor={(item) => ({
        title: t('chan_zhi_dan_item.detail_title'),
        form: new ChanZhiDanItemForm(item),
      })}
      addButtons={[
        {
          title: t('chan_zhi_dan_item.add_button', {title}),
          onPress: (queryKey) => open('CreateChanZhiDanItem', {queryKey, initialDepartment, initialData}),
        },
      ]}
      onAdded={(item: ChanZhiDanItemValues, items) => [...items, item]}
    />
  );
}
