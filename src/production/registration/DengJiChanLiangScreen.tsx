import {useCallback, useEffect, useRef, useState} from 'react';
import type {ScreenProps} from '@/core/navigation/routes';
import {useLatest} from '@/core/util/useLatest';
import {useTranslation} from '@/i18n/useTranslation';
import {refreshDocument} from '@/documents/details/refreshDocument';
import {useBussinessBillDataWithBillCode} from '@/orders/scan/useBussinessBillDataWithBillCode';
import {ScreenLoadingView} from '@/ui/lists/ScreenLoadingView';
import {TLScreen} from '@/ui/TLScreen';
import {YaoZhiZuoDeYeWuDetail} from '../make/YaoZhiZuoDeYeWuDetail';
import type {ProductionRoutes} from '../routes';
import {TLDengJiChanLiang} from './TLDengJiChanLiang';

/** Registers the output of an order that a work centre has to make. Lists show it anew when the user leaves. */
export function DengJiChanLiangScreen({route}: ScreenProps<ProductionRoutes, 'DengJiChanLiang'>) {
  const {billCode, wcId, target, operation} = route.params;
  const {t} = useTranslation('screens');
  const [step, setStep] = useState('');
  const {data: order, error, isFetching, refetch} = useBussinessBillDataWithBillCode(billCode, 'OUTP');
  const refreshWhenLeft = useWhenLeft(() => {
    if (target && operation) void refreshDocument(new YaoZhiZuoDeYeWuDetail(), target, operation.type);
  });
  return (
    <TLScreen
      title={step ? t('deng_ji_chan_liang.screen_title', {step}) : t('deng_ji_chan_liang.default_title')}
    >
      {order ? (
        <TLDengJiChanLiang
          businessBill={order}
          initialWcId={wcId || undefined}
          onStep={setStep}
          onSuccess={refreshWhenLeft}
        />
      ) : (
        <ScreenLoadingView isLoading={isFetching} error={error} onRefresh={() => void refetch()} />
      )}
    </TLScreen>
  );
}

/** What is asked for runs once, as soon as the user has left the screen. They may have left it already. */
function useWhenLeft(run: () => void) {
  const latest = useLatest(run);
  const isLeft = useRef(false);
  const isWanted = useRef(false);
  const runIfDue = useCallback(() => {
    if (!isLeft.current || !isWanted.current) return;
    isWanted.current = false;
    latest.current();
  }, [latest]);
  useEffect(() => {
    isLeft.current = false;
    return () => {
      isLeft.current = true;
      runIfDue();
    };
  }, [runIfDue]);
  return () => {
    isWanted.current = true;
    runIfDue();
  };
}
