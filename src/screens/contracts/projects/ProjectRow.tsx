/*
 * Draws one project of the list: name and status badge on top, then the address and the planned
 * period, with a stamp over archived ones. It keeps no state and leaves the tap to its caller.
 */
import { Image, Pressable, StyleSheet, View } from "react-native";
import { CustomText, FontIcon, type GlyphName } from "@/components/basic";
import { PanelButtonCell } from "@/components/form";
import { ProjectStatusMap } from "@/components/maps";
import { colors } from "@/core/utils/colors";
import { getListLabel } from "@/core/utils/lists";
import { getPixel } from "@/core/utils/metrics";
import type { ListedProject } from "./ProjectListStore";

/**
 * The `undefined` in the type makes a lookup admit that a status may be missing here. "ongoing"
 * gives green, while "stop" has no entry and falls back to `OTHER`.
 */
const badgeColors: Record<string, string | undefined> = {
  ready: colors.accent,
  ongoing: colors.green,
  finish: colors.textHint,
};
/**
 * Also covers a project without a status, since the empty key finds nothing either.
 */
const OTHER = colors.amber;

const Line = ({ icon, text }: { icon: GlyphName; text: string }) => (
  <View style={styles.line}>
    <FontIcon name={icon} size={getPixel(14)} color={colors.placeholder} />
    <CustomText numberOfLines={1} selectable={false} style={styles.note}>
      {text}
    </CustomText>
  </View>
);

/** One of the company's projects: where it is, and for how long. */
export function ProjectRow({ project, onPress }: { project: ListedProject; onPress: () => void }) {
  const { name, status, location, planStart, planEnd, sysStatus } = project;
  // The address line drops out when there is none, but the period always shows: a start of
  // 2024-03-01 without an end reads "2024-03-01 至 未设置". `||` treats an empty text like a missing
  // day. The stamp follows `sysStatus`, independently of the badge.
  return (
    <Pressable accessibilityRole="button" style={styles.item} onPress={onPress}>
      <View style={styles.head}>
        <CustomText numberOfLines={1} selectable={false} style={styles.name}>
          {name}
        </CustomText>
        <PanelButtonCell
          text={getListLabel(status, ProjectStatusMap)}
          color={badgeColors[status ?? ""] ?? OTHER}
        />
      </View>
      {location?.address ? <Line icon="dingwei" text={location.address} /> : null}
      <Line icon="shijian" text={`${planStart || "未设置"} 至 ${planEnd || "未设置"}`} />
      {sysStatus === "Archived" && (
        <Image
          accessibilityLabel="已归档"
          source={require("@/assets/brl/images/mine/archive.png")}
          style={styles.archived}
        />
      )}
    </Pressable>
  );
}

/**
 * `flex: 1` with `minWidth: 0` lets a long name shrink and be cut to one line instead of pushing
 * the badge out. The stamp is positioned absolutely, so it takes no room from the text.
 */
const styles = StyleSheet.create({
  item: {
    gap: getPixel(8),
    paddingHorizontal: getPixel(20),
    paddingVertical: getPixel(14),
    borderBottomWidth: 1,
    borderColor: colors.line,
    backgroundColor: colors.white,
  },
  head: { flexDirection: "row", alignItems: "center", gap: getPixel(10) },
  name: { flex: 1, minWidth: 0, fontSize: getPixel(16), color: colors.title },
  line: { flexDirection: "row", alignItems: "center", gap: getPixel(6) },
  note: { flex: 1, minWidth: 0, fontSize: getPixel(13), color: colors.textSecond },
  archived: { position: "absolute", left: 0, top: 0, width: getPixel(36), height: getPixel(36) },
});
