import {useQuery} from '@tanstack/react-query';
import {useId, useState} from 'react';
import {DateUtils} from '@/core/dates/DateUtils';
import type {ScreenProps} from '@/core/navigation/routes';
import {createHTTPTask} from '@/core/net/createHTTPTask';
import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {useTranslation} from '@/i18n/useTranslation';
import {useChangeDocument} from '@/documents/operations/useChangeDocument';
import {FormView} from '@/forms/FormView';
import {SimpleScreenLoadingView} from '@/ui/SimpleScreenLoadingView';
import {TLScreen} from '@/ui/TLScreen';
import type {CustomerRoutes} from '../routes';
import {BaoJiaDanLiuShiForm, LostTypePicker, type QuotationLoss} from './BaoJiaDanLiuShiForm';
import {BaoJiaDetail} from './BaoJiaDetail';

/** Marks a quotation as lost, with the reason. */
export function BaoJiaLiuShiScreen({route}: ScreenProps<CustomerRoutes, 'BaoJiaLiuShi'>) {
  const {target} = route.params;
  const {t} = useTranslation('screens');
  const {overlay, changeDocument} = useChangeDocument();
  const [detail] = useState(() => new BaoJiaDetail());
  const {data: form} = useQuery({
    queryKey: ['BaoJiaLiuShiScreen', useId()],
    queryFn: async () => new BaoJiaDanLiuShiForm(await beginLoss(target.id)),
    staleTime: 'static', // another form would wipe what has been typed
    structuralSharing: false,
  });

  const lose = (loss: QuotationLoss) =>
    changeDocument({
      target,
      type: 'update',
      changes: {stat: 'LOST'},
      send: () => createHTTPTask(ServerEndpoints.baoJiaDanLiuShi, loss),
      detail,
      loading: t('workbench.quote_loss.submitting'),
      success: t('workbench.quote_loss.submit_success'),
      fail: t('workbench.quote_loss.submit_failed'),
    });

  return (
    <TLScreen title={t('workbench.quote_loss.title')} overlay={overlay}>
      {form ? <FormView form={form} onSubmitFormValues={lose} /> : <SimpleScreenLoadingView />}
    </TLScreen>
  );
}

/** What the form begins with: today, and the first reason unless the reasons can't be loaded. */
async function beginLoss(id: number) {
  const opened = {id, timestamp: Date.now(), lostDate: DateUtils.getNowDate()};
  const reasons = await new LostTypePicker().getValues().catch(() => undefined);
  const {id: ltId, type_name: ltName} = reasons?.data[0]?.extra ?? {};
  return {...opened, ltId, ltName};
}
