/** The screens that show picked files which their forms don't hold, since they aren't stored. */
const screens = new Set<() => boolean>();

/** Keeps a screen from being sent; what it returns lets go of it again. */
export function holdBack(isInFront: () => boolean) {
  screens.add(isInFront);
  return () => {
    screens.delete(isInFront);
  };
}

/** Whether the screen in front would be sent without a file that the user sees on it. */
export const hasUnsentFiles = () => [...screens].some((isInFront) => isInFront());
