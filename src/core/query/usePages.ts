import {useInfiniteQuery, useQueryClient, type QueryKey} from '@tanstack/react-query';
import {useMemo} from 'react';

export type Page<Row> = {hasNextPage: boolean; data: Row[]};

type PagesOptions<Row> = {
  queryKey: QueryKey;
  /** Asks for one page; the first is 1. */
  load: (pageNum: number) => Promise<Page<Row>>;
  /** For how long the rows need no new request; without it a list that shows again loads again. */
  freshFor?: number;
};

/** A list that the server gives page by page, and what a view of it needs: `TLPagedList` draws it. */
export function usePages<Row>({queryKey, load, freshFor = 0}: PagesOptions<Row>) {
  const client = useQueryClient();
  const {data, error, isFetching, isFetchingNextPage, hasNextPage, fetchNextPage} = useInfiniteQuery({
    queryKey,
    queryFn: ({pageParam}) => load(pageParam),
    initialPageParam: 1,
    getNextPageParam: (last, pages) => (last.hasNextPage ? pages.length + 1 : undefined),
    staleTime: freshFor,
    gcTime: freshFor,
  });
  const rows = useMemo(() => data?.pages.flatMap((page) => page.data) ?? [], [data]);
  return {
    rows,
    error,
    isFetching,
    isFetchingNextPage,
    hasNextPage,
    loadMore: () => {
      if (hasNextPage && !isFetching) void fetchNextPage();
    },
    /** From the first page; an answer that is still on its way is not shown any more. */
    reload: () => client.resetQueries({queryKey, exact: true}),
  };
}

export type Pages<Row> = ReturnType<typeof usePages<Row>>;
