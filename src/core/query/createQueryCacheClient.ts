import {QueryClient} from '@tanstack/react-query';

/** Keeps nothing: a screen that asks loads anew, and a failed load is for the user to repeat. */
export function createQueryCacheClient() {
  return new QueryClient({
    defaultOptions: {
      queries: {
        staleTime: 0,
        gcTime: 0,
        retry: false,
        // A browser's idea of being offline, or its window's focus, neither holds back nor sends a request.
        networkMode: 'always',
        refetchOnWindowFocus: false,
        refetchOnReconnect: false,
      },
      mutations: {gcTime: 0, networkMode: 'always'},
    },
  });
}
