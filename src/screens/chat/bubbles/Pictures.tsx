/*
 * Shows the picture list of P2PStore in a zoomable viewer that starts at the pressed message's
 * picture, with a button that saves the one on display. DialogBox fills the list just before it
 * mounts this component. The index on display is kept here, so that swiping and saving refer to
 * the same picture.
 */
import { useState } from "react";
import { Pressable, StyleSheet } from "react-native";
import { CustomText } from "@/components/basic";
import { ZoomViewer } from "@/components/media";
import { ExpoApi } from "@/core/device/ExpoApi";
import { useLowerEdge } from "@/core/screen/lowerEdge";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import P2PStore from "@/messaging/core/P2PStore";
import { Alert } from "@/platform/alert";
import type { IMMessage } from "@/platform/messaging/types";

async function save(url = "") {
  // A rejected download becomes false, so it ends in the same failure message as a false result.
  // The time in milliseconds gives files saved at different moments different names.
  const saved = await ExpoApi.saveOnlineFile(url, `${Date.now()}.jpg`).catch(() => false);
  Alert.alert("提示", saved ? "已保存到系统相册" : "保存失败");
}

/** The session's pictures, from this one on. */
export function Pictures({ msg, close }: { msg: IMMessage; close: () => void }) {
  const { imageList } = P2PStore;
  // −1 if the message is not in the list; the line below turns that into 0, and the viewer starts
  // at the first picture.
  const own = imageList.findIndex(({ idClient }) => idClient === msg.idClient);
  // The initial value counts on mounting only; after that onChange alone moves the index.
  const [shown, setShown] = useState(Math.max(own, 0));
  const bottom = useLowerEdge() + getPixel(30);
  return (
    <ZoomViewer
      visible
      urls={imageList.map(({ url }) => url ?? "")}
      index={shown}
      onChange={setShown}
      onClose={close}
    >
      <Pressable
        accessibilityRole="button"
        style={[styles.save, { bottom }]}
        onPress={() => void save(imageList[shown]?.url)}
      >
        <CustomText selectable={false} style={styles.label}>
          保存
        </CustomText>
      </Pressable>
    </ZoomViewer>
  );
}

/**
 * bottom is missing here because it depends on the lower edge of the screen and is added at
 * render.
 */
const styles = StyleSheet.create({
  save: {
    position: "absolute",
    right: getPixel(20),
    minWidth: getPixel(64),
    height: getPixel(40),
    alignItems: "center",
    justifyContent: "center",
    borderRadius: getPixel(6),
    backgroundColor: "rgba(0, 0, 0, 0.6)",
  },
  label: { fontSize: getPixel(15), color: colors.white },
});
