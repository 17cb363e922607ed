import type {DepartmentRecord} from '@/core/state/referenceLists';
import {useTranslation} from '@/i18n/useTranslation';
import {TLPagedList} from '@/ui/lists/TLPagedList';
import {TLOptionItem, TLOptionItemEmptyIcon} from '@/ui/rows/TLOptionItem';
import {SimpleScreenLoadingView} from '@/ui/SimpleScreenLoadingView';
import {GoBackIcon} from './stafferIcons';
import {DepartmentItem, StafferItem} from './StafferItem';
import {useStafferListData} from './staffQueries';

type StafferListProps = {
  department: DepartmentRecord;
  departments: DepartmentRecord[];
  onPressDepartment: (department: DepartmentRecord) => void;
  onPressBack: () => void;
};

/** One department: those below it, and its own staff. */
export function StafferList({department, departments, onPressDepartment, onPressBack}: StafferListProps) {
  const {t} = useTranslation('components');
  const pages = useStafferListData({departmentId: department.id, includeSub: 'N'});
  const below = pages.isLoading ? [] : departments.filter(({parentId}) => parentId === department.id);
  const header = (
    <>
      <TLOptionItem
        title={t('staffer_picker.back_to_previous')}
        leftIcon={GoBackIcon}
        onPress={onPressBack}
      />
      {below.map((row) => (
        <DepartmentItem key={row.id} department={row} onPressDepartment={onPressDepartment} />
      ))}
    </>
  );
  return (
    <TLPagedList
      pages={pages}
      keyOf={({id}) => String(id)}
      renderRow={(staffer) => <StafferItem staffer={staffer} leftIcon={TLOptionItemEmptyIcon} />}
      header={header}
      skeleton={<SimpleScreenLoadingView />}
      emptyView={below.length ? null : undefined}
      tellsOfRefresh
    />
  );
}
