import {useState} from 'react';
import type {WorkCenter} from '@/orders/getWorkCentersOfOrder';

/** Which work centre's progress shows. Whoever shows it has the button to choose another one. */
export function useWorkCenterChoice(initial?: WorkCenter) {
  const [chosen, choose] = useState(initial);
  const [workCenters, setWorkCenters] = useState<WorkCenter[]>([]);
  const canChooseAgain = chosen !== undefined && workCenters.length > 1;
  return {chosen, choose, setWorkCenters, chooseAgain: canChooseAgain ? () => choose(undefined) : undefined};
}

export type WorkCenterChoice = ReturnType<typeof useWorkCenterChoice>;
