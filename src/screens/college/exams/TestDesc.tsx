/*
 * Shows an exam's cover with its name, period, length, scores and remarks, and leads on to writing
 * it. The details are loaded when the screen opens, and the loading frame surrounds the whole
 * page. Entering replaces this screen, so going back from the exam doesn't lead to the cover
 * again.
 */
import { ScrollView, StyleSheet, View } from "react-native";
import { CustomText, FontIcon, type GlyphName } from "@/components/basic";
import { PanelButton } from "@/components/form";
import { TimeLoadingForPage, useLoad } from "@/components/loading";
import type { ScreenProps } from "@/core/navigation/navigation";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { periodOf } from "../TaskRow";
import examStore from "./ExamStore";

/**
 * `value` comes as finished text, unit included, since a figure may be minutes, points or a bare
 * number.
 */
interface FigureProps {
  icon: GlyphName;
  value: string;
  caption: string;
}

/**
 * Reads `styles`, declared further down, only when it renders; by then the module has been
 * evaluated, so the order does no harm.
 */
const Figure = ({ icon, value, caption }: FigureProps) => (
  <View style={styles.figure}>
    <FontIcon name={icon} size={getPixel(26)} color={colors.accent} />
    <CustomText style={styles.value}>{value}</CustomText>
    <CustomText style={styles.caption}>{caption}</CustomText>
  </View>
);

/** An exam's cover: what awaits whoever enters. */
export default function TestDesc({ navigation, params: { id, taskId } }: ScreenProps<"TestDesc">) {
  // The two ids differ in use: `taskId` loads the cover, while `id` is merely passed on to the
  // question screen, which opens the exam with it. `exam` may still be undefined when the content
  // below is built, as its expressions are evaluated whatever the frame shows; hence the optional
  // chaining and the zeros, such as "0分钟".
  const { data: exam, frame } = useLoad(() => examStore.getCollegeExamTask(taskId));
  return (
    <TimeLoadingForPage {...frame}>
      <View style={styles.page}>
        <ScrollView contentContainerStyle={styles.content}>
          <CustomText style={styles.name}>{exam?.name}</CustomText>
          <CustomText style={styles.time}>
            {periodOf(exam?.startTime, exam?.endTime, "~")}
          </CustomText>
          <View style={styles.figures}>
            <Figure icon="zuodashichang" value={`${exam?.duration ?? 0}分钟`} caption="作答时长" />
            <Figure icon="manfen" value={`${exam?.totalScore ?? 0}分`} caption="总分" />
            <Figure icon="jige" value={String(exam?.passScore ?? 0)} caption="及格分数" />
          </View>
          <CustomText style={styles.heading}>考试说明</CustomText>
          <CustomText style={styles.remark}>{exam?.remark}</CustomText>
        </ScrollView>
        <PanelButton
          btnText="进入考试"
          onSubmit={() => navigation.replace("TestQuestion", { id })}
        />
      </View>
    </TimeLoadingForPage>
  );
}

/**
 * `figure` has `flex: 1`, so the three boxes share the row equally whatever their text. `page`
 * fills the height, which leaves the button below the scrolling content.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  content: { padding: getPixel(20) },
  name: { fontSize: getPixel(20), fontWeight: "bold", color: colors.title },
  time: { marginTop: getPixel(8), fontSize: getPixel(13), color: colors.textSecond },
  figures: { flexDirection: "row", gap: getPixel(10), marginVertical: getPixel(24) },
  figure: {
    flex: 1,
    alignItems: "center",
    gap: getPixel(6),
    paddingVertical: getPixel(16),
    borderRadius: getPixel(8),
    backgroundColor: colors.page,
  },
  value: {
    fontSize: getPixel(17),
    lineHeight: getPixel(24),
    fontWeight: "600",
    color: colors.title,
  },
  caption: { fontSize: getPixel(12), color: colors.textSecond },
  heading: { fontSize: getPixel(16), fontWeight: "bold", color: colors.title },
  remark: {
    marginTop: getPixel(10),
    fontSize: getPixel(15),
    lineHeight: getPixel(25),
    color: colors.textSecond,
  },
});
