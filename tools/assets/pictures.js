// Draws the pictures that the app names, page by page.
import { readdirSync } from "node:fs";

for (const page of readdirSync("pictures")) {
  await import(`./pictures/${page}`);
  console.log(page);
}
