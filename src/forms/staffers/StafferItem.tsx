import {createContext, useContext, type ReactNode} from 'react';
import type {DepartmentRecord, StafferRecord} from '@/core/state/referenceLists';
import {useTranslation} from '@/i18n/useTranslation';
import {TLOptionItem, TLOptionItemEmptyIcon, TLOptionItemSelectedIcon} from '@/ui/rows/TLOptionItem';
import {DepartmentIcon} from './stafferIcons';

/** What every row of a chooser needs. `press` stays the same function, for rows keep the first that they get. */
export const StafferChoiceContext = createContext<{
  selectedIds: ReadonlySet<number>;
  press: (staffer: StafferRecord) => void;
}>({selectedIds: new Set(), press: () => {}});

type StafferItemProps = {staffer: StafferRecord; title?: string; leftIcon?: () => ReactNode};

/** A staff member to choose, with a tick once chosen. */
export function StafferItem({staffer, title = staffer.stafferName, leftIcon}: StafferItemProps) {
  const {t} = useTranslation('components');
  const {selectedIds, press} = useContext(StafferChoiceContext);
  const isSelected = staffer.id !== 0 && selectedIds.has(staffer.id); // 0 is a user who is not on the staff
  return (
    <TLOptionItem
      title={title || t('staffer_picker.anonymous')}
      leftIcon={leftIcon}
      rightIcon={isSelected ? TLOptionItemSelectedIcon : TLOptionItemEmptyIcon}
      extraData={staffer}
      onPress={() => press(staffer)}
    />
  );
}

type DepartmentItemProps = {
  department: DepartmentRecord;
  onPressDepartment: (department: DepartmentRecord) => void;
};

export function DepartmentItem({department, onPressDepartment}: DepartmentItemProps) {
  return (
    <TLOptionItem
      title={department.departmentName}
      leftIcon={DepartmentIcon}
      extraData={department}
      onPress={() => onPressDepartment(department)}
    />
  );
}
