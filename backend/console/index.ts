import type { IncomingMessage, ServerResponse } from "node:http";
import { defineArea, type Server } from "../core/area";
import { Refusal } from "../core/errors";
import { escapeHtml, readBody, sendJson, sendPage } from "../core/http";
import { store } from "../files/store";
import { documentBehind } from "./officeAddress";
import { wordFile } from "./wordFile";
import { wordText } from "./wordText";

function fileAt(path: string) {
  const file = store.get(path);
  if (!file) throw new Refusal("NoSuchKey", "文件不存在", 404);
  return file;
}

const textOf = (path: string) => wordText(fileAt(path).content) ?? "（此文档没有可显示的文字）";

const nameOf = (path: string) => decodeURIComponent(path.split("/").at(-1) ?? "");

function preview(response: ServerResponse, url: URL) {
  const path = url.searchParams.get("file") ?? "";
  const text = escapeHtml(textOf(path)).replaceAll("\n", "<br>");
  sendPage(response, escapeHtml(nameOf(path)), `<p>${text}</p>`);
}

/**
 * The app asks for a save by a message, and is told how it went: in a browser as the page around
 * this one, on a phone by what it has made of this page's own `postMessage`.
 */
const script = `
  const tell = (text) => parent.postMessage(text, "*");
  const field = document.querySelector("textarea");
  let stored = field.value;
  const save = async () => {
    const text = field.value;
    // Who typed nothing mustn't put an older text over a colleague's.
    if (text === stored) return "success";
    const answer = await fetch(location.href, { method: "POST", body: text }).catch(() => null);
    document.querySelector("output").textContent = answer?.ok ? "已保存" : "保存失败";
    if (!answer?.ok) return "faild";
    stored = text;
    return "success";
  };
  const receive = async ({ data }) => data === "saveFile" && tell(await save());
  window.addEventListener("message", receive);
  document.addEventListener("message", receive);
  document.querySelector("button").onclick = save;`;

interface Key {
  token?: { accessToken?: string; refreshToken?: string };
  uri?: string;
}

/** Looks like the app's own forms, in which this page stands; what goes out is sent there. */
const look = `
  textarea, button { box-sizing: border-box; font: inherit; border-radius: 4px; }
  textarea {
    width: 100%; height: 60vh; padding: 10px; resize: none;
    border: 1px solid #e3e3e3; color: #191f25;
  }
  textarea:focus { outline: none; border-color: #35b2ff; }
  button {
    height: 44px; padding: 0 20px; margin-right: 10px;
    border: 1px solid #35b2ff; background: #fff; color: #35b2ff;
  }
  output { font-size: 13px; color: #666; }`;

/** Whoever writes on the page may take longer than the access token in its key lasts. */
function mustBeSignedIn(sessions: Server["sessions"], { token }: Key) {
  try {
    sessions.userOf(token?.accessToken ?? "");
  } catch {
    sessions.renew(token?.refreshToken ?? "");
  }
}

/** What the app opens names its user and the document. */
function documentOf({ sessions }: Server, url: URL) {
  const key = JSON.parse(
    Buffer.from(decodeURIComponent(url.search.slice(1)), "base64").toString("utf8"),
  ) as Key;
  mustBeSignedIn(sessions, key);
  return new URL(decodeURI(key.uri ?? ""), url).pathname;
}

/** The page on which a document is edited. */
async function office(
  server: Server,
  request: IncomingMessage,
  response: ServerResponse,
  url: URL,
) {
  const path = documentBehind(url) ?? documentOf(server, url);
  if (request.method === "POST") {
    const text = (await readBody(request)).toString("utf8");
    fileAt(path).content = wordFile(text.split(/\r?\n/));
    return sendJson(response, 200, {});
  }
  const field = `<textarea aria-label="正文">${escapeHtml(textOf(path))}</textarea>`;
  sendPage(
    response,
    escapeHtml(nameOf(path)),
    `<style>${look}</style>${field}<p><button>保存</button><output>只存正文，不会发出</output></p><script>${script}</script>`,
  );
}

/** The web console, as far as the app opens its pages. */
export default defineArea({
  http: (server) => ({
    "/console/preview": (_, response, url) => preview(response, url),
    "/console/office": (request, response, url) => office(server, request, response, url),
  }),
});
