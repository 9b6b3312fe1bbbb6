declare module "@react-native-community/netinfo/jest/netinfo-mock";

/** The library in one piece: the bundler can't join its parts. */
declare module "echarts/dist/echarts.min.js" {
  export * from "echarts";
}
