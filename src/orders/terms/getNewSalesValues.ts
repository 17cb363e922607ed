import {DateUtils} from '@/core/dates/DateUtils';
import {dayjs} from '@/core/dates/dayjs';
import {RequestParamsUtils} from '@/core/state/RequestParamsUtils';
import {t} from '@/i18n/translate';
import type {CustomerRef} from '@/customers/Customer';
import type {OrderFormValues} from '../yeWu/OrderFormValues';
import {getCustomerDefaults} from './customerDefaults';
import {payModeToYeWuDanFormValues} from './paymentTerms';

const MINUTES = 'YYYY-MM-DD HH:mm';

/** What new orders and quotations begin with: as the customer usually has them, from now on, in the user's books. */
export async function getNewSalesValues(customer?: CustomerRef): Promise<OrderFormValues> {
  const [defaults, tallySet] = await Promise.all([
    getCustomerDefaults(customer),
    RequestParamsUtils.getBillTally(),
  ]);
  if (!tallySet) throw new Error(t('business:yewudan_form.no_billing_set'));
  const {id: tallySetId, name: tallySetName, innerBusi} = tallySet;
  const orderDate = DateUtils.getNowDate(MINUTES);
  return {
    orderDate,
    deliverDate: dayjs().add(2, 'day').format(MINUTES),
    ...payModeToYeWuDanFormValues({orderDate, payMode: defaults.payMode}),
    favCost: '0',
    taxCost: '0',
    cost: 0,
    tallySetId,
    tallySetName,
    innerBusi,
    itemsValue: {tallySetId, innerBusi, estId: customer?.id, estName: customer?.customerName, items: []},
    ...RequestParamsUtils.getDefaultDepartmentParams(),
    ...defaults,
  };
}
