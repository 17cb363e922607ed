import type {ScreenProps} from '@/core/navigation/routes';
import {useTranslation} from '@/i18n/useTranslation';
import {TLBottomToolBarSkip} from '@/ui/bars/TLBottomToolBar';
import {TLScreen} from '@/ui/TLScreen';
import type {ProductionRoutes} from '../routes';
import {CheckTaskProgressView} from './CheckTaskProgressView';
import {useWorkCenterChoice} from './useWorkCenterChoice';

/** How far an order is, from any list that shows it. */
export function CheckTaskProgressScreen({route}: ScreenProps<ProductionRoutes, 'CheckTaskProgress'>) {
  const {billId, billCode, workCenter} = route.params;
  const {t} = useTranslation('screens');
  const choice = useWorkCenterChoice(workCenter);
  const {chosen, chooseAgain} = choice;
  const selectTitle = t('workbench.select_work_center');
  return (
    <TLScreen title={chosen ? t('workbench.production_progress') : selectTitle}>
      <CheckTaskProgressView billId={billId} billCode={billCode} choice={choice} />
      {chooseAgain && <TLBottomToolBarSkip title={selectTitle} onPressSkip={chooseAgain} />}
    </TLScreen>
  );
}
