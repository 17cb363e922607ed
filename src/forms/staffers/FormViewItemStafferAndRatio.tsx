import {useNavigation} from '@react-navigation/native';
import {writePeopleWithShares, type SetupPerson} from '@/core/display/peopleWithShares';
import type {AppNavigation} from '@/core/navigation/routes';
import {useScreenCallbackData} from '@/core/query/useScreenCallbackData';
import {useTranslation} from '@/i18n/useTranslation';
import type {FormViewItemProps} from '../FormField';
import {TLFormItemValueRow} from '../rows/TLFormItemValueRow';
import type {FormFieldStafferAndRatio} from './FormFieldStafferAndRatio';

export function FormViewItemStafferAndRatio({
  formField: {props, fieldName},
  value = [],
  error,
  onChangeValue,
  onTouched,
}: FormViewItemProps<FormFieldStafferAndRatio>) {
  const {title, required, allowMultiSelect} = props;
  const {t} = useTranslation('components');
  const navigation = useNavigation<AppNavigation>();
  const change = (people: SetupPerson[] | undefined) => {
    onChangeValue(people);
    onTouched();
  };
  const queryKey = ['FormViewItemStafferAndRatio', fieldName];
  useScreenCallbackData<SetupPerson[]>(queryKey, change);
  return (
    <TLFormItemValueRow
      title={title}
      required={required}
      error={error}
      text={writePeopleWithShares(value).nameText}
      placeholder={t('form_view_item_staffer_and_ratio.please_select')}
      onPress={() =>
        navigation.navigate('StafferAndRatioPicker', {queryKey, initialData: value, title, allowMultiSelect})
      }
      onClear={() => change(undefined)}
    />
  );
}
