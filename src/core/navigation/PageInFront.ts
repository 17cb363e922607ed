import {createContext} from 'react';

/** For pages side by side, like tabs: whether the one around a component shows. Elsewhere there is no value. */
export const PageInFront = createContext<boolean | undefined>(undefined);
