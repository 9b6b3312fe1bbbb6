/*
 * Tests the preview and office pages of the console against a running backend. The first test
 * edits a Word file over HTTP and follows the session through expiry and revocation. The second
 * runs the office page's script in a node:vm context that stands in for a phone's web view and
 * checks what it reports to the app. Both put their document into the store before asking for it
 * and close the backend at the end.
 */
import { createContext, runInContext } from "node:vm";
import { officeAnswers } from "../../src/components/web/officeAnswers";
import { store } from "../files/store";
import { startBackend } from "../server";
import { get, post } from "../testing";

const word = Buffer.from(
  [
    "UEsDBBQAAAAIABK3ll3HHBc8CgAAAAgAAAATAAAAW0NvbnRlbnRfVHlwZXNdLnhtbLMJqSxILda3AwBQSwMEFAAA",
    "AAgAEreWXc/VQWptAAAArQAAABEAAAB3b3JkL2RvY3VtZW50LnhtbLMpt0rJTy7NTc0rsbMptyoAEUUgosTu5eoZ",
    "z6asf7ZioY0+iAsiixDSChW5OVbFBYnJqbZKBUWpxalFZalKdgpPdkx+uXDns2k7ny3sQNGnDzUc2YYXvdtf7N2r",
    "oJZTYq1gaKqQ7YdFhz6SAwFQSwECFAMUAAAACAASt5ZdxxwXPAoAAAAIAAAAEwAAAAAAAAAAAAAAgAEAAAAAW0Nv",
    "bnRlbnRfVHlwZXNdLnhtbFBLAQIUAxQAAAAIABK3ll3P1UFqbQAAAK0AAAARAAAAAAAAAAAAAACAATsAAAB3b3Jk",
    "L2RvY3VtZW50LnhtbFBLBQYAAAAAAgACAIAAAADXAAAAAAA=",
  ].join(""),
  "base64",
);

test("a Word document is shown, edited by who is signed in, and shown as edited", async () => {
  // Port 0 lets the system choose a free port, so the address must come from backend.url.
  const backend = await startBackend({ port: 0 });
  const path = store.urlOf("plans/scheme.docx");
  store.put("plans/scheme.docx", word);
  const preview = `${backend.url}/console/preview?file=${encodeURIComponent(path)}`;
  // Expects the text with its paragraphs joined by a line break tag and "<" escaped, so document
  // text can't become markup.
  expect((await get(preview)).text).toContain("高支模 专项方案<br>荷载 &#60; 15 kN");

  // The office address carries its whole query as base64 of JSON, with the token and the full
  // address of the file.
  const officeFor = (accessToken: string, refreshToken?: string) => {
    const token = { accessToken, refreshToken };
    const key = JSON.stringify({ token, uri: backend.url + path });
    return `${backend.url}/console/office?${Buffer.from(key).toString("base64")}`;
  };
  const { access_token, refresh_token } = backend.sessions.begin("1");
  // Refused before any valid save, so a token that was never issued can't write.
  expect((await post(officeFor("guessed"), "改动")).status).toBe(401);
  const office = officeFor(access_token, refresh_token);
  expect((await post(office, "改动后的方案")).status).toBe(200);
  expect((await get(preview)).text).toContain("改动后的方案");
  // Who writes for longer than the access token lasts is still signed in.
  backend.sessions.expire("1");
  expect((await post(office, "写了两小时的方案")).status).toBe(200);
  backend.sessions.revoke("1");
  // After revoke even the refresh token in the same address no longer helps, and the preview below
  // still shows the last accepted text.
  expect((await post(office, "改动")).status).toBe(401);
  expect((await get(preview)).text).toContain("写了两小时的方案");
  await backend.close();
});

/** A page's own script as a phone's web view runs it: what surrounds the page is the page itself. */
function openOnPhone(page: string, saved: () => Promise<{ ok: boolean }>) {
  const told: string[] = [];
  // Replaced once the page adds its listener on the window; until then, posting does nothing.
  let receive = (_: { data: string }): unknown => undefined;
  // Stands for whatever the page's script looks up, so write changes the text that the script
  // reads.
  const element = { value: "改动" };
  const view: Record<string, unknown> = {
    addEventListener: (_: string, listener: typeof receive) => {
      receive = listener;
    },
    document: { addEventListener: () => {}, querySelector: () => element },
    fetch: saved,
    location: { href: "" },
    // As parent is the view itself, a message to the parent ends here; told receives only what
    // goes through ReactNativeWebView.
    postMessage: () => {},
    ReactNativeWebView: { postMessage: (text: string) => told.push(text) },
  };
  // window and parent point back to the view, as in a page that isn't framed.
  view.window = view;
  view.parent = view;
  createContext(view);
  // Runs before the page's own script, in the same context, so what it sets up is there when that
  // script starts.
  runInContext(officeAnswers, view);
  // The s flag lets the match span several lines. Without a script on the page an empty one runs,
  // and receive stays the stub.
  runInContext(/<script>(.*)<\/script>/s.exec(page)?.[1] ?? "", view);
  const write = (text: string) => {
    element.value = text;
  };
  // Returns what the listener returns, so a test can await the end of a save.
  return { told, write, post: (data: string) => receive({ data }) };
}

test("the office page answers the app on a phone, though it only speaks to itself", async () => {
  const backend = await startBackend({ port: 0 });
  store.put("plans/letter.docx", word);
  const { access_token: accessToken } = backend.sessions.begin("1");
  const uri = backend.url + store.urlOf("plans/letter.docx");
  const key = Buffer.from(JSON.stringify({ token: { accessToken }, uri })).toString("base64");
  const { text } = await get(`${backend.url}/console/office?${key}`);
  let ok = true;
  // Reads ok at the time of each call, which lets the test make a later save fail by changing the
  // variable.
  const sent = jest.fn(async () => ({ ok }));
  const { told, write, post } = openOnPhone(text, sent);
  await post("anything");
  // Nothing was typed: a colleague's text stays.
  await post("saveFile");
  expect(sent).not.toHaveBeenCalled();
  write("改动后");
  await post("saveFile");
  ok = false;
  write("再改动");
  await post("saveFile");
  // Three answers for four messages: "anything" gets none. The first "success" is the save without
  // typing, which sends nothing, hence only two requests below.
  expect(told).toEqual(["success", "success", "faild"]);
  expect(sent).toHaveBeenCalledTimes(2);
  await backend.close();
});
