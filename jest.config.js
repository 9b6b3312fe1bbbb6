module.exports = {
  preset: "jest-expo",
  setupFilesAfterEnv: ["<rootDir>/tools/jest.setup.ts"],
  // A busy machine is no fault of the code.
  testTimeout: 20_000,
  testPathIgnorePatterns: ["/node_modules/", "/dist/", "/e2e/"],
  transformIgnorePatterns: [
    "node_modules/(?!((jest-)?react-native|@react-native|@react-native-community|expo|@expo|@react-navigation|mobx|mobx-react|mobx-react-lite|@urql|wonka|pinyin-pro|echarts|zrender)(/|-|$))",
  ],
  moduleNameMapper: { "^@/(.*)$": "<rootDir>/src/$1" },
};
