import {useState} from 'react';
import {createHTTPTask} from '@/core/net/createHTTPTask';
import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {OneWrite, outcomeOf, writeOnce} from '@/core/net/OneWrite';
import {SimpleHTTPError, type Params} from '@/core/net/SimpleHTTPService';
import {announceWork} from '@/core/notifications/announceDocument';
import {RequestParamsUtils} from '@/core/state/RequestParamsUtils';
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
  /**
   * The server has accepted a registration, or may have without an answer. It comes at once: the user may leave before
   * the screen has told them.
   */
  onSuccess?: () => void;
};

/** The overlay of a mode, and what every mode writes: it receives tasks, and registers output. */
export function useRegistration({businessBill, onPressScan, onSuccess}: RegistrationProps) {
  const overlay = useLoadingModal();
  const [output] = useState(() => new OneWrite());
  const send = (path: string, params: Params) =>
    createHTTPTask(path, {billId: businessBill.id, ...params}).promise;
  const tellOthers = () => {
    announceWork(businessBill);
    onSuccess?.();
  };
  const play = (sound: Parameters<typeof NativeAudioPlayer.playAudio>[0]) => {
    if (onPressScan) NativeAudioPlayer.playAudio(sound);
  };
  return {
    overlay,
    receive: async (params: Params) => {
      await writeOnce(() => send(ServerEndpoints.processTaskReceive, params));
      announceWork(businessBill);
      play('proc_rece_success');
    },
    /** After a lost answer `isDone` looks whether the output counts all the same: a second try would add it again. */
    register: async (params: Params, isDone: () => Promise<boolean | undefined>) => {
      const body = {...RequestParamsUtils.getPCAddressParams(), ...params};
      try {
        await output.send(
          () => send('/v1/api/scan/code/registration/output', body),
          async () => outcomeOf(await isDone()),
        );
      } catch (error) {
        if (!(error instanceof SimpleHTTPError)) tellOthers();
        throw error;
      }
      play('scan_ov_success');
      tellOthers();
    },
  };
}

export type Registration = ReturnType<typeof useRegistration>;
