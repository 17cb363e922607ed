import {useState} from 'react';
import type {ScreenProps} from '@/core/navigation/routes';
import {createHTTPTask} from '@/core/net/createHTTPTask';
import type {StafferRecord} from '@/core/state/referenceLists';
import type {PickerValue} from '@/core/util/PickerValue';
import {useTranslation} from '@/i18n/useTranslation';
import {useChangeDocument} from '@/documents/operations/useChangeDocument';
import {PickerView} from '@/forms/pickers/PickerView';
import {StafferPicker} from '@/forms/staffers/StafferPicker';
import {TLScreen} from '@/ui/TLScreen';
import type {ProductionRoutes} from '../routes';
import {RenWuDetail} from './RenWuDetail';
import {taskIds} from './taskOperations';

/** Hands a task to somebody else who may do its process: a press on the name is enough. */
export function TransferTaskScreen({route}: ScreenProps<ProductionRoutes, 'TransferTask'>) {
  const {operation, target} = route.params;
  const {t} = useTranslation('screens');
  const {overlay, changeDocument} = useChangeDocument();
  const [{picker, params, maker}] = useState(() => ({
    picker: new StafferPicker(t('transfer_task.query_staff_with_access')),
    params: {procId: target.procId},
    maker: [{label: target.makerName ?? '', value: target.makerId}],
  }));

  const transferTask = ({value, extra}: PickerValue<StafferRecord>) =>
    changeDocument({
      target,
      type: operation.type,
      send: () =>
        createHTTPTask('/v1/api/business/task/transfer', {...taskIds(target), stafIds: String(value)}),
      changes: {makerId: Number(value), makerName: extra?.stafferName},
      detail: new RenWuDetail(),
      loading: t('transfer_task.transferring'),
      success: t('transfer_task.transfer_success'),
      fail: t('transfer_task.transfer_failed'),
    });

  return (
    <TLScreen title={t('transfer_task.title')} overlay={overlay}>
      <PickerView picker={picker} params={params} selectedValues={maker} onValuePressed={transferTask} />
    </TLScreen>
  );
}
