import { readFile } from "node:fs/promises";
import type { ServerResponse } from "node:http";
import { extname, join, normalize } from "node:path";
import { send } from "./http";

const types: Record<string, string> = {
  ".html": "text/html; charset=utf-8",
  ".js": "text/javascript",
  ".css": "text/css",
  ".json": "application/json",
  ".png": "image/png",
  ".gif": "image/gif",
  ".ico": "image/x-icon",
  ".ttf": "font/ttf",
  ".svg": "image/svg+xml",
};

/** The built browser app. Its files are named after their content, all but the page itself. */
export async function serveApp(webRoot: string, path: string, response: ServerResponse) {
  // `normalize` on a path with a leading slash can't climb above the folder.
  const file = normalize(`/${decodeURIComponent(path)}`);
  const isPage = extname(file) === "" || file === "/index.html";
  const content = await readFile(join(webRoot, isPage ? "index.html" : file)).catch(() => null);
  if (!content) return send(response, 404, "");
  send(response, 200, content, {
    "content-type": types[isPage ? ".html" : extname(file)] ?? "application/octet-stream",
    "cache-control": isPage ? "no-cache" : "max-age=31536000, immutable",
  });
}
