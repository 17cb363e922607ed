import {useState} from 'react';
import type {ScreenProps} from '@/core/navigation/routes';
import {createHTTPTask} from '@/core/net/createHTTPTask';
import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {toggleItem} from '@/core/util/toggleItem';
import {useTranslation} from '@/i18n/useTranslation';
import type {OperationScreenParams} from '@/documents/operations/DocumentOperationRouter';
import {useChangeDocument} from '@/documents/operations/useChangeDocument';
import {TLBottomToolBar} from '@/ui/bars/TLBottomToolBar';
import {TLButtonSolid} from '@/ui/buttons/TLButtonSolid';
import {TLScreen} from '@/ui/TLScreen';
import type {Customer} from '../Customer';
import type {CustomerRoutes} from '../routes';
import {isSameLabel, joinCustomerLabels, readCustomerLabels, type CustomerLabel} from './CustomerLabel';
import {TLCustomerLabels} from './TLCustomerLabels';

export type CustomerLabelScreenParams = OperationScreenParams<Customer>;

/** Puts labels on a customer. */
export function CustomerLabelScreen({route}: ScreenProps<CustomerRoutes, 'CustomerLabel'>) {
  const {operation, target} = route.params;
  const {t} = useTranslation('screens');
  const {overlay, changeDocument} = useChangeDocument();
  const [selected, setSelected] = useState(() => readCustomerLabels(target.labelIdStr, target.labelNameStr));
  const toggle = (label: CustomerLabel) => setSelected((labels) => toggleItem(labels, label, isSameLabel));

  const save = () => {
    const {ids, names} = joinCustomerLabels(selected);
    changeDocument({
      target,
      type: operation.type,
      changes: {labelIdStr: ids, labelNameStr: names},
      send: () => createHTTPTask(ServerEndpoints.setLabel, {id: target.id, labelItemIds: ids}),
      loading: t('customer_label_screen.saving'),
      success: t('customer_label_screen.save_success'),
      fail: t('customer_label_screen.save_fail'),
    });
  };

  return (
    <TLScreen title={t('customer_label_screen.title')} overlay={overlay}>
      <TLCustomerLabels selectedLabels={selected} onPressLabel={toggle} />
      <TLBottomToolBar>
        <TLButtonSolid
          title={t('customer_label_screen.save_button')}
          colorScheme="success"
          disabled={selected.length === 0}
          onPress={save}
          containerStyle={{flex: 1}}
        />
      </TLBottomToolBar>
    </TLScreen>
  );
}
