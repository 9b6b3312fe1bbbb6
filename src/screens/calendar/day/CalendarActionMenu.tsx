/*
 * Shows a see-through modal with a column of options at the lower right and a close button beneath
 * them. The parent owns `visible`; the menu asks to be closed through `close` and then reports the
 * chosen option through `onPress`. On iOS the report waits until the sheet has gone, so the
 * parent's handler may open a new screen straight away.
 */
import { Platform, Pressable, StyleSheet, View } from "react-native";
import { CustomText, FontIcon, type GlyphName } from "@/components/basic";
import { sheetClosed } from "@/core/device/sheetClosed";
import { useLowerEdge } from "@/core/screen/lowerEdge";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { Modal } from "@/platform/modal";

export interface MenuOption {
  /**
   * Also used as the React key, so two options in one menu can't share a text.
   */
  text: string;
  icon: GlyphName;
  color: string;
}

/**
 * Generic, so that `onPress` gives back the caller's own option type with whatever it carries
 * beyond text, icon and colour, such as the `open` that `ProjectCalendarMore` calls.
 */
interface Props<Option> {
  visible: boolean;
  options: readonly Option[];
  /**
   * Called for the close button, for the system's request to close (the back button on Android)
   * and before an option is reported. It has to turn `visible` off, or the menu stays up.
   */
  close: () => void;
  onPress: (option: Option) => void;
}

/** The few forms that something new may be begun with, over everything else. */
export function CalendarActionMenu<Option extends MenuOption>(props: Props<Option>) {
  const { visible, options, close } = props;
  // Added to the padding below the buttons, which are stacked from the bottom up and would
  // otherwise sit at the very edge of the screen.
  const bottom = useLowerEdge();
  const choose = async (option: Option) => {
    // Closing comes first, because the wait below is for this sheet to disappear; waiting before
    // asking it to close would hold the choice back.
    close();
    // What opens over a menu that still closes is closed with it there.
    if (Platform.OS === "ios") await sheetClosed();
    // Reads `onPress` from the props of the render in which the option was pressed, even if the
    // parent has drawn again during the wait.
    props.onPress(option);
  };
  return (
    <Modal transparent visible={visible} animationType="fade" onRequestClose={close}>
      <View style={[styles.veil, { paddingBottom: bottom + getPixel(20) }]}>
        {options.map((option) => (
          <Pressable
            key={option.text}
            accessibilityRole="button"
            style={styles.option}
            onPress={() => choose(option)}
          >
            <CustomText selectable={false} style={styles.text}>
              {option.text}
            </CustomText>
            <View style={styles.disc}>
              <FontIcon name={option.icon} size={getPixel(24)} color={option.color} />
            </View>
          </Pressable>
        ))}
        <Pressable
          accessibilityRole="button"
          accessibilityLabel="关闭"
          style={[styles.disc, styles.close]}
          onPress={close}
        >
          <FontIcon name="close" size={getPixel(20)} color={colors.white} />
        </Pressable>
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  veil: {
    flex: 1,
    justifyContent: "flex-end",
    alignItems: "flex-end",
    gap: getPixel(16),
    paddingHorizontal: getPixel(20),
    backgroundColor: "rgba(255, 255, 255, 0.95)",
  },
  option: { flexDirection: "row", alignItems: "center", gap: getPixel(12) },
  text: { fontSize: getPixel(15), color: colors.title },
  disc: {
    alignItems: "center",
    justifyContent: "center",
    width: getPixel(50),
    height: getPixel(50),
    borderRadius: getPixel(25),
    backgroundColor: colors.white,
    boxShadow: "0 1px 6px rgba(0, 0, 0, 0.15)",
  },
  close: { backgroundColor: colors.accent },
});
