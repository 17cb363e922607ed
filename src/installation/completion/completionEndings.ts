import {createHTTPTask} from '@/core/net/createHTTPTask';
import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {textsBelow} from '@/i18n/textsBelow';
import type {InstallationOrder} from '../anZhuang/InstallationOrder';
import type {CompletionValues} from './AnZhuangWanGongForm';
import {getProgress, switchedOn} from './completionItems';
import {getStoredPhotos, toCompletionBody} from './completionValues';

const text = textsBelow('components:an_zhuang_wan_gong_view.operation');

/** What the user can do with a filled form. */
export type CompletionEnding = {
  send: (order: InstallationOrder, values: CompletionValues, isFromScanQrCode: boolean) => Promise<unknown>;
  /** Looks, after a lost answer, whether the order has what was sent; undefined where that can't be told. */
  isSaved: (
    sent: CompletionValues,
    current: InstallationOrder,
    before: InstallationOrder,
  ) => boolean | undefined;
  /** What the order has become, as far as that is known here. */
  getChanges?: (order: InstallationOrder, sent: CompletionValues) => Partial<InstallationOrder>;
  getTexts: () => {loading: string; success: string; fail: string};
};

export const saveAndComplete: CompletionEnding = {
  send: async (order, values, isFromScanQrCode) => {
    const {realDate, items} = values;
    const begun = items.filter(({switchValue}) => !switchValue);
    if (begun.length) await onlySave.send(order, {...values, items: begun}, isFromScanQrCode);
    const body = toCompletionBody(order, {...values, items: switchedOn(items)});
    const {promise} = isFromScanQrCode
      ? createHTTPTask(ServerEndpoints.anZhuangWanGongSaoMa, body)
      : createHTTPTask(ServerEndpoints.anZhuangWanGong, {
          ...body,
          eventType: 'COMP',
          realDate,
          cost: order.cost,
        });
    return promise;
  },
  isSaved: (sent, current, before) => {
    const isCompleted = switchedOn(sent.items).every(({id}) =>
      current.items?.some((item) => item.id === id && item.comp === 'Y'),
    );
    // Completed without our photos: then a colleague has done it meanwhile.
    return isCompleted && hasNewPhotos(sent, current, before) === false ? undefined : isCompleted;
  },
  getChanges: (order, {items}) => getProgress(order, new Set(switchedOn(items).map(({id}) => id)), 'Y'),
  getTexts: () => ({
    loading: text('completing'),
    success: text('completion_success'),
    fail: text('completion_fail'),
  }),
};

/** Stores the photos and the installers; all items stay open. */
export const onlySave: CompletionEnding = {
  send: (order, values) => {
    const {realDate} = values;
    const body = {...toCompletionBody(order, values), realDate, cost: order.cost};
    return createHTTPTask(ServerEndpoints.anZhuangSaveNotComplete, body).promise;
  },
  isSaved: hasNewPhotos,
  getTexts: () => ({loading: text('saving'), success: text('save_success'), fail: text('save_fail')}),
};

/** Whether the server has the added photos; undefined where none were added. */
function hasNewPhotos(sent: CompletionValues, current: InstallationOrder, before: InstallationOrder) {
  const known = getPhotoPaths(before);
  const added = toCompletionBody(before, sent).completionImages.filter(({filePath}) => !known.has(filePath));
  const stored = getPhotoPaths(current);
  return added.length ? added.every(({filePath}) => stored.has(filePath)) : undefined;
}

export const getPhotoPaths = (order: InstallationOrder) =>
  new Set(getStoredPhotos(order).map(({filePath}) => filePath));
