import { addEventListener, configure, fetch } from "@react-native-community/netinfo";

// On an iPhone the library would ask a foreign host over and over whether it can be reached.
configure({ reachabilityShouldRun: () => false });

/** "none" without a network, else the kind of connection. */
export const getNetwork = async (): Promise<string> => (await fetch()).type;

/** Reports changes only: what the library says on subscribing is the state as it was. */
export function onNetworkChange(handler: (type: string) => void) {
  let last: string | undefined;
  return addEventListener(({ type }) => {
    const changed = last !== undefined && last !== type;
    last = type;
    if (changed) handler(type);
  });
}
