import {createContext, useContext, type ReactNode} from 'react';
import {createServiceHook} from '@/core/state/createServiceHook';
import {TLThemeManager} from './TLThemeManager';

/** For what stands above the provider; everything else asks `useAppTheme`. */
export const useManagedTheme = createServiceHook(TLThemeManager, 'changed', () => TLThemeManager.theme);

export const TLThemeContext = createContext(TLThemeManager.theme);

export function TLThemeProvider({children}: {children: ReactNode}) {
  return <TLThemeContext value={useManagedTheme()}>{children}</TLThemeContext>;
}

/** The current colours and font sizes. The component is drawn again when they change. */
export function useAppTheme() {
  return useContext(TLThemeContext);
}
