import type {Params} from '@/core/net/SimpleHTTPService';
import {OperationService} from '@/core/state/OperationService';
import {SystemConfigService} from '@/core/state/SystemConfigService';
import {textsBelow} from '@/i18n/textsBelow';
import {createPlainCard} from '@/documents/cards/createCard';
import {
  FormFieldExamined,
  FormFieldTallySet,
  FormFieldTimeIntervalLimited,
} from '@/forms/fields/commonFields';
import {Form} from '@/forms/Form';
import type {BusinessOrder} from '../yeWu/BusinessOrder';
import {orderFilters} from './orderFilters';
import {YeWuListSimple} from './YeWuListSimple';

/** The sales orders for which somebody can ask for materials. */
export class YeWuListXZLLD extends YeWuListSimple {
  override card = YeWuListXZLLDItem;
  override filterForm = () => new FilterForm();

  constructor(code = 'YWD_XZLLD', initialParams?: Params) {
    const closed = SystemConfigService.data?.busiProf === 'ALL' ? undefined : 'N';
    super(code, {...initialParams, originType: 'SELECT', examined: 'Y', closed});
  }

  override listDataToDocuments(rows: BusinessOrder[]) {
    const hidesCustomers = OperationService.hasOperation('NO_CLIE_NAME');
    return super.listDataToDocuments(
      hidesCustomers ? rows.map((row) => ({...row, customerName: undefined})) : rows,
    );
  }
}

const cardText = textsBelow('components:document_list');

const YeWuListXZLLDItem = createPlainCard<BusinessOrder>((order) => ({
  billCode: order.billCode,
  title: order.customerName,
  infos: [
    {title: cardText('order_date'), desc: order.orderDate},
    {title: cardText('summary'), desc: order.description},
  ],
}));

const filterText = textsBelow('business:form.yeWuList');

class FilterForm extends Form {
  override getFields() {
    return [
      new FormFieldTimeIntervalLimited({title: filterText('orderDate')}),
      orderFilters.deliverDate(filterText('deliverDate')),
      orderFilters.completeDate(filterText('completeDate')),
      orderFilters.examineDate(filterText('examineDate')),
      new FormFieldExamined(),
      orderFilters.customer(filterText('customer')),
      orderFilters.completed(filterText('completed')),
      orderFilters.delivered(filterText('delivered')),
      orderFilters.setuped(filterText('setuped')),
      orderFilters.collected(filterText('collected')),
      orderFilters.invoed(filterText('invoed')),
      orderFilters.adjusted(filterText('adjusted')),
      orderFilters.faved(filterText('faved')),
      orderFilters.contractCode(filterText('contractCode')),
      orderFilters.contracted(filterText('contracted')),
      orderFilters.billType(filterText('billType')),
      orderFilters.payMode(filterText('payMode')),
      orderFilters.manager(filterText('manager')),
      orderFilters.designer(filterText('designer')),
      orderFilters.follower(filterText('follower')),
      orderFilters.introducer(filterText('introducer')),
      orderFilters.creater(filterText('creater')),
      orderFilters.description(filterText('description')),
      orderFilters.ladiType(filterText('ladiType')),
      orderFilters.deliverArea(filterText('deliverArea')),
      orderFilters.address(filterText('address')),
      orderFilters.area(filterText('area')),
      new FormFieldTallySet(),
    ];
  }
}
