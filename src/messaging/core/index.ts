/*
 * Gathers the four messaging stores behind one factory: each call of createIMStores builds a new
 * object, but it holds the same module-level instances every time.
 */
import IMLinkActionStore, { IMLinkAction } from "./IMLinkAction";
import IMMsgActionStore, { IMMsgAction } from "./IMMsgAction";
import IMNimStoreInstance, { IMNimStore } from "./IMNimStore";
import IMSessionActionStore, { IMSessionAction } from "./IMSessionAction";

export { IMLinkAction, IMMsgAction, IMNimStore, IMSessionAction };

/** The messaging stores that live as long as the app. */
export const createIMStores = () => ({
  IMNimStore: IMNimStoreInstance,
  IMLinkAction: IMLinkActionStore,
  IMMsgAction: IMMsgActionStore,
  IMSessionAction: IMSessionActionStore,
});
