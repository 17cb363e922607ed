import {nameWithDepartment} from '@/core/util/joinedTexts';
import {TLPagedList} from '@/ui/lists/TLPagedList';
import {SimpleScreenLoadingView} from '@/ui/SimpleScreenLoadingView';
import {StafferItem} from './StafferItem';
import {useStafferListData} from './staffQueries';

/** The staff of the whole company whose names match. */
export function SearchResult({searchKey}: {searchKey: string}) {
  return (
    <TLPagedList
      pages={useStafferListData({searchKey})}
      keyOf={({id}) => String(id)}
      renderRow={(staffer) => (
        <StafferItem
          staffer={staffer}
          title={nameWithDepartment(staffer.stafferName, staffer.departmentName)}
        />
      )}
      skeleton={<SimpleScreenLoadingView />}
      tellsOfRefresh
    />
  );
}
