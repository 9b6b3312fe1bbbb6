/*
 * Draws a task's log as a timeline, in the order in which the entries arrive, without sorting
 * them. Each entry has an icon at the side and, next to it, its time, operator, remark and
 * pictures.
 */
import { StyleSheet, View } from "react-native";
import { CustomText, FontIcon } from "@/components/basic";
import { PanelImageList } from "@/components/detail";
import { EmptyView } from "@/components/loading";
import { itemsOf } from "@/core/data/graphql";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import type { ProjectTaskLog } from "./TaskDetailStore";

/** What has happened to a task: replies, results, changes. */
export function TaskLogs({ logs }: { logs: readonly ProjectTaskLog[] }) {
  if (logs.length === 0) return <EmptyView />;
  return (
    <View style={styles.list}>
      {logs.map((log, index) => {
        // Remark and pictures are optional. When one is missing no view is made for it, so the
        // column's gap isn't added either.
        const pics = itemsOf(log.pics);
        // The time is cut to 16 characters, which takes "yyyy-MM-dd HH:mm:ss" down to its minutes.
        return (
          <View key={String(index)} style={styles.entry}>
            <View style={styles.side}>
              <FontIcon name="s_renwuxiangqing_time" size={getPixel(16)} color={colors.accent} />
              {index < logs.length - 1 && <View style={styles.join} />}
            </View>
            <View style={styles.content}>
              <CustomText style={styles.time}>{log.time?.slice(0, 16)}</CustomText>
              <CustomText style={styles.name}>{log.operator?.name}</CustomText>
              {log.remark ? (
                <CustomText selectable style={styles.remark}>
                  {log.remark}
                </CustomText>
              ) : null}
              {pics.length > 0 && <PanelImageList files={pics} containerStyle={styles.pictures} />}
            </View>
          </View>
        );
      })}
    </View>
  );
}

/**
 * The dashed line fills the height left under an icon. The distance between entries is padding
 * inside the content and not a margin, so the line runs on to the next icon; of 3 entries, the
 * first 2 have one.
 */
const styles = StyleSheet.create({
  list: {
    paddingHorizontal: getPixel(20),
    paddingTop: getPixel(14),
    backgroundColor: colors.white,
  },
  entry: { flexDirection: "row", gap: getPixel(12) },
  side: { alignItems: "center" },
  join: { flex: 1, borderLeftWidth: 1, borderStyle: "dashed", borderColor: colors.placeholder },
  content: { flex: 1, gap: getPixel(6), paddingBottom: getPixel(18) },
  time: { fontSize: getPixel(13), color: colors.textSecond },
  name: { fontSize: getPixel(15), fontWeight: "bold", color: colors.title },
  remark: { fontSize: getPixel(15), lineHeight: getPixel(22), color: colors.text },
  pictures: { marginLeft: getPixel(-20) },
});
