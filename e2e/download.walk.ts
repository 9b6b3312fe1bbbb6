/*
 * Adds up the scripts that the built index.html loads, and fails when they exceed the limit or
 * when none is found.
 */
import { readFileSync, statSync } from "node:fs";
import { join } from "node:path";
import { WEB_ROOT } from "../tools/buildWeb";
import type { Walk } from "./walk";

/**
 * In bytes, as the files lie on disk; compression on the way doesn't count.
 */
const MOST = 1_500_000;

const walks: Record<string, Walk> = {
  "the browser's first download is the shell and the sign-in alone": async () => {
    const page = readFileSync(join(WEB_ROOT, "index.html"), "utf8");
    const scripts = [...page.matchAll(/<script src="([^"]+)"/g)].map(([, path]) => path ?? "");
    const size = scripts.reduce((sum, path) => sum + statSync(join(WEB_ROOT, path)).size, 0);
    if (scripts.length === 0 || size > MOST) throw new Error(`${size} bytes of script`);
  },
};

export default walks;
