import {createAudioPlayer} from 'expo-audio';
import {TLCustomDataService} from '@/core/state/TLCustomDataService';
import proc_rece_success from '@/assets/sounds/proc_rece_success.wav';
import scan_ov_success from '@/assets/sounds/scan_ov_success.wav';
import task_new from '@/assets/sounds/task_new.wav';

/** Output is registered, a task is received, new tasks have come. `scripts/sounds.mjs` makes them. */
const getSounds = () => ({scan_ov_success, proc_rece_success, task_new});

/** Tells by a sound what a worker needn't look at the phone for, unless the user has switched it off. */
export const NativeAudioPlayer = {
  /** Nobody waits for it, and a phone that can't play it has still done the work. */
  playAudio(name: keyof ReturnType<typeof getSounds>) {
    if (TLCustomDataService.customData?.playAudio === false) return;
    try {
      const player = createAudioPlayer(getSounds()[name]);
      player.addListener('playbackStatusUpdate', ({didJustFinish}) => {
        if (didJustFinish) player.remove();
      });
      player.play();
    } catch {
      // Silence says less than a failure would.
    }
  },
};
