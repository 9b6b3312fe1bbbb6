/*
 * Trades a password or an SMS code for tokens and hands these to CommonFetch as session data. Both
 * ways of signing in share one private path and differ only in endpoint and body.
 */
import { observable } from "mobx";
import { BaseStore } from "@/core/data/BaseStore";
import type { TokenReply } from "@/core/data/restClient";
import CommonFetch from "@/core/screen/CommonFetch";
import appStore, { type CodeType } from "@/core/session/AppStore";

/** Requests the tokens and turns them into a session. */
export class LoginStore extends BaseStore {
  /** A token request is under way. */
  doLogin = false;

  constructor() {
    super({ loading: false });
    this.track({ doLogin: observable });
  }

  loginByPassword(username: string, password: string) {
    return this.login("/password/token", { username, password });
  }

  loginByCode(mobile: string, code: string) {
    return this.login("/code/token", { mobile, code });
  }

  sendVerifyCode(mobile: string, type: CodeType) {
    return appStore.sendVerifyCode(mobile, type);
  }

  /**
   * Has no catch: a failure reaches the caller, who must deal with it.
   */
  private async login(path: string, secret: object) {
    this.setState({ doLogin: true });
    try {
      await this.afterLogin(await this.restClient.postForToken(path, secret));
    } finally {
      // Also runs after a failure, so the flag cannot stick. It stays true until the session data
      // is set up, not just until the tokens arrive.
      this.setState({ doLogin: false });
    }
  }

  /**
   * Turns a lifetime in seconds into a moment in milliseconds: an expires_in of 7200 gives now +
   * 7,200,000.
   */
  private afterLogin(reply: TokenReply) {
    return CommonFetch.initUserData({
      accessToken: reply.access_token,
      refreshToken: reply.refresh_token,
      expireTime: Date.now() + reply.expires_in * 1000,
    });
  }
}

export default new LoginStore();
