/** What the device says of itself; a browser knows little of it. */
export { brand, modelName, osVersion } from "expo-device";
