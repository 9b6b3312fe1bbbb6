/** `npm run preview`: the browser app as it is published, and the back end, in one process. */
import { startBackend } from "../backend/server";
import { buildWeb, WEB_ROOT } from "./buildWeb";

async function main() {
  if (!process.env.SKIP_BUILD) buildWeb();
  const { url } = await startBackend({
    port: Number(process.env.PORT ?? 4000),
    host: process.env.HOST ?? "127.0.0.1",
    webRoot: WEB_ROOT,
  });
  console.log(`Brellin is at ${url}`);
}

main();
