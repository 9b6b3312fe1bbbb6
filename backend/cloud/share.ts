/*
 * Lets people see a folder's files by an address and a password, without an account. Creating a
 * share stores a random id, the password and an end; opening one checks these against the request
 * before any file is listed. The links on the page are signed anew at each visit.
 */
import { randomBytes, randomInt } from "node:crypto";
import type { ServerResponse } from "node:http";
import type { Context } from "../core/area";
import type { Database } from "../core/database";
import { escapeHtml, sendPage } from "../core/http";
import { store } from "../files/store";
import { allBelow, itemOf } from "./boxes";

const DAY = 24 * 60 * 60_000;
/**
 * Any other type finds no number here, so the share gets no end and stays open.
 */
const days: Record<string, number> = { One: 1, Seven: 7 };

/** Lets whoever has the address and the password see a folder. */
export function shareFolder(boxDirId: string, expireType: string, context: Context) {
  // Only who may change the folder may share it.
  const folder = itemOf(boxDirId, context);
  const time = days[expireType];
  const { id, password } = context.db.of("boxShares").insert({
    id: randomBytes(12).toString("hex"),
    boxDirId: folder.id,
    password: String(randomInt(1000, 10_000)),
    until: time && Date.now() + time * DAY,
  });
  return { url: `${context.origin}/share/folder/${id}`, password };
}

/**
 * Without an action or method the browser sends the form to the same address, with the password in
 * the query, where showShared reads it.
 */
const passwordForm = `<form><p>请输入密码 <input name="password" inputmode="numeric" autofocus> <button>查看</button></p></form>`;

export function showShared(db: Database, response: ServerResponse, url: URL) {
  const share = db.of("boxShares").get(url.pathname.split("/").at(-1));
  const folder = db.of("boxFiles").get(share?.boxDirId);
  // A share that has run out, an unknown id and a folder deleted since all give the same page.
  if (!share || !folder || (share.until ?? Number.POSITIVE_INFINITY) < Date.now()) {
    return sendPage(response, "文件分享", "<p>分享已失效</p>");
  }
  // A first visit has no password, and null never matches, so it gets the form just as a wrong one
  // does.
  if (url.searchParams.get("password") !== share.password) {
    return sendPage(response, "文件分享", passwordForm);
  }
  // Files from all levels end up in one flat list.
  const files = allBelow(folder, db).filter((row) => row.isFile);
  const lines = files.map(
    (file) =>
      `<li><a href="${escapeHtml(store.signedAddressOf(file.url, url.origin))}">${escapeHtml(file.name)}</a></li>`,
  );
  sendPage(response, escapeHtml(folder.name), `<ul>${lines.join("")}</ul>`);
}
