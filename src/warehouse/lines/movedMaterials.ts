import {OperationService} from '@/core/state/OperationService';
import {StringUtils} from '@/core/util/StringUtils';
import {cardSection} from '@/documents/details/cardSection';
import {DocumentItemsDetailUtil} from '@/documents/details/items/DocumentItemsDetailUtil';
import type {StockBillItem} from './StockBillItem';

type Move = {examined?: string; cost?: number; items?: StockBillItem[]};

/** The card of what a bill takes from a storehouse. What that has cost is settled once somebody examines the bill. */
export function movedMaterials({examined, cost, items}: Move, title: string, totalTitle: string) {
  const showCost = examined === 'Y' && OperationService.showStorageCost;
  const total = showCost ? StringUtils.amountToString(cost) : undefined;
  return cardSection(DocumentItemsDetailUtil.chuKu(items, showCost), {
    title,
    desc: total && totalTitle + total,
  });
}
