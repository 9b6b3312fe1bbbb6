import { observable } from "mobx";
import { BaseStore } from "@/core/data/BaseStore";
import CommonFetch from "@/core/screen/CommonFetch";
import appStore, { type CodeType } from "@/core/session/AppStore";

interface TokenReply {
  access_token: string;
  refresh_token: string;
  /** Seconds. */
  expires_in: number;
}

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
    return this.restClient.post("/sendCode", { mobile, type });
  }

  private async login(path: string, secret: object) {
    this.setState({ doLogin: true });
    try {
      await this.afterLogin(await this.restClient.post<TokenReply>(path, secret));
    } finally {
      this.setState({ doLogin: false });
    }
  }

  /** The token stands before the user's data are asked for: that request needs it. */
  private async afterLogin(reply: TokenReply) {
    appStore.setToken({
      accessToken: reply.access_token,
      refreshToken: reply.refresh_token,
      expireTime: Date.now() + reply.expires_in * 1000,
    });
    await CommonFetch.initUserData();
  }
}

export default new LoginStore();
