import {useTranslation} from '@/i18n/useTranslation';
import {ContinueScanBar} from '@/forms/scan/ContinueScanBar';
import type {BusinessOrder} from '@/orders/yeWu/BusinessOrder';
import {TLButtonSubtle} from '@/ui/buttons/TLButtonSubtle';
import {CheckTaskProgressView} from '../progress/CheckTaskProgressView';
import {useWorkCenterChoice} from '../progress/useWorkCenterChoice';

type SaoMaChaXunJinDuResultProps = {businessBill: BusinessOrder; onPressScan: () => void};

/** How far a scanned order is. */
export function SaoMaChaXunJinDuResult({businessBill, onPressScan}: SaoMaChaXunJinDuResultProps) {
  const {t} = useTranslation('components');
  const choice = useWorkCenterChoice();
  const {chooseAgain} = choice;
  const {id, billCode} = businessBill;
  return (
    <>
      <CheckTaskProgressView billId={id} billCode={billCode} choice={choice} />
      <ContinueScanBar title={t('scan_progress_result.continue_scan')} onPress={onPressScan}>
        {chooseAgain && (
          <TLButtonSubtle
            colorScheme="muted"
            title={t('scan_progress_result.select_work_center')}
            onPress={chooseAgain}
            containerStyle={{flex: 1}}
          />
        )}
      </ContinueScanBar>
    </>
  );
}
