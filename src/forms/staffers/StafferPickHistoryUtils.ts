import {LoginDataServiceUtils} from '@/core/state/LoginDataServiceUtils';
import type {StafferRecord} from '@/core/state/referenceLists';
import {stored} from '@/core/state/stored';
import {WorkQueue} from '@/core/util/WorkQueue';

const MAX_ENTRIES = 10;

const additions = new WorkQueue();

/** The staff that the user has picked lately, the latest first. */
export class StafferPickHistoryUtils {
  static async get(userKey = LoginDataServiceUtils.getUserUniqueId()) {
    return (await stored.stafferPickHistory.get(userKey)) ?? [];
  }

  static add(staffer: StafferRecord) {
    const userKey = LoginDataServiceUtils.getUserUniqueId(); // by its turn another user may have logged in
    return additions.run(async () => {
      const others = (await StafferPickHistoryUtils.get(userKey)).filter(({id}) => id !== staffer.id);
      const history = [staffer, ...others].slice(0, MAX_ENTRIES);
      await stored.stafferPickHistory.set(history, userKey);
      return history;
    });
  }
}
