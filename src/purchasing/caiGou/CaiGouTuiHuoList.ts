import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import type {Params} from '@/core/net/SimpleHTTPService';
import {textsBelow} from '@/i18n/textsBelow';
import {billTiles} from '@/documents/display/summaryItems';
import {ListDays} from '@/documents/filters/ListDays';
import {QuickSortConfig} from '@/documents/filters/QuickSortConfig';
import {DocumentList} from '@/documents/lists/DocumentList';
import {CaiGouTuiHuoDetail} from './CaiGouTuiHuoDetail';
import {CaiGouTuiHuoFilterForm} from './CaiGouTuiHuoFilterForm';
import {CaiGouTuiHuoListItem} from './CaiGouTuiHuoListItem';
import {caiGouTuiHuoOperations} from './caiGouTuiHuoOperations';
import {wordingOf, type PurchaseBill, type PurchaseBillType} from './PurchaseBill';

const text = textsBelow('business:caigou_tuihuo');

/** Purchases (采购单), or purchase returns (退货单). */
export class CaiGouTuiHuoList extends DocumentList<PurchaseBill> {
  override documentName;
  override card = CaiGouTuiHuoListItem;
  override documentDetail = new CaiGouTuiHuoDetail();
  override endPoint = ServerEndpoints.CaiGouTuiHuoDanList;
  override summaryEndPoint = ServerEndpoints.queryCaiGouTuiHuoDanListSummary;
  override summaryTiles = billTiles();
  override filterForm = () => new CaiGouTuiHuoFilterForm(this.dateTitle, this.billType);
  override operations = () => caiGouTuiHuoOperations(this.billType);
  override quickFilters = () => [
    QuickSortConfig.of(text('sort.default'), {
      BILL_CODE: text('sort.bill_code'),
      EST_NAME: text('sort.provider'),
      PURCHASE_DATE: this.dateTitle,
      COST: text('sort.amount'),
    }),
  ];
  private readonly dateTitle: string;

  constructor(
    private readonly billType: PurchaseBillType,
    identifier = `CaiGouTuiHuoList${billType}`,
    initialParams?: Params,
    hasCreater = true,
  ) {
    super(identifier, initialParams);
    const wording = wordingOf(billType);
    this.dateTitle = text(`date.${wording}`);
    this.documentName = text(`document_name.${wording}`);
    this.searchPlaceholder = text(`search_placeholder.${wording}`);
    this.days = new ListDays({title: this.dateTitle});
    this.defaultParams = {billType};
    if (hasCreater) this.createModuleCode = billType === 'BUY' ? 'XZCGD' : 'XZTHD';
  }
}
