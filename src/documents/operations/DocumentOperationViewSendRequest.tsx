import {TLLoadingModal} from '@/ui/modals/TLLoadingModal';
import {useLoadingModal} from '@/ui/modals/useLoadingModal';
import {OperationRun, type OperationRunProps} from './OperationRun';
import {useOnFirstShow} from './useOnFirstShow';

/** Runs an operation over the chosen documents. All there is to see is the overlay. */
export function DocumentOperationViewSendRequest<Row extends object>(props: OperationRunProps<Row>) {
  const overlay = useLoadingModal();
  useOnFirstShow(() => void new OperationRun(overlay, props).run());
  return <TLLoadingModal controller={overlay} />;
}
