import {useState} from 'react';
import type {ScreenProps} from '@/core/navigation/routes';
import {useScreenResult} from '@/core/query/useScreenResult';
import {useTranslation} from '@/i18n/useTranslation';
import {fillForm, pickValue} from '@/documents/creation/creationSteps';
import {getBusinessBillWithYeWuListWorkCenter} from '@/orders/select/YeWuListWorkCenter';
import {Wizard} from '@/ui/Wizard';
import type {FinanceRoutes} from '../routes';
import {FeeTypePicker} from './FeeTypePicker';
import {FeiYongDanItemForm} from './FeiYongDanItemForm';
import type {ExpenseItem} from './feiYongDanValues';

/** Adds a line to an expense: first its type, then how much. */
export function CreateFeiYongDanItemScreen({route}: ScreenProps<FinanceRoutes, 'CreateFeiYongDanItem'>) {
  const {queryKey, bindedBusinessBill: order, allTallySets} = route.params;
  const {t} = useTranslation('screens');
  const handBack = useScreenResult<ExpenseItem>(queryKey);
  const [line, setLine] = useState<ExpenseItem>({
    businessBill: getBusinessBillWithYeWuListWorkCenter(order?.id, order?.billCode),
  });
  return (
    <Wizard
      title={t('create_fei_yong_dan_item.title')}
      steps={{
        fee_type: {
          label: t('create_fei_yong_dan_item.steps.fee_type'),
          view: pickValue(
            () => new FeeTypePicker(),
            ({value, label}) => setLine({...line, feeTypeId: Number(value), feeTypeName: label}),
          ),
        },
        confirm_info: {
          label: t('create_fei_yong_dan_item.steps.confirm_info'),
          startsWith: JSON.stringify(line),
          view: fillForm(() => new FeiYongDanItemForm(line, allTallySets), handBack),
        },
      }}
    />
  );
}
