import {useState} from 'react';
import type {ScreenProps} from '@/core/navigation/routes';
import {CreationPage} from '@/documents/creation/CreateDocumentScreen';
import type {FinanceRoutes} from '../routes';
import {CreateZiJinJieChuJieRuDan} from './CreateZiJinJieChuJieRuDan';

/** Makes a loan, given or taken as the route says. */
export function CreateZiJinJieChuJieRuDanScreen({
  route,
}: ScreenProps<FinanceRoutes, 'CreateZiJinJieChuJieRuDan'>) {
  const [creater] = useState(() => new CreateZiJinJieChuJieRuDan(route.params.billType));
  return <CreationPage creater={creater} />;
}
