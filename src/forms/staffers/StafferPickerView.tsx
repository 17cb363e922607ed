import {useMemo, useState} from 'react';
import {View} from 'react-native';
import type {DepartmentRecord, StafferRecord} from '@/core/state/referenceLists';
import {tidyText} from '@/core/util/tidyText';
import {useLatest} from '@/core/util/useLatest';
import {useTranslation} from '@/i18n/useTranslation';
import {TLSearchBar} from '@/ui/rows/TLSearchBar';
import {useAppTheme} from '@/ui/theme/useAppTheme';
import {RootDepartmentList} from './RootDepartmentList';
import {SearchResult} from './SearchResult';
import {StafferChoiceContext} from './StafferItem';
import {StafferList} from './StafferList';
import {StafferPickHistoryUtils} from './StafferPickHistoryUtils';
import {useDepartment} from './staffQueries';

type StafferPickerViewProps = {
  /** Where the chooser opens. */
  initialDepartment?: Pick<DepartmentRecord, 'id'>;
  /** Offers only this department and those below it. */
  rootDepartmentId?: number;
  searchBarPlaceholder?: string;
  canSearch?: boolean;
  selectedStaffers?: Pick<StafferRecord, 'id'>[];
  onPressStaffer: (staffer: StafferRecord) => void;
};

/** Chooses staff: the user and those picked lately, then department by department, or by a search. */
export function StafferPickerView({
  initialDepartment,
  rootDepartmentId,
  searchBarPlaceholder,
  canSearch = true,
  selectedStaffers,
  onPressStaffer,
}: StafferPickerViewProps) {
  const {t} = useTranslation('components');
  const {colors} = useAppTheme();
  const [text, setText] = useState('');
  const [searchKey, setSearchKey] = useState('');
  const departments = useDepartment(rootDepartmentId);
  const {data: allDepartments = []} = departments;
  const [walked, setWalked] = useState<DepartmentRecord[]>();
  const path = walked ?? allDepartments.filter(({id}) => id === initialDepartment?.id);
  const department = path.at(-1);
  const open = (next: DepartmentRecord) => setWalked([...path, next]);

  const latestPress = useLatest(onPressStaffer);
  const choice = useMemo(
    () => ({
      selectedIds: new Set(selectedStaffers?.map(({id}) => id)),
      press: (staffer: StafferRecord) => {
        StafferPickHistoryUtils.add(staffer).catch(() => {}); // the pick counts all the same
        latestPress.current(staffer);
      },
    }),
    [selectedStaffers, latestPress],
  );
  return (
    <StafferChoiceContext value={choice}>
      <View style={{flex: 1, backgroundColor: colors.GroupedBackgroundColor}}>
        {canSearch && (
          <TLSearchBar
            hasDivider
            placeholder={searchBarPlaceholder ?? t('staffer_picker.search.placeholder')}
            value={text}
            onChangeText={setText}
            onEndEditing={(typed) => setSearchKey(tidyText(typed))}
            onClearText={() => {
              setText('');
              setSearchKey('');
            }}
          />
        )}
        {searchKey ? (
          <SearchResult key={searchKey} searchKey={searchKey} />
        ) : department ? (
          <StafferList
            key={department.id}
            department={department}
            departments={allDepartments}
            onPressDepartment={open}
            onPressBack={() => setWalked(path.slice(0, -1))}
          />
        ) : (
          <RootDepartmentList
            departments={departments}
            rootDepartmentId={rootDepartmentId}
            onPressDepartment={open}
          />
        )}
      </View>
    </StafferChoiceContext>
  );
}
