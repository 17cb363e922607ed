import {useQuery} from '@tanstack/react-query';
import type {ReactNode} from 'react';
import {getManualWorkCentersOfOrder, type WorkCenter} from '@/orders/getWorkCentersOfOrder';
import {TLOptionItem} from '@/ui/rows/TLOptionItem';
import {ChooseStep} from '../ChooseStep';

type ChooseWorkCenterStepProps = {
  billCode: string;
  emptyText: string;
  choosesAlone: boolean;
  onChoose: (workCenter: WorkCenter) => void;
  children?: ReactNode;
};

/** One of the work centres that make the order. */
export function ChooseWorkCenterStep({billCode, choosesAlone, onChoose, ...step}: ChooseWorkCenterStepProps) {
  const workCenters = useWorkCenters(billCode);
  return (
    <ChooseStep
      {...step}
      rows={workCenters}
      onOnlyRow={choosesAlone ? onChoose : undefined}
      renderRow={(workCenter) => (
        <TLOptionItem title={workCenter.wcName} onPress={() => onChoose(workCenter)} />
      )}
    />
  );
}

export const useWorkCenters = (billCode: string) =>
  useQuery({
    queryKey: ['ChooseWorkCenter', billCode],
    queryFn: () => getManualWorkCentersOfOrder(billCode),
  });
