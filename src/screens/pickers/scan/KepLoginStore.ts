import { ErrorCode, toSystemError } from "@/core/config/ErrorCode";
import { BaseStore } from "@/core/data/BaseStore";
import appStore from "@/core/session/AppStore";

/** Lets the web console sign in as the user. */
export class KepLoginStore extends BaseStore {
  /** `id` is that of the console's request. */
  async kepLogin(id: string) {
    try {
      await this.grant(id, appStore.token?.accessToken);
    } catch (failure) {
      if (toSystemError(failure).code !== ErrorCode.UnAuthenticate) throw failure;
      await this.grant(id, await appStore.refreshToken());
    }
  }

  private grant(id: string, accessToken = "") {
    const headers = { authorization: `Bearer ${accessToken}` };
    return this.restClient.post("/qr/grant", { id, userId: appStore.userId }, headers);
  }
}

export default new KepLoginStore({ loading: false });
