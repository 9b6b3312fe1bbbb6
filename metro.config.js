const { getDefaultConfig } = require("expo/metro-config");
const { extra } = require("./app.config.js");

const config = getDefaultConfig(__dirname);

// The build's settings are written into the script, so a changed one must not meet a cached file.
config.cacheVersion = JSON.stringify(extra);

module.exports = config;
