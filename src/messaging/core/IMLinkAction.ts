import SessionStore from "./SessionStore";

/** The connection to the messaging service. */
export class IMLinkAction {
  initNIM() {}

  login() {
    this.initNIM();
  }

  logout() {
    SessionStore.clear();
  }
}

export default new IMLinkAction();
