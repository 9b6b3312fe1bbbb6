import { randomBytes } from "node:crypto";
import { tokenRefused } from "./errors";

const makeToken = () => randomBytes(24).toString("hex");

/** How long an access token counts. */
const SECONDS = 7200;

/** Who is signed in: access tokens run out, refresh tokens hold until they are revoked. */
export class Sessions {
  private readonly access = new Map<string, { userId: string; until: number }>();
  private readonly refresh = new Map<string, string>();

  begin(userId: string) {
    const refreshToken = makeToken();
    this.refresh.set(refreshToken, userId);
    return this.reply(userId, refreshToken);
  }

  renew(refreshToken: string) {
    const userId = this.refresh.get(refreshToken);
    if (!userId) throw tokenRefused();
    return this.reply(userId, refreshToken);
  }

  userOf(accessToken: string): string {
    const session = this.access.get(accessToken);
    if (!session || session.until < Date.now()) throw tokenRefused();
    return session.userId;
  }

  /** Ends a user's access tokens at once, as if their time were over. */
  expire(userId: string) {
    for (const [token, session] of this.access) {
      if (session.userId === userId) this.access.delete(token);
    }
  }

  revoke(userId: string) {
    this.expire(userId);
    for (const [token, owner] of this.refresh) {
      if (owner === userId) this.refresh.delete(token);
    }
  }

  private reply(userId: string, refreshToken: string) {
    const accessToken = makeToken();
    this.access.set(accessToken, { userId, until: Date.now() + SECONDS * 1000 });
    return { access_token: accessToken, refresh_token: refreshToken, expires_in: SECONDS };
  }
}
