import {useState} from 'react';
import type {ScreenProps} from '@/core/navigation/routes';
import {useTranslation} from '@/i18n/useTranslation';
import {ScreenLoadingView} from '@/ui/lists/ScreenLoadingView';
import {TLScreen} from '@/ui/TLScreen';
import type {ProductionRoutes} from '../routes';
import {useBussinessBillDataWithBillCode} from '@/orders/scan/useBussinessBillDataWithBillCode';
import {TLDengJiChanLiang} from './TLDengJiChanLiang';

/** Registers the output of an order that a work centre has to make. */
export function DengJiChanLiangScreen({route}: ScreenProps<ProductionRoutes, 'DengJiChanLiang'>) {
  const {billCode, wcId} = route.params;
  const {t} = useTranslation('screens');
  const [step, setStep] = useState('');
  const {data: order, error, isFetching, refetch} = useBussinessBillDataWithBillCode(billCode, 'OUTP');
  return (
    <TLScreen
      title={step ? t('deng_ji_chan_liang.screen_title', {step}) : t('deng_ji_chan_liang.default_title')}
    >
      {order ? (
        <TLDengJiChanLiang businessBill={order} initialWcId={wcId || undefined} onStep={setStep} />
      ) : (
        <ScreenLoadingView isLoading={isFetching} error={error} onRefresh={() => void refetch()} />
      )}
    </TLScreen>
  );
}
