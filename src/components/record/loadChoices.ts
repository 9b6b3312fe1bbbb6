import { singleRequest } from "./singleRequest";

/**
 * Reads what a press asks to choose from, under the overlay: on a slow line the press would seem to
 * do nothing. Resolves with false when it couldn't be read and the user has been told.
 */
export const loadChoices = singleRequest();
