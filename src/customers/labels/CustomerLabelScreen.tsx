import {useState} from 'react';
import type {ScreenProps} from '@/core/navigation/routes';
import {createHTTPTask} from '@/core/net/createHTTPTask';
import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {isMerged, mergeLists} from '@/core/util/mergeLists';
import {toggleItem} from '@/core/util/toggleItem';
import {useTranslation} from '@/i18n/useTranslation';
import {DocumentDetailLoaderView} from '@/documents/details/DocumentDetailLoaderView';
import type {OperationScreenParams} from '@/documents/operations/DocumentOperationRouter';
import {useChangeDocument} from '@/documents/operations/useChangeDocument';
import {TLBottomToolBar} from '@/ui/bars/TLBottomToolBar';
import {TLButtonSolid} from '@/ui/buttons/TLButtonSolid';
import {TLScreen} from '@/ui/TLScreen';
import type {Customer} from '../Customer';
import {CustomerDetail} from '../CustomerDetail';
import type {CustomerRoutes} from '../routes';
import {isSameLabel, joinCustomerLabels, readCustomerLabels, type CustomerLabel} from './CustomerLabel';
import {TLCustomerLabels} from './TLCustomerLabels';

export type CustomerLabelScreenParams = OperationScreenParams<Customer>;

const labelsOf = ({labelIdStr, labelNameStr}: Customer) => readCustomerLabels(labelIdStr, labelNameStr);
const idOf = ({id}: CustomerLabel) => id;

/** Puts labels on a customer. They are read first: the server keeps just those that are sent. */
export function CustomerLabelScreen({route}: ScreenProps<CustomerRoutes, 'CustomerLabel'>) {
  const {operation, target} = route.params;
  const {t} = useTranslation('screens');
  const {overlay, changeDocument} = useChangeDocument();
  const [detail] = useState(() => new CustomerDetail());
  const [before, setBefore] = useState<CustomerLabel[]>([]);
  const [selected, setSelected] = useState<CustomerLabel[]>();
  const toggle = (label: CustomerLabel) =>
    setSelected((labels = []) => toggleItem(labels, label, isSameLabel));
  const begin = (customer: Customer) => {
    setBefore(labelsOf(customer));
    setSelected(labelsOf(customer));
  };

  const save = () => {
    if (!selected) return;
    const {ids, names} = joinCustomerLabels(selected);
    changeDocument({
      target,
      type: operation.type,
      changes: {labelIdStr: ids, labelNameStr: names},
      values: selected,
      needsCurrent: true,
      send: (_, current) =>
        createHTTPTask(ServerEndpoints.setLabel, {
          id: target.id,
          labelItemIds: joinCustomerLabels(mergeLists(selected, before, labelsOf(current), idOf)).ids,
        }),
      isSaved: (_, current) => isMerged(selected, before, labelsOf(current), idOf),
      detail,
      loading: t('customer_label_screen.saving'),
      success: t('customer_label_screen.save_success'),
      fail: t('customer_label_screen.save_fail'),
    });
  };

  return (
    <TLScreen title={t('customer_label_screen.title')} overlay={overlay}>
      {selected ? (
        <TLCustomerLabels selectedLabels={selected} onPressLabel={toggle} />
      ) : (
        <DocumentDetailLoaderView document={target} detail={detail} onSuccess={begin} />
      )}
      <TLBottomToolBar>
        <TLButtonSolid
          title={t('customer_label_screen.save_button')}
          colorScheme="success"
          disabled={!selected?.length}
          onPress={save}
          containerStyle={{flex: 1}}
        />
      </TLBottomToolBar>
    </TLScreen>
  );
}
