import {useQuery} from '@tanstack/react-query';
import type {AccessoryModel} from '@/core/files/AccessoryModel';
import {createHTTPTask} from '@/core/net/createHTTPTask';
import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {untilAborted} from '@/core/query/untilAborted';

/** The files attached to something that is no document, such as a customer ("ESTABLISHMENT"). */
export const requestAccessory = (agentId: number, agentType: string) =>
  createHTTPTask<AccessoryModel[] | null>(
    `${ServerEndpoints.queryAccessory}/${agentType}/${agentId}`,
    undefined,
    'get',
  );

export function useAccessory(agentId: number, agentType: string) {
  return useQuery({
    queryKey: ['accessory', agentId, agentType],
    queryFn: async ({signal}) => (await untilAborted(requestAccessory(agentId, agentType), signal)) ?? [],
    staleTime: 'static', // a reload would wipe what the user has picked
  });
}
