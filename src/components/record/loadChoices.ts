import { singleRequest } from "./singleRequest";

const request = singleRequest();

/**
 * Reads what a press asks to choose from, under the overlay: on a slow line the press would seem to
 * do nothing. Resolves with false when it couldn't be read and the user has been told.
 */
export const loadChoices = async (read: () => Promise<unknown>) =>
  (await request(() => read().then(() => true))) === true;
