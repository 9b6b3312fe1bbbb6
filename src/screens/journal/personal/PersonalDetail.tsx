import { ScrollView, StyleSheet, View } from "react-native";
import { CustomText } from "@/components/basic";
import { useHeaderMenu } from "@/components/chrome";
import { PanelImageList } from "@/components/detail";
import { PanelTitle } from "@/components/form";
import { Avatar } from "@/components/list";
import { TimeLoadingForPage, useFreshLoad } from "@/components/loading";
import { DeletedView } from "@/components/record/DeletedView";
import { useDeletion } from "@/components/record/useDeletion";
import { itemsOf } from "@/core/data/graphql";
import type { ScreenProps } from "@/core/navigation/navigation";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import personalStore from "./ProjectPersonalJournalStore";

/** A personal log that was written on the phone. */
export default function PersonalDetail({ navigation, params }: ScreenProps<"PersonalDetail">) {
  const { id, projectId, memberId, isProject = false } = params;
  const { data, frame } = useFreshLoad(() => personalStore.getProjectPersonDayLog(id), id);

  const remove = useDeletion(() => personalStore.deletePersonalLog(id));
  const edit = () => navigation.navigate("CreatePersonalJournal", { id, projectId, memberId });
  useHeaderMenu(navigation, data && !isProject ? { 修改: edit, 删除: remove } : null);

  const files = itemsOf(data?.files);
  return (
    <TimeLoadingForPage {...frame}>
      {data ? (
        <ScrollView>
          <View style={styles.person}>
            <Avatar uri={data.member?.user?.avatar} name={data.member?.name} size={40} />
            <View style={styles.names}>
              <CustomText style={styles.name}>{data.member?.name}</CustomText>
              <CustomText style={styles.note}>{data.commitTime?.slice(0, 16)}</CustomText>
            </View>
          </View>
          <Section title="今日工作记录" text={data.workContent} />
          <Section title="今日工作小结" text={data.workSummary} />
          <Section title="明日工作计划" text={data.tomorrowPlan} />
          {files.length > 0 && <PanelImageList hasTitle files={files} />}
        </ScrollView>
      ) : (
        <DeletedView text="该日志已删除" />
      )}
    </TimeLoadingForPage>
  );
}

const Section = ({ title, text }: { title: string; text: string | null }) => (
  <>
    <PanelTitle text={title} />
    <CustomText selectable style={styles.text}>
      {text || "无"}
    </CustomText>
  </>
);

const styles = StyleSheet.create({
  person: {
    flexDirection: "row",
    alignItems: "center",
    gap: getPixel(12),
    paddingHorizontal: getPixel(20),
    paddingVertical: getPixel(14),
    backgroundColor: colors.white,
  },
  names: { gap: getPixel(4) },
  name: { fontSize: getPixel(16), color: colors.title },
  note: { fontSize: getPixel(13), color: colors.textSecond },
  text: {
    paddingHorizontal: getPixel(20),
    paddingVertical: getPixel(14),
    fontSize: getPixel(15),
    lineHeight: getPixel(22),
    color: colors.text,
    backgroundColor: colors.white,
  },
});
