import {createAudioPlayer, setAudioModeAsync} from 'expo-audio';
import {TLCustomDataService} from '@/core/state/TLCustomDataService';
import proc_rece_success from '@/assets/sounds/proc_rece_success.wav';
import scan_ov_success from '@/assets/sounds/scan_ov_success.wav';
import task_new from '@/assets/sounds/task_new.wav';

/** Output is registered, a task is received, new tasks have come. `scripts/sounds.mjs` makes them. */
const getSounds = () => ({scan_ov_success, proc_rece_success, task_new});

type Sound = keyof ReturnType<typeof getSounds>;

let modeIsSet: Promise<void> | undefined;

async function play(sound: Sound) {
  // An iPhone would be silent while it is muted, and stop the worker's own music.
  modeIsSet ??= setAudioModeAsync({playsInSilentMode: true, interruptionMode: 'mixWithOthers'});
  await modeIsSet.catch(() => {}); // better a sound in the wrong mode than none
  const player = createAudioPlayer(getSounds()[sound]);
  player.addListener('playbackStatusUpdate', ({didJustFinish}) => {
    if (didJustFinish) player.remove();
  });
  player.play();
}

/** Tells by a sound what a worker needn't look at the phone for, unless the user has switched it off. */
export const NativeAudioPlayer = {
  /** Nobody waits for it, and a phone that can't play it has still done the work. */
  playAudio(sound: Sound) {
    if (TLCustomDataService.customData?.playAudio === false) return;
    play(sound).catch(() => {}); // silence says less than a failure would
  },
};
