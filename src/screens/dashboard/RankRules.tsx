/*
 * Lists what work items score, grouped by the number of points. The store reads the rules of the
 * company that the session's current project belongs to, and groupRules turns them into one score
 * with its names per group. The score is the key of its group and the name the key within it, so
 * neither may repeat there.
 */
import { ScrollView, StyleSheet, View } from "react-native";
import { CustomText } from "@/components/basic";
import { EmptyView, TimeLoadingForPage, useLoad } from "@/components/loading";
import appStore from "@/core/session/AppStore";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import examineStore from "./ExamineStore";
import { groupRules } from "./scores";

/** What each kind of work is worth in the current project's company. */
export default function RankRules() {
  const { projectId } = appStore;
  // Hooks have to run on each render, so this stands before the early return and deals with a
  // missing project itself, by giving an empty list without a request.
  const { data, frame } = useLoad(async () =>
    projectId ? groupRules(await examineStore.getScoreRules(projectId)) : [],
  );
  // Tells having no project apart from having a project without rules, which would show an empty
  // page.
  if (!projectId) return <EmptyView text="当前暂未选择项目" />;
  return (
    <TimeLoadingForPage {...frame}>
      <ScrollView>
        {data?.map(({ score, names }) => (
          <View key={score} style={styles.group}>
            <CustomText style={styles.score}>积分:{score}分</CustomText>
            <View style={styles.names}>
              {names.map((name) => (
                <CustomText key={name} style={styles.name}>
                  {name}
                </CustomText>
              ))}
            </View>
          </View>
        ))}
      </ScrollView>
    </TimeLoadingForPage>
  );
}

const styles = StyleSheet.create({
  group: { marginBottom: getPixel(8), backgroundColor: colors.white },
  score: {
    paddingHorizontal: getPixel(20),
    paddingVertical: getPixel(14),
    borderBottomWidth: 1,
    borderColor: colors.line,
    fontSize: getPixel(15),
    fontWeight: "bold",
    color: colors.title,
  },
  names: { flexDirection: "row", flexWrap: "wrap", gap: getPixel(10), padding: getPixel(20) },
  name: {
    paddingHorizontal: getPixel(12),
    paddingVertical: getPixel(6),
    borderRadius: getPixel(4),
    fontSize: getPixel(13),
    color: colors.textSecond,
    backgroundColor: colors.page,
  },
});
