/** `npm start`: the development back end and the app in the browser, reloading as you type. */
import { spawn } from "node:child_process";
import { networkInterfaces } from "node:os";

const APP_PORT = Number(process.env.APP_PORT ?? 8081);
const BACKEND_PORT = Number(process.env.PORT ?? 4000);

const lanAddress = Object.values(networkInterfaces())
  .flat()
  .find((address) => address?.family === "IPv4" && !address.internal)?.address;

async function main() {
  // Another back end there would answer in place of this one.
  const isTaken = await fetch(`http://127.0.0.1:${BACKEND_PORT}`).then(Boolean, () => false);
  if (isTaken) {
    console.error(`Port ${BACKEND_PORT} is taken: end what runs there, or name another in PORT.`);
    process.exit(1);
  }

  // Reached from a phone only when asked for: `HOST=0.0.0.0 npm start`.
  const open = process.env.HOST === "0.0.0.0" && lanAddress;
  const address = open ? lanAddress : "127.0.0.1";

  console.log(`
    Brellin in the browser:  http://localhost:${APP_PORT}
    On a phone:              ${open ? "scan the code below with Expo Go" : "HOST=0.0.0.0 npm start"}
    Accounts:                13800000001 … 13800000005, password brellin123, SMS code 123456
  `);

  const watch = ["watch", "--clear-screen=false", "--include", "backend/**/schema.graphql"];
  const backend = spawn("tsx", [...watch, "backend/main.ts"], {
    // Without the terminal's input: each key meant for Expo would restart it.
    stdio: ["ignore", "inherit", "inherit"],
    env: { ...process.env, PORT: String(BACKEND_PORT), HOST: open ? "0.0.0.0" : "127.0.0.1" },
  });

  const app = spawn("expo", ["start", "--port", String(APP_PORT)], {
    stdio: "inherit",
    env: {
      ...process.env,
      BRELLIN_HOST: process.env.BRELLIN_HOST ?? `http://${address}:${BACKEND_PORT}`,
      // What .env says is for users' builds.
      EXPO_NO_DOTENV: "1",
    },
  });
  // Ctrl+C reaches all three; who ends this one alone means the others, too.
  for (const signal of ["SIGINT", "SIGTERM"]) process.on(signal, () => app.kill());
  app.on("exit", (code) => {
    backend.kill();
    process.exit(code ?? 0);
  });
}

main();
