import {useState} from 'react';
import type {ScreenProps} from '@/core/navigation/routes';
import {CreationPage} from '@/documents/creation/CreateDocumentScreen';
import type {CustomerRoutes} from '../routes';
import {CreateCustomer} from './CreateCustomer';

export function CreateCustomerScreen({route}: ScreenProps<CustomerRoutes, 'CreateCustomer'>) {
  const [creater] = useState(() => new CreateCustomer(route.params.customerType));
  return <CreationPage creater={creater} />;
}
