import {isStrayTap} from './doubleTap';

/** Keeps the second click of a double click from what the first one has opened. */
export const dropStrayTaps = () => document.addEventListener('click', dropStrayClick, true);

function dropStrayClick(event: PointerEvent) {
  const {target, pageX, pageY, timeStamp: timestamp, pointerType, detail} = event;
  const control = target instanceof Element ? target.closest('[tabindex]') : null;
  // Browsers count the clicks of a mouse, as quick as its user has set, but not all count the taps of a finger.
  const isSecond = pointerType === 'touch' ? undefined : detail > 1;
  if (!isStrayTap({currentTarget: control, nativeEvent: {pageX, pageY, timestamp}}, isSecond)) return;
  event.stopPropagation();
  event.preventDefault(); // or a switch would turn without the app
}
