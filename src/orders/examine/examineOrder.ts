import {createHTTPTask} from '@/core/net/createHTTPTask';
import {SimpleHTTPError} from '@/core/net/SimpleHTTPService';
import {readAfterWrite} from '@/documents/details/readAfterWrite';
import type {DocumentRecord} from '@/documents/DocumentRecord';
import type {BusinessOrder} from '../yeWu/BusinessOrder';
import {YeWuDetail} from '../yeWu/YeWuDetail';
import type {ExamineOrderData} from './ExamineOrderData';
import {getExamineParams} from './getExamineParams';

/** Examines an order, and gives it as it is then. Fails only when the server hasn't taken the examination. */
export async function examineOrder(target: DocumentRecord<BusinessOrder>, data: ExamineOrderData) {
  const detail = new YeWuDetail();
  try {
    await createHTTPTask('/v1/api/business/bill/to/examine/sing', getExamineParams(data)).promise;
  } catch (error) {
    if (error instanceof SimpleHTTPError) throw error;
    // Only the answer may have been lost: the order tells.
    const order = await detail.getDocumentDetail(target).catch(() => undefined);
    if (order?.examined !== 'Y') throw error;
    return order;
  }
  return readAfterWrite(detail, {...target, examined: 'Y'});
}
