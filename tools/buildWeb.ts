import { execFileSync } from "node:child_process";
import { readFileSync, writeFileSync } from "node:fs";
import { join } from "node:path";

/** Engineers who build side by side give each a folder of their own. */
export const WEB_ROOT = process.env.WEB_ROOT ?? "dist/web";

/** Builds the browser app as it is published, to be served by the back end itself. */
export function buildWeb() {
  execFileSync("npx", ["expo", "export", "-p", "web", "--output-dir", WEB_ROOT], {
    stdio: ["ignore", "ignore", "inherit"],
    // What .env says is for users' builds: this one is tried with the development back end.
    env: { ...process.env, EXPO_NO_DOTENV: "1" },
  });
  const path = join(WEB_ROOT, "index.html");
  writeFileSync(path, postponeShared(readFileSync(path, "utf8")));
}

/** The script that all screens share comes with the first of them (src/platform/sharedScript.web.ts). */
const postponeShared = (page: string) =>
  page.replace(
    /<script src="([^"]*__common[^"]*)" defer><\/script>/,
    '<link data-shared-script rel="prefetch" as="script" href="$1">',
  );
