/** A phone has every screen's script from the start: what a route loads is there in the same moment. */
const loadAtOnce = ({ types }) => ({
  visitor: {
    CallExpression({ node }, { filename }) {
      if (!types.isImport(node.callee) || !/[rR]outes\.ts$/.test(filename)) return;
      node.callee = types.identifier("require");
    },
  },
});

module.exports = (api) => {
  const isPhone = api.caller((caller) => caller?.platform !== "web");
  return {
    presets: ["babel-preset-expo"],
    plugins: [
      ...(isPhone ? [loadAtOnce] : []),
      // The test runner knows only `require`.
      ...(api.env("test") ? ["@babel/plugin-transform-dynamic-import"] : []),
    ],
  };
};
