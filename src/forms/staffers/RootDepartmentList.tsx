import {FlatList} from 'react-native';
import type {DepartmentRecord} from '@/core/state/referenceLists';
import {TLDefaultListFooter} from '@/ui/lists/TLDefaultListFooter';
import {TLRefreshControl} from '@/ui/lists/TLRefreshControl';
import {SimpleScreenLoadingView} from '@/ui/SimpleScreenLoadingView';
import {TLErrorMessage} from '@/ui/TLErrorMessage';
import {RootDepartmentListHeader} from './RootDepartmentListHeader';
import {DepartmentItem} from './StafferItem';
import type {useDepartment} from './staffQueries';

type RootDepartmentListProps = {
  departments: ReturnType<typeof useDepartment>;
  rootDepartmentId?: number;
  onPressDepartment: (department: DepartmentRecord) => void;
};

/** The first page of the staff chooser. */
export function RootDepartmentList({
  departments: {data = [], error, isLoading, refetch},
  rootDepartmentId,
  onPressDepartment,
}: RootDepartmentListProps) {
  const roots = data.filter(({id, parentId}) => (rootDepartmentId ? id === rootDepartmentId : !parentId));
  return (
    <FlatList
      data={roots}
      keyExtractor={({id}) => String(id)}
      renderItem={({item}) => <DepartmentItem department={item} onPressDepartment={onPressDepartment} />}
      keyboardShouldPersistTaps="handled"
      ListHeaderComponent={RootDepartmentListHeader}
      ListEmptyComponent={
        isLoading ? (
          <SimpleScreenLoadingView />
        ) : (
          <TLErrorMessage error={error} onRetry={() => void refetch()} />
        )
      }
      ListFooterComponent={TLDefaultListFooter}
      refreshControl={<TLRefreshControl refetchFn={refetch} />}
    />
  );
}
