import {useEffect, type ReactNode} from 'react';
import {ScrollView} from 'react-native';

const isTextBox = (element: Element | null) =>
  element instanceof HTMLInputElement || element instanceof HTMLTextAreaElement;

/**
 * A mouse takes the keyboard from a text box as it goes down. The box may then show or lose its error, or a list may
 * load anew, and the control under the mouse has gone before it comes up. So, as on phones, the press comes first.
 */
function pressBeforeBlur(event: MouseEvent) {
  const {activeElement: box} = document;
  const target = event.target instanceof Element ? event.target : null;
  const control = target?.closest('[tabindex]');
  if (event.defaultPrevented || !isTextBox(box) || isTextBox(target) || !control) return;
  if (control.ariaDisabled === 'true') return; // what was typed may enable it at once
  event.preventDefault();
  const blur = () => setTimeout(() => (box as HTMLElement).blur()); // the click follows right behind
  document.addEventListener('mouseup', blur, {capture: true, once: true});
}

export function KeyboardProvider({children}: {children: ReactNode}) {
  useEffect(() => {
    document.addEventListener('mousedown', pressBeforeBlur);
    return () => document.removeEventListener('mousedown', pressBeforeBlur);
  }, []);
  return children;
}

/** A browser scrolls to the box with the keyboard by itself. */
export function KeyboardArea({children}: {children: ReactNode}) {
  return <ScrollView style={{flex: 1}}>{children}</ScrollView>;
}
