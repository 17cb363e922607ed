import {createHTTPTask} from '@/core/net/createHTTPTask';
import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import type {Params} from '@/core/net/SimpleHTTPService';
import {getRows} from '@/core/state/referenceLists';

/** A price book (价格手册) of the company. */
export type PriceHandbook = {
  id: number;
  guideName: string;
  mark?: string;
  /** "Y": the one that holds unless something else was agreed. */
  sys?: string;
};

type HandbookMakeType = {id: number; name: string};

export async function getPriceHandbooks(params?: Params) {
  return (
    (await createHTTPTask<PriceHandbook[] | null>(ServerEndpoints.priceHandbookList, params).promise) ?? []
  );
}

/** The make types at the top of a price book, or those right below another one. */
export const getHandbookMakeTypes = (handbookId: number, parentId?: number) =>
  getRows<HandbookMakeType>(
    `${ServerEndpoints.makeTypeList}/${handbookId}`,
    parentId ? {parentId} : undefined,
  );
