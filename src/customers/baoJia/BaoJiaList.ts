import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import type {Params} from '@/core/net/SimpleHTTPService';
import {RequestParamsUtils} from '@/core/state/RequestParamsUtils';
import {textsBelow} from '@/i18n/textsBelow';
import {t} from '@/i18n/translate';
import {amountTile, countTile} from '@/documents/display/summaryItems';
import {ListDays} from '@/documents/filters/ListDays';
import {SegmentedValuesQuickFilter} from '@/documents/filters/quickFilters';
import {DocumentList} from '@/documents/lists/DocumentList';
import {FormFieldTallySet, FormFieldTimeIntervalLimited, person} from '@/forms/fields/commonFields';
import {Form} from '@/forms/Form';
import {DocumentManageModule} from '@/modules/DocumentManageModule';
import {BaoJiaDetail} from './BaoJiaDetail';
import {BaoJiaListItem} from './BaoJiaListItem';
import {baoJiaOperations} from './baoJiaOperations';
import type {Quotation} from './Quotation';

const text = textsBelow('business:document_list.bao_jia');

/** All quotations that the user may see (报价单), those that are open first of all. */
export class BaoJiaList extends DocumentList<Quotation> {
  override documentName = text('name');
  override documentListName = text('list_name');
  override card = BaoJiaListItem;
  override documentDetail = new BaoJiaDetail();
  override endPoint = ServerEndpoints.baoJiaList;
  override summaryEndPoint = ServerEndpoints.baoJiaListSummary;
  override summaryTiles = [
    countTile('billCount', text('summary.total_count'), '0'),
    amountTile('costSum', text('summary.total_amount'), '0'),
  ];
  override searchPlaceholder = text('search_placeholder');
  override filterForm = () => new BaoJiaFilterForm();
  override operations = baoJiaOperations;
  override createModuleCode = 'XZBJD';
  override defaultParams: Params = {stat: 'QUOT'};
  override days = new ListDays({title: text('quick_filters.date')});
  override quickFilters = () => [
    new SegmentedValuesQuickFilter(
      text('quick_filters.status'),
      'stat',
      [
        {label: text('quick_filters.status_options.unlimited')},
        {label: text('quick_filters.status_options.quoting'), value: 'QUOT'},
        {label: text('quick_filters.status_options.done'), value: 'DONE'},
        {label: text('quick_filters.status_options.lost'), value: 'LOST'},
      ],
      'QUOT',
    ),
  ];

  constructor(code = 'BaoJiaList') {
    super(code);
  }
}

/** Those that the user has written (我的报价单). */
export class BaoJiaListWDBJD extends BaoJiaList {
  override documentListName = t('business:bao_jia.my_document_name');
  override filterForm = () => new BaoJiaFilterForm(true);
  override defaultParams = {
    eventType: 'MY_QUOT_BILL',
    createrId: RequestParamsUtils.getStafferParams().stafferId,
    stat: 'QUOT',
  };

  constructor() {
    super('BaoJiaListWDBJD');
  }
}

class BaoJiaFilterForm extends Form {
  constructor(private readonly isForOwn = false) {
    super();
  }

  override getFields() {
    return [
      new FormFieldTimeIntervalLimited({title: text('filter_form.quote_date')}),
      ...(this.isForOwn ? [] : [person(text('filter_form.sales_person'), 'managerId')]),
      new FormFieldTallySet(),
    ];
  }
}

export class BaoJiaGuanLiModule extends DocumentManageModule {
  override getDocumentList() {
    return new BaoJiaList();
  }
}

export class BaoJiaGuanLiModuleWDBJD extends DocumentManageModule {
  override getDocumentList() {
    return new BaoJiaListWDBJD();
  }
}
