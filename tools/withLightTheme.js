const { withAndroidStyles } = require("expo/config-plugins");

/**
 * Keeps the app light on Android phones that are set to dark: their fields would write white on
 * white.
 * @type {import("expo/config-plugins").ConfigPlugin}
 */
module.exports = (config) =>
  withAndroidStyles(config, (android) => {
    const { style = [] } = android.modResults.resources;
    const theme = style.find(({ $ }) => $.name === "AppTheme");
    if (!theme) throw new Error("The Android project has no AppTheme");
    theme.$.parent = "Theme.AppCompat.Light.NoActionBar";
    return android;
  });
