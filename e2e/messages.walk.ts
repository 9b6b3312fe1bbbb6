import { WebSocket } from "ws";
import { imTokenOf } from "../backend/people/imToken";
import { MessagingClient } from "../src/platform/messaging/MessagingClient";
import type { App } from "./app";
import type { Walk } from "./walk";

// Node 20 has none of its own.
Object.assign(globalThis, { WebSocket });

/** A colleague who writes from a phone of their own. */
function colleague({ backend, url }: App, mobile: string) {
  const user = backend.db.of("users").find((row) => row.mobile === mobile);
  if (!user) throw new Error("The demonstration has no such account");
  return new Promise<MessagingClient>((resolve) => {
    const client: MessagingClient = new MessagingClient({
      url: `${url}/messaging`,
      appKey: "",
      account: `u${user.id}`,
      token: imTokenOf(user.id),
      onconnect: () => resolve(client),
    });
  });
}

const accountOf = ({ backend }: App, mobile: string) =>
  `u${backend.db.of("users").find((row) => row.mobile === mobile)?.id}`;

const walks: Record<string, Walk> = {
  "a message moves its session up; a deleted session comes back with the next one": async (app) => {
    const { page } = app;
    await app.open();
    await app.signIn({ mobile: "13800000002" });
    await page.getByRole("tab", { name: "消息" }).click();
    await app.see("好的，辛苦！");

    const friend = await colleague(app, "13800000005");
    const to = accountOf(app, "13800000002");
    friend.sendText({ scene: "p2p", to, text: "图纸我放在项目部了" });
    await app.see("图纸我放在项目部了");
    await page.getByRole("tab", { name: "消息" }).getByText("5").first().waitFor();

    const row = await page.getByText("图纸我放在项目部了").boundingBox();
    if (!row) throw new Error("The row isn't on screen");
    await page.mouse.move(300, row.y);
    await page.mouse.down();
    await page.mouse.move(180, row.y, { steps: 8 });
    await page.mouse.up();
    await page.getByRole("button", { name: "删除" }).click();
    await page.getByText("图纸我放在项目部了").waitFor({ state: "detached" });

    friend.sendText({ scene: "p2p", to, text: "别忘了带走" });
    await app.see("别忘了带走");
    friend.disconnect();
  },

  "a group of people chosen on two levels of the address book": async (app) => {
    const { page, press, see } = app;
    await app.open();
    await app.signIn({ mobile: "13800000002" });
    await page.getByRole("tab", { name: "消息" }).click();
    await page.getByRole("button", { name: "发起" }).click();
    await press("发起群聊");
    await page.getByRole("checkbox", { name: "周建国" }).click();
    await press("申安工程监理有限公司");
    await page.getByRole("button", { name: "安全质量部下级" }).click();
    await page.getByRole("checkbox", { name: "林海燕" }).click();
    await see("已选择: 2人");
    await press("确定");
    await see("周建国、林海燕、李晓东的群聊");
  },
};

export default walks;
