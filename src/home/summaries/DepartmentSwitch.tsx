import {useAppNavigation} from '@/core/navigation/useAppNavigation';
import {useScreenCallbackData} from '@/core/query/useScreenCallbackData';
import {LoginDataServiceUtils} from '@/core/state/LoginDataServiceUtils';
import {TLMyDepartmentService, type Department} from '@/core/state/TLMyDepartmentService';
import {MyDepartmentPicker} from '@/forms/pickers/values/departmentPickers';
import {useToast} from '@/ui/toasts/useToast';
import {HomeScreenTextAndSwitch} from './HomeScreenTextAndSwitch';

type DepartmentSwitchProps = {
  text: string;
  /** What the picker asks for. */
  title: string;
  /** Tells this switch's choice from those of other roles. */
  owner: string;
};

/** Chooses the department that the whole home screen covers, for all roles of the user. */
export function DepartmentSwitch({text, title, owner}: DepartmentSwitchProps) {
  const navigation = useAppNavigation();
  const toast = useToast();
  const queryKey = [owner, 'MyDepartmentPicker'];
  useScreenCallbackData<Department[]>(queryKey, ([department]) => {
    if (!department) return;
    const userKey = LoginDataServiceUtils.getUserUniqueId();
    TLMyDepartmentService.setDepartment(userKey, department).catch((error) => toast.showError(error));
  });
  const choose = () => {
    const {department} = TLMyDepartmentService;
    navigation.navigate('Picker', {
      picker: new MyDepartmentPicker(),
      queryKey,
      title,
      initialSelectedValues: department && [department],
    });
  };
  return <HomeScreenTextAndSwitch value={text} onPress={choose} />;
}
