/*
 * Finds an installed browser and launches it for the walks, with a simulated camera and no
 * permission prompts. A path in CHROME_PATH is taken as it is, before any search.
 */
import { existsSync } from "node:fs";
import { delimiter, join } from "node:path";
import { chromium } from "playwright-core";

const names = ["chromium", "chromium-browser", "google-chrome", "chrome", "msedge"];

function findBrowser() {
  if (process.env.CHROME_PATH) return process.env.CHROME_PATH;
  const folders = (process.env.PATH ?? "").split(delimiter);
  // Folders count before names: msedge in the first folder wins over chromium in the second.
  return folders
    .flatMap((folder: string) => names.map((name) => join(folder, name)))
    .find(existsSync);
}

export async function openBrowser() {
  const executablePath = findBrowser();
  if (!executablePath) {
    console.error("No Chromium or Chrome on PATH: install one, or name it in CHROME_PATH.");
    process.exit(1);
  }
  return chromium.launch({
    executablePath,
    args: [
      "--disable-background-networking",
      "--disable-component-update",
      "--use-fake-ui-for-media-stream",
      "--use-fake-device-for-media-stream",
    ],
  });
}
