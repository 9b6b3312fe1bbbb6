/*
 * Holds two update dialogs over a dimmed screen: one restarts the app into an update that is
 * already installed, the other sends the user to the store. Both modals are permanently `visible`,
 * so they show for as long as the parent renders them. The first asks to be closed through
 * `onDismiss`; the second has no way to ask.
 */
import { observer } from "mobx-react";
import { Image, ImageBackground, Pressable, ScrollView, StyleSheet, View } from "react-native";
import { CustomText } from "@/components/basic";
import appStore from "@/core/session/AppStore";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { formatFileSize } from "@/core/utils/numbers";
import { Modal } from "@/platform/modal";
import { restartSoon } from "./scriptUpdate";
import { type StoreVersion, toAppStore } from "./storeVersion";

/**
 * `filled` marks the main choice of a dialog and defaults to the outlined look.
 */
interface ButtonProps {
  text: string;
  filled?: boolean;
  onPress: () => void;
}

/**
 * The filled styles come second in their arrays, so they override the white background and the
 * accent-coloured text. Through `flex: 1` a lone button takes the whole row and two share it.
 */
function DialogButton({ text, filled = false, onPress }: ButtonProps) {
  return (
    <Pressable
      accessibilityRole="button"
      style={[styles.button, filled && styles.filled]}
      onPress={onPress}
    >
      <CustomText style={[styles.buttonText, filled && styles.filledText]}>{text}</CustomText>
    </Pressable>
  );
}

/** Offers to restart into an installed update; a mandatory one leaves no other way. */
export const HotUpdateDialog = observer(({ onDismiss }: { onDismiss: () => void }) => {
  // The parent hears of the dismissal before the restart is requested.
  const update = () => {
    onDismiss();
    restartSoon();
  };
  // The button for later appears for "optional" alone; with any other `updateMode` the restart is
  // the one choice offered. The mode is read during the render, so the observer follows a change
  // while the dialog is open.
  return (
    <Modal transparent visible>
      <View style={styles.veil}>
        <ImageBackground source={require("@/assets/images/hot_update.png")} style={styles.hot}>
          <View style={styles.buttons}>
            {appStore.updateMode === "optional" && (
              <DialogButton text="以后再说" onPress={onDismiss} />
            )}
            <DialogButton text="立即更新" filled onPress={update} />
          </View>
        </ImageBackground>
      </View>
    </Modal>
  );
});

/** Leads to the store for a newer version; it stays until the app ends. */
export function StoreUpdateDialog({ updateInfo }: { updateInfo: StoreVersion }) {
  // One line of text for each fact. The pattern for the notes below takes both a backslash
  // followed by the letter n and a real line break, so either form ends up as a new line on
  // screen.
  const facts = [
    `版本: ${updateInfo.version}`,
    `包大小: ${formatFileSize(updateInfo.fileSizeBytes)}`,
    `更新时间: ${updateInfo.currentVersionReleaseDate}`,
  ];
  // The store may send its line breaks written out.
  const notes = updateInfo.releaseNotes.split(/\\n|\n/);
  // Pressing the button opens the store but closes nothing, so a user who comes back without
  // updating finds the dialog still there.
  return (
    <Modal transparent visible>
      <View style={styles.veil}>
        <View style={styles.store}>
          <Image source={require("@/assets/images/update_ios.png")} style={styles.storePicture} />
          <ScrollView style={styles.notes}>
            <CustomText style={styles.note}>{facts.join("\n")}</CustomText>
            <CustomText style={styles.heading}>更新说明: </CustomText>
            <CustomText style={styles.note}>{notes.join("\n")}</CustomText>
          </ScrollView>
          <Pressable
            accessibilityRole="button"
            style={styles.storeButton}
            onPress={() => toAppStore(updateInfo.url)}
          >
            <CustomText style={styles.storeButtonText}>立即更新</CustomText>
          </Pressable>
        </View>
      </View>
    </Modal>
  );
}

/**
 * The store card grows with its notes up to 80% of the height. Beyond that the notes shrink and
 * scroll, while the picture and the button keep their fixed heights; `flexGrow: 0` stops short
 * notes from claiming spare room. `overflow: "hidden"` cuts the picture to the card's round
 * corners. On the restart dialog, `justifyContent: "flex-end"` sets the buttons at the foot of the
 * picture.
 */
const styles = StyleSheet.create({
  veil: { flex: 1, alignItems: "center", justifyContent: "center", backgroundColor: colors.veil },
  hot: { width: getPixel(277), height: getPixel(233), justifyContent: "flex-end" },
  buttons: {
    flexDirection: "row",
    gap: getPixel(17),
    marginHorizontal: getPixel(20),
    marginBottom: getPixel(10),
  },
  button: {
    flex: 1,
    height: getPixel(40),
    alignItems: "center",
    justifyContent: "center",
    borderRadius: getPixel(4),
    borderWidth: 1,
    borderColor: colors.accent,
    backgroundColor: colors.white,
  },
  filled: { backgroundColor: colors.accent },
  buttonText: { fontSize: getPixel(16), color: colors.accent },
  filledText: { color: colors.white },
  store: {
    width: getPixel(293),
    maxHeight: "80%",
    overflow: "hidden",
    borderRadius: getPixel(20),
    backgroundColor: colors.white,
  },
  storePicture: { width: getPixel(293), height: getPixel(139) },
  notes: { flexGrow: 0, padding: getPixel(20) },
  note: { fontSize: getPixel(12), lineHeight: getPixel(18), color: "#7F92A3" },
  heading: {
    marginVertical: getPixel(6),
    fontSize: getPixel(14),
    fontWeight: "bold",
    color: "#485B6C",
  },
  storeButton: { height: getPixel(53), alignItems: "center", justifyContent: "center" },
  storeButtonText: { fontSize: getPixel(18), fontWeight: "bold", color: "#222222" },
});
