import {useState} from 'react';
import type {ScreenProps} from '@/core/navigation/routes';
import {CreationPage} from '@/documents/creation/CreateDocumentScreen';
import type {FinanceRoutes} from '../routes';
import {CreateFeiYongDan} from './CreateFeiYongDan';

/** A new expense, perhaps for the sales order from which the user came. */
export function CreateFeiYongDanScreen({route}: ScreenProps<FinanceRoutes, 'CreateFeiYongDan'>) {
  const [creater] = useState(() => new CreateFeiYongDan(route.params));
  return <CreationPage creater={creater} />;
}
