/** Bytes that nobody can guess, in browsers and in tools that talk as the app does. */
export const randomBytes = (count: number): Uint8Array =>
  crypto.getRandomValues(new Uint8Array(count));
