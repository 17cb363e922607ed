type QueryState<Data> = {status: string; data?: Data | null};
type Pages = {pages?: readonly {data?: unknown}[]};

const isEmptyList = (data: unknown) => Array.isArray(data) && data.length === 0;

/** Whether a query has loaded, and there is nothing. */
export function isNoData({status, data}: QueryState<unknown>) {
  return status === 'success' && (data === undefined || data === null || isEmptyList(data));
}

/** Whether a query that loads page by page has loaded, and there are no rows. */
export function isListNoData({status, data}: QueryState<Pages>) {
  if (status !== 'success') return false;
  if (!data?.pages) return true;
  const [first, ...others] = data.pages;
  return others.length === 0 && isEmptyList(first?.data);
}
