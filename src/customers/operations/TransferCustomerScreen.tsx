import {useState} from 'react';
import type {ScreenProps} from '@/core/navigation/routes';
import {createHTTPTask} from '@/core/net/createHTTPTask';
import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import type {StafferRecord} from '@/core/state/referenceLists';
import {useTranslation} from '@/i18n/useTranslation';
import type {OperationScreenParams} from '@/documents/operations/DocumentOperationRouter';
import {useChangeDocument} from '@/documents/operations/useChangeDocument';
import {StafferPickerView} from '@/forms/staffers/StafferPickerView';
import {TLScreen} from '@/ui/TLScreen';
import type {Customer} from '../Customer';
import {CustomerDetail} from '../CustomerDetail';
import type {CustomerRoutes} from '../routes';

/** The owner is ticked at first. */
export type TransferCustomerScreenParams = OperationScreenParams<Customer> & {initialPersonId?: number};

/** Gives a customer to the colleague whom the user presses. */
export function TransferCustomerScreen({route}: ScreenProps<CustomerRoutes, 'TransferCustomer'>) {
  const {operation, target, initialPersonId} = route.params;
  const {t} = useTranslation('screens');
  const {overlay, changeDocument} = useChangeDocument();
  const [owners, setOwners] = useState(initialPersonId ? [{id: initialPersonId}] : []);

  const transferTo = ({id: managerId, stafferName: managerName}: StafferRecord) => {
    const name = {name: managerName};
    setOwners([{id: managerId}]);
    changeDocument({
      target,
      type: operation.type,
      changes: {managerId, managerName},
      detail: new CustomerDetail(),
      send: () => createHTTPTask(ServerEndpoints.transferCustomer, {id: target.id, managerId, managerName}),
      loading: t('workbench.transfer_customer.transferring_to', name),
      success: t('workbench.transfer_customer.transfer_success', name),
      fail: t('workbench.transfer_customer.transfer_failed'),
    });
  };

  return (
    <TLScreen title={t('workbench.transfer_customer.title')} overlay={overlay}>
      <StafferPickerView selectedStaffers={owners} onPressStaffer={transferTo} />
    </TLScreen>
  );
}
