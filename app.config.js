// @ts-check
/** @type {import("expo/config").ExpoConfig} */
const config = {
  name: "Brellin",
  slug: "brellin",
  version: "1.0.0",
  web: { bundler: "metro", output: "single" },
};
module.exports = config;
