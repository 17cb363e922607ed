/** Stops the clock that tells how long something has lasted: the result lets it go on. */
export function stopClock(time = performance.now()) {
  const clock = jest.replaceProperty(globalThis, 'performance', {now: () => time} as Performance);
  return () => clock.restore();
}
