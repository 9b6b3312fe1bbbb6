/**
 * `TODAY=2027-01-01 npm run e2e` walks as on that day: rest days and the ends of months look
 * different. Imported before whatever asks for the time; the browser's clock follows in `startApp`.
 */
export const { TODAY } = process.env;

if (TODAY) {
  const ahead = Date.parse(`${TODAY}T00:00`) - new Date().setHours(0, 0, 0, 0);
  globalThis.Date = new Proxy(Date, {
    construct: (real, given, target) =>
      Reflect.construct(real, given.length > 0 ? given : [real.now() + ahead], target),
    get: (real, name) => (name === "now" ? () => real.now() + ahead : Reflect.get(real, name)),
  });
}
