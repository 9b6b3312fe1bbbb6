import { StyleSheet, View } from "react-native";
import type { FilterTab } from "@/components/filter";
import { FilteredList } from "@/components/list";
import { ProblemStatusMap } from "@/components/maps";
import { itemsOf } from "@/core/data/graphql";
import { colors } from "@/core/utils/colors";
import { QualityProblemRow } from "./QualityProblemRow";
import qualityStore from "./QualityStore";

const option = ({ id, name }: { id: string | null; name: string | null }) => ({
  value: id ?? "",
  label: name ?? "",
});

const single = (name: string, key: string, data?: FilterTab["data"]): FilterTab => ({
  type: "single",
  value: "",
  name,
  key,
  data,
});

const filters: FilterTab[] = [
  { type: "date", name: "时间", key: "date", value: "", data: [] },
  single("发现人", "discoverPerson"),
  single("状态", "status", ProblemStatusMap),
  single("单位工程", "unit"),
];

async function loadChoices() {
  const project = await qualityStore.getProjectInfo();
  return {
    discoverPerson: itemsOf(project?.members).map(option),
    unit: itemsOf(project?.breakdownEngineers).map(option),
  };
}

/** All quality problems of the project, the newest first. */
export default function QualityProblem() {
  return (
    <View style={styles.page}>
      <FilteredList
        filters={filters}
        loadChoices={loadChoices}
        loadPage={(page, tabs) => qualityStore.getProjectProblemSheets(page, tabs)}
        emptyText="当前问题记录为空"
        renderItem={({ item }) => <QualityProblemRow problem={item} />}
      />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: colors.page } });
