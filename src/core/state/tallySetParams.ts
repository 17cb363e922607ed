import type {TallySet} from './LoginData';

/** How a request names the tally sets that it covers. */
export const tallySetParams = (tallySets: TallySet[]) => ({
  tallySetIds: tallySets.map(({id}) => id).join(','),
  tallySet: tallySets.map(({name}) => name).join(','),
});
