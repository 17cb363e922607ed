import type {Params} from '@/core/net/SimpleHTTPService';
import type {MultipleDocumentListEntry} from '@/documents/lists/MultipleDocumentListScreenView';

/** Tasks in tabs. `originType` is "HOME" when a board of the home screen asks for them. */
export type TaskTabsParams = {initialIndex?: number; initialParams?: Params; originType?: string};

/** All tabs tell the server who asks; only the one that is meant begins with what the caller wants to see. */
export const toTaskTabs = (
  tabs: MultipleDocumentListEntry[],
  {initialIndex, initialParams, originType}: TaskTabsParams,
) =>
  tabs.map((tab, index) => ({
    ...tab,
    initialParams: {originType, ...(index === initialIndex && initialParams)},
  }));
