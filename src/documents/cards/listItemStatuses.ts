import {lookUpText} from '@/i18n/translate';
import type {ColorScheme} from '@/ui/theme/themeColors';

/** How far a document has come in one stage of its life. */
export type ListItemStatus = {
  title: string;
  /** The same in words, for those who can't see the colour. */
  desc?: string;
  descColorScheme?: ColorScheme;
};

const states: Record<string, {word: string; descColorScheme?: ColorScheme}> = {
  Y: {word: 'yes', descColorScheme: 'success'},
  P: {word: 'partial', descColorScheme: 'warning'},
  E: {word: 'none'},
};

/** The builder of a stage's cell. Codes that the stage doesn't know mean that it isn't done. */
function status(stage: string, knownCodes = ['Y']) {
  return (code?: string | null): ListItemStatus => {
    const state = code && knownCodes.includes(code) ? states[code] : undefined;
    const text = (path: string) => lookUpText(`components:generic_list_item_status.${stage}.${path}`);
    return {
      title: text('title'),
      desc: text(`status.${state?.word ?? 'no'}`),
      descColorScheme: state?.descColorScheme,
    };
  };
}

export const examinedStatus = status('examined');
export const completedStatus = status('completed');
export const deliveredStatus = status('delivered', ['Y', 'P', 'E']);
export const setupedStatus = status('installed', ['Y', 'P', 'E']);
export const invoedStatus = status('invoiced', ['Y', 'P', 'E']);
export const collectedStatus = status('received_payment');
export const hasReceiveStatus = collectedStatus;
export const closedStatus = status('locked');
export const gatheredStatus = status('received_goods', ['Y', 'P']);
export const checkedStatus = status('checked');
export const paiedStatus = status('paid');
