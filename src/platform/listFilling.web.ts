import { InteractionManager } from "react-native";

/**
 * Lists draw their rows ahead in the browser's idle time, of which there is none after a turn of the
 * mouse wheel: the user would scroll against a wall every few rows. With a limit they take turns.
 */
export function keepListsFilling() {
  InteractionManager.setDeadline(50);
}
