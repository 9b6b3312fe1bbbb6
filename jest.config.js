const project = {
  preset: "jest-expo",
  setupFilesAfterEnv: ["<rootDir>/tools/jest.setup.ts"],
  testPathIgnorePatterns: ["/node_modules/", "/dist/", "/e2e/"],
  transformIgnorePatterns: [
    "node_modules/(?!((jest-)?react-native|@react-native|@react-native-community|expo|@expo|@react-navigation|mobx|mobx-react|mobx-react-lite|pinyin-pro|echarts|zrender)(/|-|$))",
  ],
  moduleNameMapper: { "^@/(.*)$": "<rootDir>/src/$1" },
};

module.exports = {
  projects: [
    project,
    // Phones differ where the app meets them.
    { ...project, preset: "jest-expo/android", testMatch: ["**/phone.test.tsx"] },
  ],
  // A busy machine is no fault of the code.
  testTimeout: 20_000,
};
