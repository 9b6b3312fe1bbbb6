/*
 * Lists facts about the phone and the installed app as plain label and value rows, all read while
 * rendering.
 */
import { ScrollView, StatusBar } from "react-native";
import { PanelFormRow } from "@/components/detail";
import { deviceHeight, deviceWidth } from "@/core/utils/metrics";
import { appVersion } from "@/platform/appVersion";
import { brand, modelName, osVersion } from "@/platform/deviceFacts";

/** What helps to find a fault that only one device has. */
export default function DeviceInfo() {
  // The status bar's height is something React Native gives on Android only, so that row has no
  // value on iOS.
  return (
    <ScrollView>
      <PanelFormRow label="Brand" value={brand} />
      <PanelFormRow label="CodeVersion" value={appVersion} />
      <PanelFormRow label="SystemVersion" value={osVersion} />
      <PanelFormRow label="Model" value={modelName} />
      <PanelFormRow label="DeviceScreen" value={`${deviceWidth},${deviceHeight}`} />
      <PanelFormRow label="StatusBarHeight" value={StatusBar.currentHeight} />
    </ScrollView>
  );
}
