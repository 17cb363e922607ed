import {useState} from 'react';
import type {DropDownMenuConfig} from '../filters/DropDownMenuConfig';

const start = (config: DropDownMenuConfig) => ({
  config,
  items: config.data,
  isOpen: false,
  isLoading: false,
  isLoaded: false,
  error: undefined as unknown,
});

/** The entries of a drop-down, and whether it is open. What the server adds is asked for at the first opening. */
export function useDropDownItems(config: DropDownMenuConfig) {
  const [state, setState] = useState(() => start(config));
  if (state.config !== config) setState(start(config));
  // An answer for the drop-down that stood here before changes nothing.
  const change = (part: Partial<typeof state>) =>
    setState((now) => (now.config === config ? {...now, ...part} : now));

  const load = async () => {
    change({isLoading: true, error: undefined});
    try {
      const items = await config.getDataAsync();
      change({isLoading: false, isLoaded: true, ...(items.length > 0 && {items})});
    } catch (error) {
      change({isLoading: false, error}); // the next opening tries again
    }
  };

  return {
    ...state,
    open: () => {
      change({isOpen: true});
      if (config.haveToGetDataAsync && !state.isLoaded && !state.isLoading) void load();
    },
    close: () => change({isOpen: false}),
  };
}
