/** `npm run preview`: the browser app as it is published, and the back end, in one process. */
import { execFileSync } from "node:child_process";
import { startBackend } from "../backend/server";

const WEB_ROOT = "dist/web";

async function main() {
  if (!process.env.SKIP_BUILD) {
    execFileSync("npx", ["expo", "export", "-p", "web", "--output-dir", WEB_ROOT], {
      stdio: ["ignore", "ignore", "inherit"],
    });
  }
  const { url } = await startBackend({
    port: Number(process.env.PORT ?? 4000),
    host: process.env.HOST ?? "127.0.0.1",
    webRoot: WEB_ROOT,
  });
  console.log(`Brellin is at ${url}`);
}

main();
