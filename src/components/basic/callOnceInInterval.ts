let timer: ReturnType<typeof setTimeout> | undefined;

/**
 * Runs the function unless another was run this way a moment ago, anywhere in the app: a second tap
 * with a gloved hand opens or sends nothing twice.
 */
export function callOnceInInterval<T>(run: () => T, interval = 1500): T | undefined {
  if (timer) return undefined;
  timer = setTimeout(endInterval, interval);
  return run();
}

/** On another screen the next press is meant. */
export function endInterval() {
  clearTimeout(timer);
  timer = undefined;
}
