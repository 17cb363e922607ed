import {useQuery} from '@tanstack/react-query';
import {createHTTPTask} from '@/core/net/createHTTPTask';
import {SimpleHTTPError} from '@/core/net/SimpleHTTPService';
import {untilAborted} from '@/core/query/untilAborted';
import {whenMadeFrom} from '../details/madeFrom';

type BillOfCode = {
  /** Names the kind in the query cache. */
  kind: string;
  endPoint: string;
  billCode: string;
  /** What it is wanted for: the server refuses one with which that can't be done. */
  eventType?: string;
  noCodeText: string;
  notFoundText: string;
};

/** What some servers refuse with, others say by an empty answer. */
const NOT_FOUND = 404;

/** The document with a number that was scanned or typed. */
export const useBillOfCode = <Bill extends object>(wanted: BillOfCode) =>
  useQuery({
    queryKey: [wanted.kind, wanted.billCode, wanted.eventType],
    queryFn: async ({signal}) => {
      const {endPoint, billCode, eventType, noCodeText, notFoundText} = wanted;
      if (!billCode) throw new SimpleHTTPError(noCodeText, NOT_FOUND);
      if (!eventType) await whenMadeFrom({billCode, documentKey: ''}); // work on it needn't wait for its money
      const bill = await untilAborted(
        createHTTPTask<Bill | null>(endPoint, {billCode, eventType}, 'get'),
        signal,
      );
      if (!bill) throw new SimpleHTTPError(notFoundText, NOT_FOUND);
      return bill;
    },
  });
