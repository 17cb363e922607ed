import type {QueryClient, QueryKey} from '@tanstack/react-query';

/**
 * For data that has changed on the server: what is shown of it stays until the new answer is there, and what nobody looks
 * at waits until somebody does. An answer that is still on its way may be older than the change: it is given up.
 */
export async function askAgain(client: QueryClient, queryKey: QueryKey) {
  await client.cancelQueries({queryKey, exact: true});
  await client.invalidateQueries({queryKey, exact: true});
}
