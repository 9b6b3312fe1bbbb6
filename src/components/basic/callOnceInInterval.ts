let locked = false;

/**
 * Runs the function unless another was run this way a moment ago, anywhere in the app: a second tap
 * with a gloved hand opens or sends nothing twice.
 */
export function callOnceInInterval<T>(run: () => T, interval = 1500): T | undefined {
  if (locked) return undefined;
  locked = true;
  setTimeout(() => {
    locked = false;
  }, interval);
  return run();
}
