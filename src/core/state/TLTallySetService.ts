import {createServiceHook} from './createServiceHook';
import type {TallySet} from './LoginData';
import {StatefulService} from './StatefulService';
import {stored} from './stored';

export type TallySetSetting = {tallyId: number; isActive: boolean};

/** The user's tally sets (account sets) and those that queries cover: every POST names the active ones. */
class TallySetService extends StatefulService<{allTallySet: TallySet[]; activeTallySet: TallySet[]}> {
  constructor() {
    super({allTallySet: [], activeTallySet: []});
  }

  get allTallySet() {
    return this.state.allTallySet;
  }

  get activeTallySet() {
    return this.state.activeTallySet;
  }

  /**
   * A tally set that the stored settings don't know was granted since, and is active. Nobody chooses none: who has lost
   * all that they had chosen gets the others.
   */
  load(userKey: string, allTallySet: TallySet[]) {
    return this.become(async () => {
      const settings = (await stored.tallySetSettings.get(userKey)) ?? [];
      const isActive = ({id}: TallySet) => {
        const listed = settings.filter(({tallyId}) => tallyId === id);
        return !listed.length || listed.some((setting) => setting.isActive);
      };
      const active = allTallySet.filter(isActive);
      return {allTallySet, activeTallySet: active.length ? active : allTallySet};
    });
  }

  setActiveTallySet(userKey: string, activeTallySet: TallySet[]) {
    return this.become(async () => {
      const {allTallySet} = this.state;
      const activeIds = new Set(activeTallySet.map(({id}) => id));
      const settings = allTallySet.map(({id}) => ({tallyId: id, isActive: activeIds.has(id)}));
      await stored.tallySetSettings.set(settings, userKey);
      return {allTallySet, activeTallySet};
    });
  }
}

export const TLTallySetService = new TallySetService();

export const useTallySet = createServiceHook(
  TLTallySetService,
  'changed',
  () => TLTallySetService.activeTallySet,
);
