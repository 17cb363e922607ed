import type {ReactNode} from 'react';
import {ScrollView} from 'react-native';
import type {KeyboardAreaProps} from './KeyboardArea';

const isTextBox = (element: Element | null): element is HTMLInputElement | HTMLTextAreaElement =>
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
  const blur = () => {
    // The blur does so too, but not once another screen covers the box: a long text would be out of sight later.
    box.scrollLeft = 0;
    setTimeout(() => box.blur()); // the click follows right behind
  };
  document.addEventListener('mouseup', blur, {capture: true, once: true});
}

// For as long as the page lives: the first screen has a form already.
document.addEventListener('mousedown', pressBeforeBlur);

export const KeyboardProvider = ({children}: {children: ReactNode}) => children;

const nothingToHide = async () => {};

export const useKeyboardHiding = () => nothingToHide;

/** A browser scrolls to the box with the keyboard by itself. */
export function KeyboardArea({children, ...area}: KeyboardAreaProps) {
  return (
    <ScrollView {...area} style={{flex: 1}}>
      {children}
    </ScrollView>
  );
}
