import { execFileSync } from "node:child_process";

export const WEB_ROOT = "dist/web";

/** Builds the browser app as it is published, to be served by the back end itself. */
export function buildWeb() {
  execFileSync("npx", ["expo", "export", "-p", "web", "--output-dir", WEB_ROOT], {
    stdio: ["ignore", "ignore", "inherit"],
  });
}
