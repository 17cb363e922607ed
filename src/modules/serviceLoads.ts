import {WorkQueue} from '@/core/util/WorkQueue';

/** A log-in, changed privileges and a role switch fill the same services: they take turns, so that none mix. */
export const serviceLoads = new WorkQueue();
