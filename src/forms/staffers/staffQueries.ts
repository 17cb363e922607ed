import {useQuery} from '@tanstack/react-query';
import {createHTTPTask} from '@/core/net/createHTTPTask';
import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {usePages, type Page} from '@/core/query/usePages';
import {getRows, type DepartmentRecord, type StafferRecord} from '@/core/state/referenceLists';

/** Departments and staff change rarely: walking through them asks the server only once in this time. */
const FRESH_FOR = 300_000;

/** All departments, or one with those below it. */
export function useDepartment(rootDepartmentId?: number) {
  return useQuery({
    queryKey: ['Department', rootDepartmentId],
    queryFn: () =>
      getRows<DepartmentRecord>(
        rootDepartmentId
          ? `${ServerEndpoints.queryMyDepartment}/${rootDepartmentId}`
          : ServerEndpoints.queryAllDepartment,
      ),
    staleTime: FRESH_FOR,
    gcTime: FRESH_FOR,
  });
}

type StafferListParams = {
  departmentId?: number;
  /** "N" leaves out the staff of the departments below. */
  includeSub?: 'Y' | 'N';
  searchKey?: string;
  pageSize?: number;
};

export function useStafferListData(params: StafferListParams) {
  return usePages({
    queryKey: ['StafferListData', params],
    load: async (pageNum): Promise<Page<StafferRecord>> => {
      const {promise} = createHTTPTask<{rows?: StafferRecord[] | null; hasNextPage?: boolean} | null>(
        ServerEndpoints.stafferList,
        {pageSize: 20, ...params, pageNum},
      );
      const answer = await promise;
      return {data: answer?.rows ?? [], hasNextPage: answer?.hasNextPage === true};
    },
    freshFor: FRESH_FOR,
  });
}
