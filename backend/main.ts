/*
 * Starts the development back end and logs the address it reports.
 */
import { startBackend } from "./server";

startBackend({
  port: Number(process.env.PORT ?? 4000),
  host: process.env.HOST,
  webRoot: process.env.WEB_ROOT,
}).then(({ url }) => console.log(`The development back end is at ${url}`));
