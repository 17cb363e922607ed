import {StringUtils} from '@/core/util/StringUtils';
import {toText} from '@/core/util/recordValues';
import type {ExamineItem, ExamineOrderData, WorkProcessEntry} from './ExamineOrderData';

/** What the examiner has settled, as the server wants it: lists within lists, each written into one text. */
export function getExamineParams({billId, innerBusi, timestamp, items}: ExamineOrderData) {
  return {
    billId,
    loginType: 'OLD_BILL_EXAMINE',
    wcIdStr: StringUtils.join(';', ...items.map(({id, wcId}) => id && wcId && `${id}:${wcId}`)),
    procPriceStr: StringUtils.join('--', ...items.map(writeProcesses)),
    innerBusi,
    innerStr: innerBusi === 'Y' ? items.map(writeInnerBusiness).join(';') : '',
    compTimeStr: StringUtils.join('--', ...items.map(writeCompletionTimes)),
    timestamp,
  };
}

function writeProcesses({id, wpList}: ExamineItem) {
  return wpList?.length ? `${id}:${wpList.map(writeProcess).join(';')}` : '';
}

function writeProcess({id, price, opType, times, percent, enabled}: WorkProcessEntry) {
  const [priceText, timesText, percentText] = [price, enabled === 'Y' ? times : 0, percent].map((number) =>
    toText(number ?? 0),
  );
  return [id, priceText, opType, timesText, percentText, enabled].join('-');
}

function writeInnerBusiness({id, innerBusi: {innerTsId, innerCost, innerRate} = {}}: ExamineItem) {
  return `${id}:${innerTsId || 0}-${innerCost || 0}-${innerRate || 0}`;
}

function writeCompletionTimes({id, plan, wpList = []}: ExamineItem) {
  const planned = wpList.filter(({enabled, plannedCompDate}) => enabled === 'Y' && plannedCompDate);
  if (plan !== 'Y' || !planned.length) return '';
  return `${id}~${planned.map((entry) => `${entry.id},${entry.plannedCompDate}`).join(';')}`;
}
