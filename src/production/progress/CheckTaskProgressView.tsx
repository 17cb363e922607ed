import {useQuery} from '@tanstack/react-query';
import {useEffect, useEffectEvent, useState} from 'react';
import {useBackPress} from '@/core/navigation/useBackPress';
import {textsBelow} from '@/i18n/textsBelow';
import {getWorkCentersOfOrder, type WorkCenter} from '@/orders/getWorkCentersOfOrder';
import {TLOptionItem} from '@/ui/rows/TLOptionItem';
import {ChooseStep} from '../ChooseStep';
import {ProgressList} from './ProgressList';
import type {WorkCenterChoice} from './useWorkCenterChoice';

const text = textsBelow('components:check_task_progress_view.error');

type CheckTaskProgressViewProps = {billId: number; billCode: string; choice: WorkCenterChoice};

/** How far an order is: first its work centres, then the processes at the chosen one. */
export function CheckTaskProgressView({billId, billCode, choice}: CheckTaskProgressViewProps) {
  const {chosen, chooseAgain, setWorkCenters} = choice;
  useBackPress(chooseAgain !== undefined, () => chooseAgain?.());
  // Who comes back from a work centre wants to see the list, also if it has become a short one.
  const [canAutoSelect, setCanAutoSelect] = useState(true);
  const choose = (workCenter: WorkCenter) => {
    setCanAutoSelect(false);
    choice.choose(workCenter);
  };
  if (chosen) return <ProgressList billId={billId} billCode={billCode} workCenter={chosen} />;
  return (
    <WorkCentersOfOrder
      billCode={billCode}
      onLoaded={setWorkCenters}
      choosesAlone={canAutoSelect}
      onChoose={choose}
    />
  );
}

type WorkCentersOfOrderProps = {
  billCode: string;
  onLoaded: (workCenters: WorkCenter[]) => void;
  /** A single one needs no tap. */
  choosesAlone: boolean;
  onChoose: (workCenter: WorkCenter) => void;
};

function WorkCentersOfOrder({billCode, onLoaded, choosesAlone, onChoose}: WorkCentersOfOrderProps) {
  const workCenters = useQuery({
    queryKey: ['WorkCenterListData', billCode],
    queryFn: () => {
      if (!billCode) throw new Error(text('empty_bill_code'));
      return getWorkCentersOfOrder(billCode);
    },
  });
  const {data} = workCenters;
  const tellLoaded = useEffectEvent(onLoaded);
  useEffect(() => {
    if (data) tellLoaded(data);
  }, [data]);
  return (
    <ChooseStep
      rows={workCenters}
      emptyText={text('no_work_center')}
      onOnlyRow={choosesAlone ? onChoose : undefined}
      renderRow={(workCenter) => (
        <TLOptionItem title={workCenter.wcName} onPress={() => onChoose(workCenter)} />
      )}
    />
  );
}
