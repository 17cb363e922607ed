import {useRef} from 'react';
import {OneWrite, writeOnce} from '@/core/net/OneWrite';
import {SimpleHTTPError} from '@/core/net/SimpleHTTPService';
import {textsBelow} from '@/i18n/textsBelow';
import {ContinueScanBar} from '@/forms/scan/ContinueScanBar';
import type {WorkCenter} from '@/orders/getWorkCentersOfOrder';
import type {BusinessOrder} from '@/orders/yeWu/BusinessOrder';
import {runWithOverlay} from '@/ui/modals/runWithOverlay';
import {TLLoadingModal} from '@/ui/modals/TLLoadingModal';
import {useLoadingModal} from '@/ui/modals/useLoadingModal';
import {TLOptionItem} from '@/ui/rows/TLOptionItem';
import {ChooseStep} from '../ChooseStep';
import {useWorkCenters} from '../registration/ChooseWorkCenterStep';
import {sendWork} from './workRequests';

const text = textsBelow('components:sao_ma_kai_gong_result');

/** The server's answer where the work centre has completed the order before. */
const ALREADY_COMPLETED = 10006;

type SaoMaKaiGongResultProps = {
  businessBill: BusinessOrder;
  operationType: 'start' | 'complete';
  onPressScan: () => void;
};

/** Starts or completes the work at a work centre. With a single one this takes no tap, and the next code follows. */
export function SaoMaKaiGongResult({businessBill, operationType, onPressScan}: SaoMaKaiGongResultProps) {
  const {id: billId, billCode} = businessBill;
  const overlay = useLoadingModal();
  const workCenters = useWorkCenters(billCode);
  const hasChosenAlone = useRef(false);

  const action = text(operationType);
  const isCompletedAlready = (error: unknown) =>
    operationType === 'complete' && error instanceof SimpleHTTPError && error.code === ALREADY_COMPLETED;
  const goOn = () => {
    if (hasChosenAlone.current) onPressScan();
  };

  const send = (wcId: number) =>
    OneWrite.of(`${operationType} ${billId} ${wcId}`).send(
      () => sendWork(operationType, billId, wcId),
      // After a lost answer, "completed already" means that it was done all the same. Nothing else tells.
      async (failure) => (isCompletedAlready(failure) ? 'done' : 'unknown'),
    );
  const work = (workCenter: WorkCenter) =>
    runWithOverlay(overlay, {
      loading: text('loading'),
      run: () => send(workCenter.id),
      success: text('success', {action}),
      fail: (error) => {
        if (isCompletedAlready(error)) offerToReverse(workCenter);
        else overlay.showFail(text('fail', {action}), error);
      },
      then: goOn,
    });
  const offerToReverse = (workCenter: WorkCenter) =>
    overlay.showDialog(
      text('already_completed'),
      text('need_reverse_complete'),
      () => reverse(workCenter),
      () => overlay.dismiss(goOn),
    );
  const reverse = ({id}: WorkCenter) =>
    runWithOverlay(overlay, {
      loading: text('reversing_complete'),
      run: () => writeOnce(() => sendWork('reverse', billId, id)),
      success: text('reverse_complete_success'),
      fail: text('reverse_complete_fail'),
      then: goOn,
    });

  return (
    <>
      <ChooseStep
        rows={workCenters}
        title={text('work_center_title')}
        emptyText={text('no_work_center', {action})}
        onOnlyRow={(workCenter) => {
          hasChosenAlone.current = true;
          work(workCenter);
        }}
        renderRow={(workCenter) => (
          <TLOptionItem
            title={workCenter.wcName}
            desc={text('manual_dispatch')}
            onPress={() => work(workCenter)}
          />
        )}
      >
        {/* Before the work centres are known nothing has been sent: whoever went on would take the order for done. */}
        {!workCenters.isLoading && <ContinueScanBar title={text('continue_scan')} onPress={onPressScan} />}
      </ChooseStep>
      <TLLoadingModal controller={overlay} />
    </>
  );
}
