let running = 0;

/** Whether a save or an upload is under way anywhere in the app. */
export const isWriting = () => running > 0;

export async function trackWrite<T>(write: Promise<T>): Promise<T> {
  running += 1;
  try {
    return await write;
  } finally {
    running -= 1;
  }
}
