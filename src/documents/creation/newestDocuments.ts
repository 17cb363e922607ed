import {RequestParamsUtils} from '@/core/state/RequestParamsUtils';

export type NewestRow = Record<string, unknown> & {id: number};

/** For the documents that the user has made last, of the kind that is saved at `endPoint`: its list lies beside that. */
export const getNewestRequest = (endPoint: string) => ({
  endPoint: endPoint.replace('saveOrUpdate', 'list/page'),
  params: {
    ...RequestParamsUtils.getAllQueryTallySetParams(),
    createrId: RequestParamsUtils.getStafferParams().stafferId,
    sortType: 'BILL_CODE',
    pageNum: 0,
    pageSize: 10,
    offset: 0,
  },
});

/** Whether a row tells the same numbers as a document that was sent: whom it is about, how much it is, as rounded there. */
export const hasNumbersOf = (sent: object, row: NewestRow) =>
  Object.entries(sent).every(([key, value]: [string, unknown]) => {
    const isTold = value && typeof value === 'number' && key !== 'timestamp' && key in row;
    return !isTold || Math.abs(Number(row[key]) - value) < 0.01;
  });
