module.exports = (api) => ({
  presets: ["babel-preset-expo"],
  // Screens are loaded when they are first opened; the test runner knows only `require`.
  plugins: api.env("test") ? ["@babel/plugin-transform-dynamic-import"] : [],
});
