import {useState} from 'react';
import {View} from 'react-native';
import {createHTTPTask} from '@/core/net/createHTTPTask';
import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {OperationService} from '@/core/state/OperationService';
import {StringUtils} from '@/core/util/StringUtils';
import {textsBelow} from '@/i18n/textsBelow';
import type {DocumentRecord} from '@/documents/DocumentRecord';
import {useChangeDocument} from '@/documents/operations/useChangeDocument';
import {fact, FormFieldSectionHeader} from '@/forms/fields/layoutFields';
import {Form} from '@/forms/Form';
import {FormView} from '@/forms/FormView';
import {TLLoadingModal} from '@/ui/modals/TLLoadingModal';
import {AnZhuangDetail} from '../anZhuang/AnZhuangDetail';
import type {InstallationItem, InstallationOrder} from '../anZhuang/InstallationOrder';
import {getProgress, switchedOn, type Switched} from './completionItems';
import {getNow} from './completionValues';
import {FormFieldSetupProjectsFWG} from './FormFieldSetupProjectsFWG';

const text = textsBelow('components:an_zhuang_fan_wan_gong_view');

/** Takes back that items of an installation are completed. */
export function AnZhuangFanWanGongView({data}: {data: DocumentRecord<InstallationOrder>}) {
  const {overlay, changeDocument} = useChangeDocument();
  const [form] = useState(() => new FanWanGongForm(toFormValues(data)));
  const takeBack = ({items}: FormValues) => {
    const reopened = new Set(switchedOn(items).map(({id}) => id));
    const body = {id: data.id, eventType: 'UNCOMP', itemIdStr: [...reopened].join(';')};
    changeDocument({
      target: data,
      type: 'update',
      values: body,
      needsCurrent: true,
      send: (sent, {setupIdStr, setupNameStr}) =>
        createHTTPTask(ServerEndpoints.anZhuangWanGong, {...sent, setupIdStr, setupNameStr}),
      isSaved: (_, current) =>
        (current.items ?? []).every((item) => item.comp !== 'Y' || !reopened.has(item.id)),
      changes: getProgress(data, reopened, 'N'),
      detail: new AnZhuangDetail(),
      loading: text('operation.processing'),
      success: text('operation.success'),
      fail: text('operation.fail'),
    });
  };
  return (
    <View style={{flex: 1}}>
      <FormView form={form} onSubmitFormValues={takeBack} />
      <TLLoadingModal controller={overlay} />
    </View>
  );
}

type FormValues = Omit<InstallationOrder, 'cost' | 'items'> & {
  realDate: string;
  cost?: string;
  items: Switched<InstallationItem>[];
};

const toFormValues = ({items, cost, ...order}: InstallationOrder): FormValues => ({
  ...order,
  realDate: getNow(),
  cost: StringUtils.amountToString(cost),
  items: (items ?? []).map((item) => ({...item, switchValue: true})),
});

class FanWanGongForm extends Form<FormValues> {
  override submitButtonTitle = text('operation.reverse_completion');
  override submitButtonColorScheme = 'muted' as const;

  override getFields() {
    return [
      fact(text('setup_bill_code'), 'setupBillCode'),
      fact(text('business_bill_code'), 'businessBillCode'),
      fact(text('customer_name'), 'customerName'),
      fact(text('completion_date'), 'realDate'),
      fact(text('setup_personnel'), 'setupNameStr'),
      ...(OperationService.showSetupBillCost ? [fact(text('project_amount'), 'cost')] : []),
      new FormFieldSectionHeader({title: text('setup_details')}),
      new FormFieldSetupProjectsFWG('items'),
    ];
  }
}
