import {useRef} from 'react';

/**
 * What the user chooses in a sheet acts once the sheet has gone: until then iOS opens no other window. A sheet closed
 * without a choice does nothing. Give `onDismiss` to the sheet.
 */
export function useSheetChoice(onRequestClose: (visible: false) => void) {
  const chosen = useRef<() => void>(undefined);
  return {
    choose: (action: () => void) => {
      chosen.current = action;
      onRequestClose(false);
    },
    onDismiss: () => {
      const action = chosen.current;
      chosen.current = undefined;
      action?.();
    },
  };
}
