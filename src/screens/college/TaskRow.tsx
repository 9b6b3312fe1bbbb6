import { Image, type ImageSourcePropType, Pressable, StyleSheet, View } from "react-native";
import { CustomText } from "@/components/basic";
import { PanelButtonCell } from "@/components/form";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";

type Text = string | null | undefined;

/** Up to the minute: "2026-03-01 08:00 ～ 2026-03-08 18:00". */
export const periodOf = (startTime: Text, endTime: Text, dash = "～") =>
  `${(startTime ?? "").slice(0, 16)} ${dash} ${(endTime ?? "").slice(0, 16)}`;

interface Props {
  picture: ImageSourcePropType;
  name: Text;
  startTime: Text;
  endTime: Text;
  state: { label: string; color: string };
  onPress: () => void;
}

/** An exam or a study task in its list. */
export const TaskRow = ({ picture, name, startTime, endTime, state, onPress }: Props) => (
  <Pressable
    accessibilityRole="button"
    style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    onPress={onPress}
  >
    <Image source={picture} style={styles.picture} />
    <View style={styles.texts}>
      <CustomText numberOfLines={1} selectable={false} style={styles.name}>
        {name}
      </CustomText>
      <CustomText numberOfLines={1} selectable={false} style={styles.time}>
        {periodOf(startTime, endTime)}
      </CustomText>
    </View>
    {state.label ? (
      <PanelButtonCell width={48} text={state.label} color={state.color} textStyle={styles.state} />
    ) : null}
  </Pressable>
);

const styles = StyleSheet.create({
  row: {
    minHeight: getPixel(72),
    flexDirection: "row",
    alignItems: "center",
    gap: getPixel(10),
    paddingHorizontal: getPixel(16),
    borderBottomWidth: 1,
    borderColor: colors.line,
    backgroundColor: colors.white,
  },
  pressed: { backgroundColor: colors.page },
  picture: { width: getPixel(36), height: getPixel(36), resizeMode: "contain" },
  texts: { flex: 1, minWidth: 0, gap: getPixel(5) },
  name: { fontSize: getPixel(16), color: colors.title },
  time: { fontSize: getPixel(11.5), color: colors.textSecond },
  state: { fontWeight: "600" },
});
