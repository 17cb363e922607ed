import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {textsBelow} from '@/i18n/textsBelow';
import {billTiles} from '@/documents/display/summaryItems';
import {ListDays} from '@/documents/filters/ListDays';
import {QuickSortConfig} from '@/documents/filters/QuickSortConfig';
import {DocumentList} from '@/documents/lists/DocumentList';
import {days} from '@/forms/fields/commonFields';
import type {FormField} from '@/forms/FormField';
import {MoneyFilterForm} from '../money/MoneyFilterForm';
import type {FundLoanBill, LoanBillType} from './FundLoanBill';
import {ZiJinJieChuListItem, ZiJinJieRuListItem} from './loanListItems';
import {ZiJinJieChuJieRuDetail} from './ZiJinJieChuJieRuDetail';
import {ziJinJieChuJieRuOperations} from './ziJinJieChuJieRuOperations';

const text = textsBelow('business:fund_lending');

/** Loans that the company gives (资金借出单), or those that it takes (资金借入单). */
export class ZiJinJieChuJieRuList extends DocumentList<FundLoanBill> {
  override documentName;
  override card;
  override documentDetail = new ZiJinJieChuJieRuDetail();
  override endPoint = ServerEndpoints.ZiJinJieRuJieChuJieRuDanList;
  override summaryEndPoint = ServerEndpoints.queryZiJinJieChuJieRuDanListSummary;
  override summaryTiles = billTiles();
  override days = new ListDays({title: text('date')});
  override quickFilters = () => [
    QuickSortConfig.of(text('sort.default'), {
      BILL_CODE: text('sort.order_number'),
      LOAN_DATE: text('sort.date'),
      COST: text('sort.amount'),
    }),
  ];
  override filterForm = () => new LoanFilterForm();

  constructor(billType: LoanBillType, code = `ZiJinJieChuJieRuList${billType}`) {
    super(code);
    const isOut = billType === 'OUT';
    this.documentName = isOut ? text('fund_lending_order') : text('fund_borrowing_order');
    this.searchPlaceholder = isOut ? text('search_lending') : text('search_borrowing');
    this.card = isOut ? ZiJinJieChuListItem : ZiJinJieRuListItem;
    this.createModuleCode = isOut ? 'XZZJJCD' : 'XZZJJRD';
    this.defaultParams = {billType};
    this.operations = () => ziJinJieChuJieRuOperations(billType);
  }
}

class LoanFilterForm extends MoneyFilterForm {
  constructor() {
    super({
      date: text('date'),
      examineDate: text('review_date'),
      manager: text('manager'),
      creator: text('creator'),
      amount: text('amount'),
      minAmount: text('min_amount_placeholder'),
      maxAmount: text('max_amount_placeholder'),
      description: text('summary'),
    });
  }

  override getFields() {
    const fields: FormField[] = super.getFields();
    fields.splice(1, 0, days(text('planned_repayment_date'), 'back'));
    return fields;
  }
}
