// @ts-check

/**
 * Values fixed when the app is built. Each is read from the environment or an .env file as BRELLIN_
 * and the name in capitals (amapWebKey → BRELLIN_AMAP_WEB_KEY); the defaults suit the development
 * back end, served from the same address as the browser app.
 */
const buildValues = {
  DEBUG: "",
  env: "dev",
  host: "",
  rest: "/api",
  graphql: "/graphql",
  messaging: "/messaging",
  dbName: "brellin",

  // The web console beside each API host; any other host gets `consoleDev`.
  hostPro: "",
  hostUat: "",
  hostTest: "",
  consolePro: "",
  consoleUat: "",
  consoleTest: "",
  consoleDev: "/console",

  hotline: "400-000-0000",
  helpSite: "/help",
  downloadPage: "/download",
  sharePage: "/download",
  sharePicture: "/download/share.png",
  iosBundleId: "com.brellin.app",
  iosLookup: "https://itunes.apple.com",

  wechatAppId: "",
  wechatUniversalLink: "",
  amapWebKey: "",
  amapIosKey: "",
  amapAndroidKey: "",
  amapServiceKey: "",
  amapWebHost: "/amap/web",
  amapServiceHost: "/amap/service",

  yunxinAppkey: "",
  yunxinXmAppId: "",
  yunxinXmAppKey: "",
  yunxinXmCertificateName: "",
  yunxinHwAppId: "",
  yunxinHwCertificateName: "",
  yunxinVivoCertificateName: "",
  yunxinOppoAppId: "",
  yunxinOppoAppKey: "",
  yunxinOppoAppSercet: "",
  yunxinOppoCertificateName: "",
  yunxinMZAppId: "",
  yunxinMZAppKey: "",
  yunxinMZCertificateName: "",
  yunxinIosTokenName: "",

  /** "mandatory", "optional" or any other text: how a published script update is offered. */
  updateMode: "",

  /** The messaging service's picture host. */
  emojiHost: "",

  /** Ids of the projects with retrofit records, joined by commas. */
  retrofitProjectIds: "",
};

/** @param {string} name */
const variable = (name) => `BRELLIN_${name.replace(/([a-z])([A-Z])/g, "$1_$2").toUpperCase()}`;

const values = Object.fromEntries(
  Object.entries(buildValues).map(([name, value]) => [name, process.env[variable(name)] ?? value]),
);

/** @type {import("expo/config").ExpoConfig} */
const config = {
  name: "Brellin",
  slug: "brellin",
  version: "1.0.0",
  scheme: "brl",
  orientation: "portrait",
  userInterfaceStyle: "light",
  ios: { bundleIdentifier: values.iosBundleId, supportsTablet: false },
  android: { package: values.iosBundleId },
  web: { bundler: "metro", output: "single", name: "Brellin", lang: "zh-CN" },
  extra: { values },
};

module.exports = config;
