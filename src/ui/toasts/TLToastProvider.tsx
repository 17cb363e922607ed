import type {ReactNode} from 'react';
import {ToastHost} from './ToastHost';

/** Shows toasts above everything inside it. */
export function TLToastProvider({children}: {children: ReactNode}) {
  return (
    <>
      {children}
      <ToastHost isRoot />
    </>
  );
}
