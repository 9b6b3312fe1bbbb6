/** Few browsers say what kind of connection they have; all know whether there is one. */
const connection = () => (navigator.onLine ? "other" : "none");

export const getNetwork = async (): Promise<string> => connection();

export function onNetworkChange(handler: (type: string) => void) {
  const tell = () => handler(connection());
  addEventListener("online", tell);
  addEventListener("offline", tell);
  return () => {
    removeEventListener("online", tell);
    removeEventListener("offline", tell);
  };
}
