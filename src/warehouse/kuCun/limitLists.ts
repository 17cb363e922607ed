import {StockList} from './StockList';

/** Materials that should be bought again (低于安全库存): as much as the safety stock is left, or less. */
export class KuCunChaXunListDYAQKC extends StockList {
  constructor(documentUniqueID: string) {
    super(documentUniqueID, 'LOWER_MIN');
  }
}

/** Materials of which there are too many (高于最高库存). */
export class KuCunChaXunListGYAQKC extends StockList {
  constructor(documentUniqueID: string) {
    super(documentUniqueID, 'UPPER_MAX');
  }
}
