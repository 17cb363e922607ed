import {OperationService} from '@/core/state/OperationService';
import {textsBelow} from '@/i18n/textsBelow';
import {amountTile, countTile} from '@/documents/display/summaryItems';
import {ListDays} from '@/documents/filters/ListDays';
import {QuickSortConfig} from '@/documents/filters/QuickSortConfig';
import {
  FormFieldExamined,
  FormFieldTallySet,
  FormFieldTimeIntervalLimited,
} from '@/forms/fields/commonFields';
import {Form} from '@/forms/Form';
import {AnZhuangIdentityQuickFilter} from './AnZhuangIdentityQuickFilter';
import {installationFilters} from './installationFilters';
import {InstallationList} from './InstallationList';

const text = textsBelow('business:anzhuang');

/** All installation orders (安装单) of the user's tally sets. */
export class AnZhuangList extends InstallationList {
  override documentName = text('title');
  override summaryTiles = [
    countTile('billCount', text('summary.all')),
    countTile('billNotExamineCount', text('summary.unexamined')),
    countTile('billNotCompleteCount', text('summary.uncompleted')),
    countTile('billCompleteCount', text('summary.completed')),
    OperationService.showSetupBillCost && amountTile('costSum', text('summary.amount')),
  ];
  override searchPlaceholder = text('search.placeholder');
  override days = new ListDays({title: text('filter.dispatch_date')});
  override quickFilters = () => [
    new AnZhuangIdentityQuickFilter(),
    QuickSortConfig.of(text('sort.default'), {
      BILL_CODE: text('sort.bill_code'),
      EST_NAME: text('sort.customer'),
      BILL_DATE: text('sort.dispatch_date'),
      ADDRESS_D: text('sort.address_desc'),
      ADDRESS_A: text('sort.address_asc'),
    }),
  ];
  override filterForm = () => new FilterForm();
  // Administrators, too, need the right to make them.
  override createModuleCode = OperationService.hasOperation('SETU_BILL') ? 'XZAZD' : undefined;
}

class FilterForm extends Form {
  override getFields() {
    return [
      new FormFieldTimeIntervalLimited({title: text('filter.dispatch_date')}),
      installationFilters.planStart(text('filter.plan_start')),
      installationFilters.planComplete(text('filter.plan_complete')),
      new FormFieldExamined(),
      installationFilters.completed(text('filter.complete_status')),
      installationFilters.overdue(text('filter.overdue')),
      installationFilters.content(text('filter.content')),
      installationFilters.department(text('filter.department')),
      installationFilters.address(text('filter.address')),
      installationFilters.manager(text('filter.manager')),
      installationFilters.installer(text('filter.setup_staff')),
      installationFilters.creator(text('filter.creator')),
      new FormFieldTallySet(),
    ];
  }
}
