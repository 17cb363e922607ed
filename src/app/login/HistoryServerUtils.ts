import {stored, type ServerAddress} from '@/core/state/stored';
import {WorkQueue} from '@/core/util/WorkQueue';

const changes = new WorkQueue();

/** The servers that were verified on this phone, the latest first. */
export class HistoryServerUtils {
  static async get() {
    return (await stored.historyServers.get()) ?? [];
  }

  static add(entry: ServerAddress) {
    return change((others) => [entry, ...others], entry);
  }

  static delete(entry: ServerAddress) {
    return change((others) => others, entry);
  }
}

/** Stores and gives the list that is made from the other entries. */
function change(toList: (others: ServerAddress[]) => ServerAddress[], {host, port}: ServerAddress) {
  return changes.run(async () => {
    const servers = await HistoryServerUtils.get();
    const next = toList(servers.filter((other) => other.host !== host || other.port !== port));
    await stored.historyServers.set(next);
    return next;
  });
}
