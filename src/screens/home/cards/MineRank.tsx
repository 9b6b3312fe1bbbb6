/*
 * Shows the leading entries of the project ranking, with a button to read it again and ways to the
 * full list and to one person's scores. The ranking itself lives in `homeStore.myProjectRank`;
 * this component only asks the store to read it and keeps a flag for the spinner. It builds its
 * own frame because `Card` passes nothing but a label to its title row.
 */
import { observer } from "mobx-react";
import { useState } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { CustomText } from "@/components/basic";
import { TitleRow } from "@/components/chrome";
import { Avatar } from "@/components/list";
import { LoadingAnimated } from "@/components/loading";
import { itemsOf } from "@/core/data/graphql";
import { useNavigation } from "@/core/navigation/context";
import { dealSysError } from "@/core/screen/session";
import appStore from "@/core/session/AppStore";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { showToast } from "@/platform/toast";
import { NumberLabel } from "@/screens/dashboard/NumberLabel";
import homeStore from "../HomeStore";
import { CardTip, NO_PROJECT } from "./Card";

/**
 * Counted from the top of the list as it arrives: nothing here sorts it by rank.
 */
const SHOWN = 3;

/** Who has the most points in the current project this month. */
export const MineRank = observer(({ name }: { name: string }) => {
  const navigation = useNavigation();
  const [refreshing, setRefreshing] = useState(false);
  // Read during rendering so that the observer follows them; the handlers below use the values of
  // the same render.
  const { projectId, project } = appStore;
  const { myProjectRank: form } = homeStore;

  const refresh = async () => {
    // Ignores a press while a read is running, and one without a project to read for.
    if (refreshing || !projectId) return;
    setRefreshing(true);
    // The failure is caught before the `await` finishes, so the flag is cleared after a failed
    // read too, as long as `dealSysError` doesn't throw itself. Without the catch the spinner
    // would stay and the guard above would block each later refresh.
    await homeStore.getCompanyScoresStat({ anew: true }).catch(dealSysError);
    setRefreshing(false);
  };
  const openAll = () => {
    if (!projectId) showToast(NO_PROJECT);
    else navigation.navigate("MemberScore", { projectId, projectName: project.name, form });
  };

  // Rank alone won't do as a key, since two people may share one: rank and name together give "2甲"
  // and "2乙". A row whose score is 0 or missing can't be pressed. The spinner comes last and is
  // positioned absolutely, so it lies over the rows without moving them.
  return (
    <View style={styles.card}>
      <TitleRow label={name} refresh refreshHandle={refresh} hideArrow onPress={openAll} />
      {!projectId && <CardTip text={NO_PROJECT} />}
      {itemsOf(form?.personList)
        .slice(0, SHOWN)
        .map((entry) => (
          <Pressable
            key={`${entry.rank}${entry.name}`}
            accessibilityRole="button"
            disabled={!entry.totalScore}
            style={({ pressed }) => [styles.row, pressed && styles.pressed]}
            onPress={() => navigation.navigate("ScoreDetail", { projectId, form: entry })}
          >
            <NumberLabel index={entry.rank ?? 0} />
            <Avatar name={entry.name} size={40} />
            <CustomText style={styles.name}>{entry.name}</CustomText>
            <CustomText style={styles.score}>{entry.totalScore}</CustomText>
          </Pressable>
        ))}
      {refreshing && (
        <View style={styles.spinner}>
          <LoadingAnimated />
        </View>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  card: { marginTop: getPixel(8), backgroundColor: colors.white },
  row: {
    height: getPixel(62),
    flexDirection: "row",
    alignItems: "center",
    gap: getPixel(12),
    paddingHorizontal: getPixel(16),
  },
  pressed: { backgroundColor: colors.page },
  name: { flex: 1, fontSize: getPixel(15), color: colors.text },
  score: { fontSize: getPixel(17), fontWeight: "bold", color: colors.title },
  spinner: { position: "absolute", inset: 0, alignItems: "center", justifyContent: "center" },
});
