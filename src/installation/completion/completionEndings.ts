import {imageDatasToUploadSuccessResults} from '@/core/files/UploadSuccessResultUtils';
import {createHTTPTask} from '@/core/net/createHTTPTask';
import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {textsBelow} from '@/i18n/textsBelow';
import type {InstallationOrder} from '../anZhuang/InstallationOrder';
import type {CompletionValues} from './AnZhuangWanGongForm';
import {getProgress, switchedOn} from './completionItems';
import {getStoredPhotos, toCompletionBody} from './completionValues';

const text = textsBelow('components:an_zhuang_wan_gong_view.operation');

/** What the user can do with a filled form. `before` is the order that it was made from, `current` as it is by now. */
export type CompletionEnding = {
  send: (
    values: CompletionValues,
    before: InstallationOrder,
    current: InstallationOrder,
    isFromScanQrCode: boolean,
  ) => Promise<unknown>;
  /** Looks, after a lost answer, whether the order has what was sent; undefined where that can't be told. */
  isSaved: (
    sent: CompletionValues,
    before: InstallationOrder,
    current: InstallationOrder,
  ) => boolean | undefined;
  /** What the order has become, as far as that is known here. */
  getChanges?: (order: InstallationOrder, sent: CompletionValues) => Partial<InstallationOrder>;
  getTexts: () => {loading: string; success: string; fail: string};
};

export const saveAndComplete: CompletionEnding = {
  send: async (values, before, current, isFromScanQrCode) => {
    const {realDate, items} = values;
    const begun = items.filter(({switchValue}) => !switchValue);
    if (begun.length) await onlySave.send({...values, items: begun}, before, current, isFromScanQrCode);
    const body = toCompletionBody({...values, items: switchedOn(items)}, before, current);
    const {promise} = isFromScanQrCode
      ? createHTTPTask(ServerEndpoints.anZhuangWanGongSaoMa, body)
      : createHTTPTask(ServerEndpoints.anZhuangWanGong, {
          ...body,
          eventType: 'COMP',
          realDate,
          cost: current.cost,
        });
    return promise;
  },
  isSaved: (sent, before, current) => {
    const isCompleted = switchedOn(sent.items).every(({id}) =>
      current.items?.some((item) => item.id === id && item.comp === 'Y'),
    );
    // Completed without our photos: then a colleague has done it meanwhile.
    return isCompleted && hasNewPhotos(sent, before, current) === false ? undefined : isCompleted;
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
  send: (values, before, current) => {
    const {realDate} = values;
    const body = {...toCompletionBody(values, before, current), realDate, cost: current.cost};
    return createHTTPTask(ServerEndpoints.anZhuangSaveNotComplete, body).promise;
  },
  isSaved: hasNewPhotos,
  getTexts: () => ({loading: text('saving'), success: text('save_success'), fail: text('save_fail')}),
};

/** Whether the server has the added photos; undefined where none were added. */
function hasNewPhotos({items}: CompletionValues, before: InstallationOrder, current: InstallationOrder) {
  const [known, stored] = [before, current].map(getPhotoPaths);
  const sent = items.flatMap(({completionImages}) => imageDatasToUploadSuccessResults(completionImages));
  const added = sent.filter(({filePath}) => !known?.has(filePath));
  return added.length ? added.every(({filePath}) => stored?.has(filePath)) : undefined;
}

const getPhotoPaths = (order: InstallationOrder) =>
  new Set(getStoredPhotos(order).map(({filePath}) => filePath));
