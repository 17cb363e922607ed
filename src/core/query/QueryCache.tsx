import {QueryClientProvider} from '@tanstack/react-query';
import {useEffect, useState, type ReactNode} from 'react';
import {createQueryCacheClient} from './createQueryCacheClient';

/** Gives the screens below it a query cache, which ends with them: also what is kept fresh for minutes. */
export function QueryCache({children}: {children: ReactNode}) {
  const [client] = useState(createQueryCacheClient);
  useEffect(() => () => queueMicrotask(() => client.clear()), [client]); // once the screens have let go of it
  return <QueryClientProvider client={client}>{children}</QueryClientProvider>;
}
