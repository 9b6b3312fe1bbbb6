/*
 * Checks the settings that end up in the Android and iOS projects, rather than the config they
 * come from. Expo's command line works them out once, as the file loads, and the three tests read
 * that shared result. Permissions are also gathered from the manifests of the direct dependencies,
 * since the app's own manifest doesn't list those.
 */
import { execFileSync } from "node:child_process";
import { existsSync, readFileSync } from "node:fs";
import { dependencies } from "../package.json";

interface Named {
  $: { "android:name": string; "tools:node"?: string };
}

interface Intent {
  data?: { $: { "android:scheme"?: string } }[];
}

interface NativeProjects {
  android: {
    manifest: { manifest: { "uses-permission": Named[]; queries: { intent: Intent[] }[] } };
    styles: { resources: { style: { $: { name: string; parent: string } }[] } };
  };
  ios: { infoPlist: { LSApplicationQueriesSchemes: string[]; UIUserInterfaceStyle: string } };
}

/** What the phones' own builds are made of. */
function nativeProjects(): NativeProjects {
  // The paths here are relative, so the tests must run from the project's root.
  const command = ["node_modules/expo/bin/cli", "config", "--type", "introspect", "--json"];
  const told = execFileSync(process.execPath, command, { encoding: "utf8", stdio: "pipe" });
  return JSON.parse(told)._internal.modResults;
}

/** What a library asks for by itself. */
function permissionsOf(library: string): string[] {
  const manifest = `node_modules/${library}/android/src/main/AndroidManifest.xml`;
  // A library without a manifest at this path adds nothing to the list.
  if (!existsSync(manifest)) return [];
  const asked = readFileSync(manifest, "utf8").matchAll(/<uses-permission[^>]*?name="([^"]+)"/g);
  return [...asked].map(([, name = ""]) => name);
}

const { android, ios } = nativeProjects();
const { queries, "uses-permission": permissions } = android.manifest.manifest;

test("the app asks Android for what it uses, and for no more", () => {
  const isRemoved = ({ $ }: Named) => $["tools:node"] === "remove";
  const nameOf = ({ $ }: Named) => $["android:name"];
  // An entry marked "remove" still carries a name, so it lands in `asked` as well; filtering by
  // name drops it even when a library asks for the same permission.
  const removed = permissions.filter(isRemoved).map(nameOf);
  const asked = new Set([
    ...permissions.map(nameOf),
    ...Object.keys(dependencies).flatMap(permissionsOf),
  ]);
  const left = [...asked].filter((name) => !removed.includes(name));
  expect(left.map((name) => name.replace("android.permission.", "")).sort()).toEqual([
    "ACCESS_COARSE_LOCATION",
    "ACCESS_FINE_LOCATION",
    "ACCESS_NETWORK_STATE",
    "ACCESS_WIFI_STATE",
    "CAMERA",
    "INTERNET",
    "READ_CONTACTS",
    "READ_EXTERNAL_STORAGE",
    "RECORD_AUDIO",
    "VIBRATE",
    "WRITE_EXTERNAL_STORAGE",
  ]);
});

test("the app is told whether there is another one for the links it opens", () => {
  expect(queries).toHaveLength(1);
  // An intent without a scheme yields an empty list, which flatMap drops. Order counts: schemes
  // appended by withOpenedApps.js follow the intents already there.
  const schemes = queries[0]?.intent.flatMap(({ data }) => data?.[0]?.$["android:scheme"] ?? []);
  expect(schemes).toEqual(["https", "weixin", "tel", "mailto"]);
  const { LSApplicationQueriesSchemes: onIphones } = ios.infoPlist;
  expect(onIphones).toEqual(["weixin", "tel", "mailto", "itms-apps"]);
});

test("the app stays light on phones that are set to dark", () => {
  const theme = android.styles.resources.style.find(({ $ }) => $.name === "AppTheme");
  expect(theme?.$.parent).toBe("Theme.AppCompat.Light.NoActionBar");
  expect(ios.infoPlist.UIUserInterfaceStyle).toBe("Light");
});
