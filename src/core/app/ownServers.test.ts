/**
 * Builds the app's settings anew for each case and looks at what two of their users make of them,
 * the messaging address and the map's page. A build lays the case's settings over those the
 * process had at the start and then requires the modules afresh, since they read their settings
 * while they load. What is checked is which address wins, the order of scripts in the page, and
 * that wrong settings throw before there is any module to use.
 */
const before = process.env;
afterEach(() => {
  process.env = before;
});

/** The app's modules as a build with these settings has them. */
function buildWith(settings: Record<string, string>) {
  // Without this a second build in one test would get the modules, and so the settings, of the
  // first.
  jest.resetModules();
  process.env = { ...before, ...settings };
  // Unlike `jest.mock`, this isn't moved to the top of the file, so the configuration is first
  // required when the new settings are in place.
  jest.doMock("expo-constants", () => ({
    __esModule: true,
    default: { expoConfig: require("../../../app.config") },
  }));
  return {
    messaging: require("@/messaging/core/connectOptions").connectOptions().url as string,
    map: require("@/components/map/AmapPickerHtml").AmapPickerHtml as string,
  };
}

const own = { BRELLIN_ENV: "pro", BRELLIN_HOST: "https://api.example.com" };

test("each service may have a server of its own, or a path on the back end's", () => {
  const whole = { ...own, BRELLIN_MESSAGING: "https://im.example.com/line" };
  expect(buildWith(whole).messaging).toBe("https://im.example.com/line");
  expect(buildWith(own).messaging).toBe("https://api.example.com/messaging");
});

test("the map's page holds the security code before the script that reads it", () => {
  const { map } = buildWith({ ...own, BRELLIN_AMAP_SECURITY_CODE: "1f2e" });
  // The text before the first script tag is skipped, so the two names hold what follows the first
  // and the second tag, and the checks below prove the order too.
  const [, first, second] = map.split("<script");
  expect(first).toContain('_AMapSecurityConfig = {"securityJsCode":"1f2e"}');
  expect(second).toContain("/maps?v=1.4.13");
  expect(buildWith(own).map).not.toContain("_AMapSecurityConfig");
});

test.each([
  ["a misspelt name", { BRELLIN_AMAP_KEY: "7" }, "BRELLIN_AMAP_KEY"],
  ["no host for users", { BRELLIN_ENV: "pro" }, "BRELLIN_HOST"],
  ["an open line", { ...own, BRELLIN_HOST: "http://api.example.com" }, "BRELLIN_HOST"],
  ["a path", { ...own, BRELLIN_HOST: "https://example.com/api" }, "BRELLIN_HOST"],
])("%s is refused before anything is built", (_, settings, named) => {
  expect(() => buildWith(settings)).toThrow(named);
});
