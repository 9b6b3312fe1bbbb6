// @ts-check

/**
 * Values fixed when the app is built. Each is read from the environment or the .env file as BRELLIN_
 * and the name in capitals (amapWebKey → BRELLIN_AMAP_WEB_KEY); the defaults suit the development
 * back end, served from the same address as the browser app. README.md names those that a build for
 * users can't do without.
 *
 * All of them can be read in the app's script, and a browser shows that to everybody.
 */
const buildValues = {
  DEBUG: "",
  /** "pro" in a build for users. */
  env: "dev",
  /**
   * The back end's https://…, without a path. `rest` and `graphql` are paths there, and so is every
   * address below that begins with a slash; another server's is a whole https://…
   */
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
  /** Stands below the page about the app. */
  publisherNotice: "© 2026 Brellin 版权所有",
  helpSite: "/help",
  /** What users agree to before they sign in; and what the page about the app leads to. */
  agreementPage: "/help/agreement",
  servicePage: "/help/service",
  privacyPage: "/help/privacy",
  featuresPage: "/help/features",
  /** What the applications for the web console's work say of themselves. */
  customersPage: "/help/customers",
  bidsPage: "/help/bids",
  reportsPage: "/help/reports",
  /** What the product adviser's WeChat code says. */
  adviserCode: "/help/adviser",
  downloadPage: "/download",
  sharePage: "/download",
  sharePicture: "/download/share.png",
  iosBundleId: "com.brellin.app",
  /** Android's number of a release, and the iPhone's: a store takes only a higher one than the last. */
  versionCode: "1",
  buildNumber: "1",
  iosLookup: "https://itunes.apple.com",

  wechatAppId: "",
  wechatUniversalLink: "",
  amapWebKey: "",
  /** Came with `amapWebKey`, if that was issued since December 2021: the map wants both. */
  amapSecurityCode: "",
  amapIosKey: "",
  amapAndroidKey: "",
  amapServiceKey: "",
  /** The real map's are https://webapi.amap.com and https://restapi.amap.com. */
  amapWebHost: "/amap/web",
  amapServiceHost: "/amap/service",

  yunxinAppkey: "",
  // What follows opens the push channels of phones: a browser's build is made without.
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
  /** The service that script updates come from; without one there are none. */
  updateService: "",

  /** What the addresses of the company's own files in the object store have in common. */
  fileBucket: "/oss/files.example.com/",

  /** The messaging service's picture host. */
  emojiHost: "",

  /** Ids of the projects with retrofit records, joined by commas; the development back end has one. */
  retrofitProjectIds: "1",
};

/** @param {string} name */
const variable = (name) => `BRELLIN_${name.replace(/([a-z])([A-Z])/g, "$1_$2").toUpperCase()}`;

const known = Object.keys(buildValues).map(variable);
const unknown = Object.keys(process.env).filter(
  (name) => name.startsWith("BRELLIN_") && !known.includes(name),
);
if (unknown.length > 0) {
  throw new Error(`No build value is called ${unknown.join(", ")}. There are ${known.join(", ")}.`);
}

const values = Object.fromEntries(
  Object.entries(buildValues).map(([name, value]) => [name, process.env[variable(name)] ?? value]),
);

// Phones' release builds reach no other host, and only their users would find out.
if (values.env?.trim() === "pro" && !/^https:\/\/[^/?#\s]+$/.test(values.host?.trim() ?? "")) {
  throw new Error("With BRELLIN_ENV=pro, BRELLIN_HOST is https://… without a path or a last slash");
}

const pictures = "./src/assets/images";

/** What the phone asks the user before it opens each of its parts to the app. */
const permission = {
  camera: "用于拍摄巡视、旁站、问题等记录的现场照片，以及扫描二维码。",
  microphone: "用于录制现场视频的声音。",
  photos: "用于选择现场照片和视频作为记录的附件。",
  savePhotos: "用于把现场照片保存到相册。",
  location: "用于考勤打卡和记录现场位置。",
  contacts: "用于从通讯录添加同事和好友。",
  secrets: "用于保护保存在手机上的登录信息。",
};

/** @type {import("expo/config").ExpoConfig} */
const config = {
  name: "Brellin",
  slug: "brellin",
  version: "1.0.0",
  scheme: "brl",
  orientation: "portrait",
  icon: `${pictures}/icon.png`,
  ios: {
    bundleIdentifier: values.iosBundleId,
    buildNumber: values.buildNumber,
    supportsTablet: false,
    userInterfaceStyle: "light",
    infoPlist: {
      // Else the system's own pages, the album or the camera, speak English in a Chinese app.
      CFBundleDevelopmentRegion: "zh-Hans",
      CFBundleLocalizations: ["zh-Hans"],
    },
  },
  android: {
    package: values.iosBundleId,
    versionCode: Number(values.versionCode),
    // Libraries ask for more than the app uses. The phone's own picker hands over pictures without
    // leave to read them all, and the album takes new ones without any. Only iPhones are notified.
    blockedPermissions: [
      "android.permission.POST_NOTIFICATIONS",
      "android.permission.READ_MEDIA_IMAGES",
      "android.permission.READ_MEDIA_VIDEO",
      "android.permission.READ_MEDIA_VISUAL_USER_SELECTED",
      "android.permission.RECEIVE_BOOT_COMPLETED",
      "android.permission.SYSTEM_ALERT_WINDOW",
      "android.permission.WRITE_CONTACTS",
    ],
    adaptiveIcon: { foregroundImage: `${pictures}/adaptive_icon.png`, backgroundColor: "#35B2FF" },
  },
  web: {
    bundler: "metro",
    output: "single",
    name: "Brellin",
    lang: "zh-CN",
    favicon: `${pictures}/favicon.png`,
  },
  plugins: [
    // Clock and battery are dark from the first view on: every page but the cameras' is light.
    ["expo-status-bar", { style: "dark" }],
    ["expo-splash-screen", { image: `${pictures}/splash.png`, backgroundColor: "#ffffff" }],
    [
      "expo-camera",
      { cameraPermission: permission.camera, microphonePermission: permission.microphone },
    ],
    [
      "expo-image-picker",
      {
        photosPermission: permission.photos,
        cameraPermission: permission.camera,
        microphonePermission: permission.microphone,
      },
    ],
    [
      "expo-media-library",
      {
        photosPermission: permission.photos,
        savePhotosPermission: permission.savePhotos,
        granularPermissions: [],
      },
    ],
    [
      "expo-location",
      {
        locationWhenInUsePermission: permission.location,
        // Never asked for; the store wants a text for all that the library could ask.
        locationAlwaysPermission: permission.location,
        locationAlwaysAndWhenInUsePermission: permission.location,
        motionUsagePermission: permission.location,
      },
    ],
    // Keeps the tokens out of the phone's backups, where another phone couldn't read them.
    ["expo-secure-store", { faceIDPermission: permission.secrets }],
    ["expo-contacts", { contactsPermission: permission.contacts }],
    "./tools/withLightTheme",
    "./tools/withOpenedApps",
  ],
  ...(values.updateService && {
    // The app looks for updates itself, since it offers them in its own way.
    updates: { url: values.updateService, checkAutomatically: "ON_ERROR_RECOVERY" },
    runtimeVersion: { policy: "appVersion" },
  }),
  extra: { values },
};

module.exports = config;
