/*
 * Shows one project's head data above two tabs, one side for supervisors and one for builders. The
 * project is loaded first, because both sides need the first day that is worked out from its
 * dates. The builders' side is mounted when its tab is first opened, and from then on both sides
 * stay mounted and are merely hidden in turn.
 */
import { useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { CustomText, FontIcon } from "@/components/basic";
import { Tabs } from "@/components/chrome";
import { TimeLoadingForPage, useLoad } from "@/components/loading";
import type { ScreenProps } from "@/core/navigation/navigation";
import appStore from "@/core/session/AppStore";
import { colors } from "@/core/utils/colors";
import { getDayTime } from "@/core/utils/dates";
import { getPixel } from "@/core/utils/metrics";
import { ConstructSide } from "./ConstructSide";
import kanbanStore, { type BoardProject } from "./ProjectKanbanStore";
import { SuperviseSide } from "./SuperviseSide";

const UNKNOWN = "未填写";

/** Problems are counted since the project began, or from today when it hasn't yet. */
export function firstDay({ planStart, actualStart }: Partial<BoardProject>) {
  const today = getDayTime(0);
  // Ten characters hold a date such as "2024-03-01", and in that form sorting as text is sorting
  // by time. Missing dates are left out, so the earlier of those present comes first.
  const [first] = [planStart, actualStart]
    .flatMap((date) => (date ? [date.slice(0, 10)] : []))
    .sort();
  // With a plan for 2024-03-01 and an actual start on 2024-02-20, the result is 2024-02-20. A
  // first day still to come gives today, as do two missing dates, so the range never begins after
  // its end.
  return first && first < today ? first : today;
}

/** The figures of one project, seen by its supervisors and by its builders. */
export default function ProjectBulletinBoard({ params }: ScreenProps<"ProjectBulletinBoard">) {
  // A missing or empty id in the params falls back to the project of the session.
  const projectId = params?.projectId || appStore.projectId;
  const [side, setSide] = useState(0);
  // Turns true once and isn't set back, so returning to the first tab doesn't unmount the
  // builders' side. Until then none of its requests are made.
  const [isSiteRead, setSiteRead] = useState(false);
  const { data: project, frame } = useLoad(() => kanbanStore.getProject(projectId));
  const show = (next: number) => {
    setSide(next);
    if (next === 1) setSiteRead(true);
  };
  // The sticky index 1 is the tabs' place among the children of the ScrollView. Anything put in
  // before them has to raise it, or the wrong part will stick.
  return (
    <TimeLoadingForPage {...frame}>
      {project && (
        <ScrollView stickyHeaderIndices={[1]}>
          <View style={styles.head}>
            <View style={styles.line}>
              <FontIcon name="xiangmukongjian" size={getPixel(18)} color={colors.accent} />
              <CustomText numberOfLines={1} style={styles.name}>
                {project.name}
              </CustomText>
            </View>
            <CustomText numberOfLines={1} style={styles.note}>
              {project.location?.address || UNKNOWN}
            </CustomText>
            <CustomText numberOfLines={1} style={styles.note}>
              {project.planStart || UNKNOWN} 至 {project.planEnd || UNKNOWN}
            </CustomText>
          </View>
          <View style={styles.tabs}>
            <Tabs tab={["监理", "施工"]} value={side} onPress={show} />
          </View>
          <View style={side !== 0 && styles.hidden}>
            <SuperviseSide
              projectId={projectId}
              projectName={project.name}
              start={firstDay(project)}
            />
          </View>
          {isSiteRead && (
            <View style={side !== 1 && styles.hidden}>
              <ConstructSide projectId={projectId} start={firstDay(project)} />
            </View>
          )}
        </ScrollView>
      )}
    </TimeLoadingForPage>
  );
}

/**
 * Hiding by style and not by unmounting is what keeps the state of each side, such as chosen days
 * and loaded figures.
 */
const styles = StyleSheet.create({
  head: { gap: getPixel(8), padding: getPixel(16), backgroundColor: colors.white },
  line: { flexDirection: "row", alignItems: "center", gap: getPixel(8) },
  name: { flex: 1, fontSize: getPixel(17), fontWeight: "bold", color: colors.title },
  note: { fontSize: getPixel(13), color: colors.textSecond },
  // What was read and chosen there stays.
  hidden: { display: "none" },
  tabs: { marginBottom: getPixel(8), backgroundColor: colors.white },
});
