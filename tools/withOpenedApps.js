const { withAndroidManifest, withInfoPlist } = require("expo/config-plugins");

/** WeChat, the dialler and the mail app. */
const schemes = ["weixin", "tel", "mailto"];
const appStore = "itms-apps";

/**
 * Lets the app see whether there is another one for a link: phones answer only for the kinds of link
 * that are declared.
 * @type {import("expo/config-plugins").ConfigPlugin}
 */
module.exports = (config) => {
  const withSchemes = withInfoPlist(config, (ios) => {
    ios.modResults.LSApplicationQueriesSchemes = [...schemes, appStore];
    return ios;
  });
  return withAndroidManifest(withSchemes, (android) => {
    const { manifest } = android.modResults;
    // One element holds them all: the build refuses a second.
    const [queries = {}] = manifest.queries ?? [];
    const intents = schemes.map((scheme) => ({
      action: [{ $: { "android:name": "android.intent.action.VIEW" } }],
      data: [{ $: { "android:scheme": scheme } }],
    }));
    queries.intent = [...(queries.intent ?? []), ...intents];
    manifest.queries = [queries];
    return android;
  });
};
