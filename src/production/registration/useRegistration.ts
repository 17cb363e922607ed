import {createHTTPTask} from '@/core/net/createHTTPTask';
import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import type {Params} from '@/core/net/SimpleHTTPService';
import {RequestParamsUtils} from '@/core/state/RequestParamsUtils';
import {failWrite} from '@/documents/failWrite';
import type {BusinessOrder} from '@/orders/yeWu/BusinessOrder';
import {useLoadingModal} from '@/ui/modals/useLoadingModal';
import {NativeAudioPlayer} from '../NativeAudioPlayer';

export type RegistrationProps = {
  businessBill: BusinessOrder;
  /** With a work centre given, none is to be chosen. */
  initialWcId?: number;
  /** Back to the camera. Only those who scan one order after the other have it, and hear what has worked. */
  onPressScan?: () => void;
  /** Receives the name of each step. */
  onStep?: (title: string) => void;
  /** The server has accepted a registration. It comes at once: the user may leave before the screen has told them. */
  onSuccess?: () => void;
};

/** The overlay of a mode, and what every mode writes: it receives tasks, and registers output. */
export function useRegistration({businessBill, onPressScan, onSuccess}: RegistrationProps) {
  const overlay = useLoadingModal();
  const send = async (
    path: string,
    params: Params,
    sound: Parameters<typeof NativeAudioPlayer.playAudio>[0],
  ) => {
    await createHTTPTask(path, {billId: businessBill.id, ...params}).promise.catch(failWrite);
    if (onPressScan) NativeAudioPlayer.playAudio(sound);
  };
  return {
    overlay,
    receive: (params: Params) => send(ServerEndpoints.processTaskReceive, params, 'proc_rece_success'),
    register: async (params: Params) => {
      const body = {...RequestParamsUtils.getPCAddressParams(), ...params};
      await send('/v1/api/scan/code/registration/output', body, 'scan_ov_success');
      onSuccess?.();
    },
  };
}

export type Registration = ReturnType<typeof useRegistration>;
