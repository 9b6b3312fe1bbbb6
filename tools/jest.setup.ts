import mockAsyncStorage from "@react-native-async-storage/async-storage/jest/async-storage-mock";
import mockNetInfo from "@react-native-community/netinfo/jest/netinfo-mock";
import mockConfig from "../app.config";

jest.mock("@react-native-async-storage/async-storage", () => mockAsyncStorage);
jest.mock("@react-native-community/netinfo", () => mockNetInfo);
jest.mock("expo-crypto", () => ({ getRandomBytes: jest.requireActual("node:crypto").randomBytes }));
jest.mock("expo-constants", () => ({ __esModule: true, default: { expoConfig: mockConfig } }));

// Tests draw parts of the app without its frame, which knows the phone's edges.
jest.mock("react-native-safe-area-context", () => ({ useSafeAreaInsets: () => ({ bottom: 0 }) }));
