const { withAndroidManifest } = require("expo/config-plugins");

const schemes = ["weixin", "tel"];

/**
 * Lets the app see whether WeChat and a dialler are there: Android hides the apps that open links of
 * a kind that isn't declared.
 * @type {import("expo/config-plugins").ConfigPlugin}
 */
module.exports = (config) =>
  withAndroidManifest(config, (android) => {
    const { manifest } = android.modResults;
    manifest.queries ??= [];
    manifest.queries.push({
      intent: schemes.map((scheme) => ({
        action: [{ $: { "android:name": "android.intent.action.VIEW" } }],
        data: [{ $: { "android:scheme": scheme } }],
      })),
    });
    return android;
  });
