import {useQuery} from '@tanstack/react-query';
import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {usePages} from '@/core/query/usePages';
import {getPage, getRows, type DepartmentRecord, type StafferRecord} from '@/core/state/referenceLists';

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
    load: (pageNum) =>
      getPage<StafferRecord>(ServerEndpoints.stafferList, {pageSize: 20, ...params, pageNum}),
    freshFor: FRESH_FOR,
  });
}
