/*
 * Lays out the particulars of one dangerous work as rows of label and value, followed by two
 * numbered lists. The work is read with the same store call that the tabs for problems, stages and
 * files use. Without a work, the content of the page is a notice that it was deleted.
 */
import { ScrollView, StyleSheet, View } from "react-native";
import { CustomText } from "@/components/basic";
import { PanelDetailRow } from "@/components/detail";
import { PanelSection } from "@/components/form";
import { TimeLoadingForPage, useLoad } from "@/components/loading";
import { DeletedView } from "@/components/record/DeletedView";
import { itemsOf } from "@/core/data/graphql";
import type { ScreenProps } from "@/core/navigation/navigation";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import workStore from "./WorkDetailStore";

/** The particulars of a dangerous work, with what may happen and what is done against it. */
export default function DangerousSchema({ params }: ScreenProps<"DangerousSchema">) {
  const { id } = params;
  // The answer may be null, which is why the rows are drawn only when there is data. A missing
  // `isOverScale` reads as "否", just like false.
  const { data, frame } = useLoad(() => workStore.getDangerousEngineerDetail(id), id);
  return (
    <TimeLoadingForPage {...frame}>
      {data ? (
        <ScrollView>
          <PanelDetailRow label="危大名称" value={data.name} />
          <PanelDetailRow label="危大类型" value={data.hiddenDangerName} />
          <PanelDetailRow label="单位工程" value={data.unitEngineer?.name} />
          <PanelDetailRow label="具体位置" value={data.location} />
          <PanelDetailRow label="超规模" value={data.isOverScale ? "是" : "否"} />
          <PanelDetailRow label="规模描述" value={data.desc} />
          <PanelDetailRow label={"计划施工\n日期"} value={data.conDate} />
          <Numbered title="可能事故" texts={itemsOf(data.accidents)} />
          <Numbered title="控制措施" texts={itemsOf(data.measures)} />
        </ScrollView>
      ) : (
        <DeletedView text="危大工程已删除" />
      )}
    </TimeLoadingForPage>
  );
}

/**
 * Numbers come from the position, counted from 1: the texts "a" and "b" show as "1. a" and "2. b".
 * The position is the key as well, since the texts are plain strings without an id and two may be
 * equal.
 */
const Numbered = ({ title, texts }: { title: string; texts: readonly string[] }) => (
  <PanelSection title={title}>
    <View style={styles.lines}>
      {texts.map((text, index) => (
        <CustomText key={String(index)} style={styles.line}>
          {index + 1}. {text}
        </CustomText>
      ))}
    </View>
  </PanelSection>
);

const styles = StyleSheet.create({
  lines: {
    gap: getPixel(8),
    paddingHorizontal: getPixel(20),
    paddingVertical: getPixel(12),
    backgroundColor: colors.white,
  },
  line: { fontSize: getPixel(15), lineHeight: getPixel(22), color: colors.title },
});
