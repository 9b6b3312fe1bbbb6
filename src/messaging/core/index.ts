import IMLinkAction from "./IMLinkAction";
import IMNimStore from "./IMNimStore";

export const createIMStores = () => ({ IMNimStore, IMLinkAction });
