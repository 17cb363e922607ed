import {useInfiniteQuery, useQueryClient, type QueryKey} from '@tanstack/react-query';
import {useMemo} from 'react';

export type Page<Row> = {hasNextPage: boolean; data: Row[]};

type PagesOptions<Loaded> = {
  queryKey: QueryKey;
  /** Asks for one page; the first is 1. `signal` is for requests that can be given up. */
  load: (pageNum: number, loaded: Loaded[], signal: () => AbortSignal) => Promise<Loaded>;
  /** For how long the rows need no new request; without it a list that shows again loads again. */
  freshFor?: number;
};

type Rows<Loaded extends Page<unknown>> = Loaded['data'][number][];

/** A list that the server gives page by page, and what a view of it needs: `TLPagedList` draws it. */
export function usePages<Loaded extends Page<unknown>>({queryKey, load, freshFor = 0}: PagesOptions<Loaded>) {
  const client = useQueryClient();
  const options = {
    queryKey,
    // A query whose signal is read is cancelled when its view closes: `load` decides whether it reads it.
    queryFn: (query: {pageParam: Loaded[]; signal: AbortSignal}): Loaded | Promise<Loaded> =>
      load(query.pageParam.length + 1, query.pageParam, () => query.signal),
    initialPageParam: [] as Loaded[],
    getNextPageParam: (last: Loaded, pages: Loaded[]) => (last.hasNextPage ? pages : undefined),
    staleTime: freshFor,
    gcTime: freshFor,
  };
  const {
    data,
    error,
    isLoading,
    isFetching,
    isFetchingNextPage,
    isFetchNextPageError,
    hasNextPage,
    fetchNextPage,
    refetch,
  } = useInfiniteQuery(options);
  const rows = useMemo(() => data?.pages.flatMap((page) => page.data as Rows<Loaded>) ?? [], [data]);
  const lacksMore = isFetchNextPageError && rows.length > 0;
  return {
    rows,
    pages: data?.pages,
    error: lacksMore ? null : error,
    /** Why the next page has not come. What was loaded stays, and `loadMore` tries again. */
    moreError: lacksMore ? error : null,
    /** Nothing has come yet. */
    isLoading,
    isFetching,
    isFetchingNextPage,
    hasNextPage,
    loadMore: () => {
      if (!hasNextPage || isFetchingNextPage) return;
      const goOn = () => fetchNextPage({cancelRefetch: false});
      // Loaded pages that are being asked for again come first. Where they fail, the error stays in sight.
      const update = client.getQueryCache().find({queryKey})?.promise;
      void (update ? update.then(goOn, () => {}) : goOn());
    },
    /** The loaded pages once more; the rows stay until then, and if it fails. */
    refetch,
    /**
     * One page once more. The others need no request: they stay as `keep` has them behind those before them. Tells
     * whether the page has changed.
     */
    async renew(place: number, keep: (page: Loaded, loaded: Loaded[]) => Loaded) {
      const queryFn: typeof options.queryFn = (query) => {
        const loaded = query.pageParam;
        const held = data?.pages[loaded.length];
        return held && loaded.length !== place ? keep(held, loaded) : options.queryFn(query);
      };
      const renewed = await client.fetchInfiniteQuery({...options, queryFn}).catch(() => data); // `error` says why
      return renewed?.pages[place] !== data?.pages[place];
    },
    /** From the first page; an answer that is still on its way is not shown any more. */
    reload: () => client.resetQueries({queryKey, exact: true}),
  };
}

export type Pages<Row> = ReturnType<typeof usePages<Page<Row>>>;
