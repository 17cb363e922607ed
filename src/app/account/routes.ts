import {defineRoutes} from '@/core/navigation/routes';
import {EditQueryTallysetScreen} from './EditQueryTallysetScreen';
import {EditUserScreen} from './EditUserScreen';
import {ModifyPasswordScreen} from './ModifyPasswordScreen';
import {OperationListScreen} from './OperationListScreen';

export type AccountRoutes = {
  EditUser: undefined;
  ModifyPassword: undefined;
  EditQueryTallyset: undefined;
  OperationList: undefined;
};

export const accountRoutes = defineRoutes<AccountRoutes>({
  EditUser: () => EditUserScreen,
  ModifyPassword: () => ModifyPasswordScreen,
  EditQueryTallyset: () => EditQueryTallysetScreen,
  OperationList: () => OperationListScreen,
});
