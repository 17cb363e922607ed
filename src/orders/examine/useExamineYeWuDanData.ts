import {useQuery} from '@tanstack/react-query';
import {dayjs} from '@/core/dates/dayjs';
import {getRows} from '@/core/state/referenceLists';
import {refuseExaminedOrVoided} from '@/documents/details/refuseChanged';
import type {DocumentRecord, OperationType} from '@/documents/DocumentRecord';
import {getWorkCentersOfOrder, type WorkCenter} from '../getWorkCentersOfOrder';
import type {BusinessOrder, BusinessOrderItem} from '../yeWu/BusinessOrder';
import {YeWuDetail} from '../yeWu/YeWuDetail';
import type {ExamineItem, ExamineOrderData, WorkProcessEntry} from './ExamineOrderData';

/** The order with the processes that its items can go through. */
export function useExamineYeWuDanData(target: DocumentRecord<BusinessOrder>, type: OperationType) {
  return useQuery({
    queryKey: ['ExamineYeWuDanData', target.id],
    queryFn: () => getExamineOrderData(target, type),
    staleTime: 'static', // a reload would wipe what the examiner has settled
  });
}

async function getExamineOrderData(
  target: DocumentRecord<BusinessOrder>,
  type: OperationType,
): Promise<ExamineOrderData> {
  const order = await new YeWuDetail().getDocumentDetail(target);
  refuseExaminedOrVoided(order, type);
  const {id: billId, billCode, innerBusi, timestamp} = order;
  const orderItems = order.items ?? [];
  const workCenters = await getWorkCentersOfOrder(billCode);

  const itemsThere = await Promise.all(
    workCenters.map(async (workCenter) => {
      const params = {billId, wcId: workCenter.id};
      const rows = await getRows<ExamineItem>('/v1/api/business/bill/item/wp/list', params);
      return rows.map((item) => atWorkCenter(item, workCenter));
    }),
  );
  const items = itemsThere.flat();
  // Some items need no work centre.
  items.push(...orderItems.filter(({id}) => !items.some((item) => item.id === id)));

  return {
    billId,
    innerBusi,
    timestamp,
    workCenters,
    items: items.map((item) => {
      const ordered = orderItems.find(({id}) => id === item.id);
      // A list of processes may leave these out. The internal share is one of the cost.
      const {priceType, squareNum = item.squareNum, cost = item.cost} = ordered ?? {};
      return {
        ...item,
        priceType,
        squareNum,
        cost,
        wpList: item.wpList ?? [], // servers also send null for no processes
        innerBusi: getInnerBusiness(order, ordered),
      };
    }),
  };
}

function atWorkCenter(item: ExamineItem, {id, wcName, plan}: WorkCenter): ExamineItem {
  const wpList = item.wpList?.map((entry) => ({
    ...entry,
    enabled: entry.enabled === 'Y' && entry.routine === 'Y' ? ('Y' as const) : ('N' as const),
    ...(plan === 'Y' && {plannedCompDate: getUsualCompletion(entry)}),
  }));
  return {...item, wcId: id, wcName, plan, wpList};
}

/** By the end of that working day. */
const getUsualCompletion = ({compAdd}: WorkProcessEntry) =>
  dayjs()
    .add(compAdd ?? 0, 'day')
    .format('YYYY-MM-DD 18:00');

const getInnerBusiness = ({innerBusi, tallySetId}: BusinessOrder, item?: BusinessOrderItem) => ({
  innerBusi,
  tallySetId,
  innerTsId: item?.innerTsId,
  innerTsName: item?.innerTsName,
  innerCost: item?.innerCost?.toString(),
  innerRate: item?.innerRate?.toString(),
});
