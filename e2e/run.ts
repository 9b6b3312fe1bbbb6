/**
 * `npm run e2e`: walks through the app in a real browser, against the published build and the
 * development back end. `npm run e2e -- sign-in` runs the walks whose file name holds that word.
 */
import "./today";
import { readdirSync, writeFileSync } from "node:fs";
import { join } from "node:path";
import { buildWeb } from "../tools/buildWeb";
import { startApp } from "./app";
import { openBrowser } from "./browser";
import type { Walk } from "./walk";

/** Walks mostly wait, so several go at once. */
const AT_ONCE = 4;

// What a failed walk has left behind may fail after it; the walk itself is counted.
process.on("unhandledRejection", () => {});

async function main() {
  const wanted = process.argv[2] ?? "";
  const files = readdirSync(__dirname).filter((file) => /\.walk\.ts$/.test(file));
  if (!process.env.SKIP_BUILD) buildWeb();
  const browser = await openBrowser();
  const tally = { numPassedTests: 0, numFailedTests: 0 };
  const waiting: [name: string, walk: Walk][] = [];
  for (const file of files.filter((name) => name.includes(wanted)).sort()) {
    const walks = (await import(join(__dirname, file))) as { default: Record<string, Walk> };
    waiting.push(...Object.entries(walks.default));
  }

  const goOn = async () => {
    for (let next = waiting.shift(); next; next = waiting.shift()) {
      const [name, walk] = next;
      // Each walk gets a back end and a phone of its own, so that none leans on another.
      const app = await startApp(browser);
      try {
        await walk(app);
        tally.numPassedTests += 1;
        console.log(`  ok    ${name}`);
      } catch (failure) {
        tally.numFailedTests += 1;
        const picture = await app.takePicture(name);
        console.log(`  FAIL  ${name}\n        ${failure}\n        see ${picture}`);
      }
      await app.close();
    }
  };
  await Promise.all(Array.from({ length: AT_ONCE }, goOn));
  await browser.close();
  console.log(`${tally.numPassedTests} passed, ${tally.numFailedTests} failed`);
  if (process.env.REPORT) writeFileSync(process.env.REPORT, JSON.stringify(tally));
  process.exit(tally.numFailedTests === 0 ? 0 : 1);
}

main().catch((failure) => {
  console.error(failure);
  process.exit(1);
});
