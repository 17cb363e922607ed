import {createHTTPTask} from '@/core/net/createHTTPTask';
import {RequestParamsUtils} from '@/core/state/RequestParamsUtils';
import {holds} from '../operations/holds';

type Row = Record<string, unknown> & {id: number};

/** The documents that the user has made last, of the kind that is saved at `endPoint`: its list lies beside that. */
export async function getNewestDocuments(endPoint: string) {
  const params = {
    ...RequestParamsUtils.getAllQueryTallySetParams(),
    createrId: RequestParamsUtils.getStafferParams().stafferId,
    sortType: 'BILL_CODE',
    pageNum: 0,
    pageSize: 10,
    offset: 0,
  };
  const list = endPoint.replace('saveOrUpdate', 'list/page');
  const answer = await createHTTPTask<{rows?: Row[] | null} | null>(list, params).promise;
  return answer?.rows ?? [];
}

/** Whether a row is that of the document that was sent. The numbers of both tell: whom it is about, how much it is. */
export const isRowOf = (sent: object, row: Row) =>
  Object.entries(sent).every(([key, value]: [string, unknown]) => {
    const isTold = value && typeof value === 'number' && key !== 'timestamp' && key in row;
    return !isTold || holds(row[key], value);
  });
