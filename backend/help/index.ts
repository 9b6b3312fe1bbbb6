import { readFileSync } from "node:fs";
import type { IncomingMessage, ServerResponse } from "node:http";
import { join } from "node:path";
import { defineArea } from "../core/area";
import type { Row } from "../core/collection";
import { Refusal } from "../core/errors";
import { send, sendPage } from "../core/http";
import { pages } from "./pages";

declare module "../core/database" {
  interface Records {
    advices: Row & Record<string, unknown>;
  }
}

/** Stands beside the link when a user recommends the app. */
const sharePicture = join(__dirname, "../../src/assets/images/icon.png");

const answer = (_: IncomingMessage, response: ServerResponse, url: URL) => {
  const page = pages[url.pathname];
  if (!page) throw new Refusal("NOT_FOUND", "没有这个页面", 404);
  sendPage(response, ...page);
};

/** The help site, and the page that a recommended friend is sent to. */
export default defineArea({
  mutation: {
    feedbackCreate: (advice, { db }) => {
      db.of("advices").insert(advice);
      return true;
    },
  },

  http: () => ({
    "/help": answer,
    "/download": answer,
    "/download/share.png": (_, response) =>
      send(response, 200, readFileSync(sharePicture), { "content-type": "image/png" }),
  }),
});
