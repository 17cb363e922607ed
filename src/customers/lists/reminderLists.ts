import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {RequestParamsUtils} from '@/core/state/RequestParamsUtils';
import {SystemConfigService} from '@/core/state/SystemConfigService';
import {textsBelow} from '@/i18n/textsBelow';
import {t} from '@/i18n/translate';
import {countTile} from '@/documents/display/summaryItems';
import type {RequestParams} from '@/documents/lists/DocumentList';
import {person} from '@/forms/fields/commonFields';
import {Form} from '@/forms/Form';
import {labelFilter} from '../labels/FormFieldCustomerLabel';
import {tallySetFilter} from '../tallySetFilter';
import {CustomerListItem} from './CustomerListItem';
import {customerSorts, PartyList} from './PartyList';

const text = textsBelow('business:customer_list');

/** Customers that need attention. The server decides which, as the role looks at it. */
abstract class CustomerReminderList extends PartyList {
  override documentName = t('business:document_titles.customer');
  override card = CustomerListItem;
  override summaryTiles = [countTile('count', text('summary.total_customers'), '0')];
  override filterForm = () => new ReminderFilterForm(this.roleType);
  override quickFilters = () => [customerSorts()];
  override defaultParams = lastHalfYear();
  /** What the sums call the list. */
  protected abstract readonly eventType: string;

  constructor(
    code: string,
    private readonly roleType?: string,
  ) {
    super(code);
    this.fixedParams = {roleType};
  }

  override getListSummaryRequestParams(): RequestParams {
    const {roleType, eventType} = this;
    return {endPoint: this.summaryEndPoint, params: {eventType, roleType}};
  }
}

/** The user can't change these days. Some of the lists also heed the limit on old data. */
const lastHalfYear = (isLimited = false) =>
  RequestParamsUtils.getDocumentListTimeIntervalParams('last_half_year', undefined, undefined, isLimited);

class ReminderFilterForm extends Form {
  constructor(private readonly roleType?: string) {
    super();
  }

  override getFields() {
    return [
      labelFilter(text('filter_form.customer_label')),
      // Salespeople (销售员) are reminded of their own customers.
      ...(this.roleType === 'XSY' ? [] : [person(text('filter_form.customer_owner'), 'managerId')]),
      ...tallySetFilter('CLIENT'),
    ];
  }
}

/** Customers who have not ordered for long (流失预警). */
export class CustomerListLSYJ extends CustomerReminderList {
  override endPoint = ServerEndpoints.KeHuLiuShiYuJingList;
  override defaultParams = lastHalfYear(true);
  protected override eventType = 'LOST_WARNING';
  override searchPlaceholder = getLostHint();
}

function getLostHint() {
  const {data} = SystemConfigService;
  if (!data) return t('business:customer_list_lsyj.search_placeholder');
  const {lostDays = '', lostConf = ''} = data;
  return t('business:customer_list_lsyj.search_placeholder_with_days', {lostDays, lostConf});
}

/** Customers whom nobody has talked to for long (跟进提醒). */
export class CustomerListGJTX extends CustomerReminderList {
  override endPoint = ServerEndpoints.KeHuGenJinTiXingList;
  protected override eventType = 'FOLLOW_UP_REMINDER';
  override searchPlaceholder = t('business:customer.search.placeholder') + getFollowUpHint();
}

function getFollowUpHint() {
  const {data} = SystemConfigService;
  return data ? t('business:customer.search.blue_alert', {days: data.blueAler ?? ''}) : '';
}

/** Customers who owe more than their credit limit (超额度提醒). */
export class CustomerListCEDTX extends CustomerReminderList {
  override endPoint = ServerEndpoints.KeHuChaoXinYongEDuList;
  protected override eventType = 'CREDIT_REMINDER';
  override searchPlaceholder = t('business:customer_list_cedtx.search_placeholder_with_credit');
}
