/*
 * Switches between writing a report and the lists of reports by tabs at the bottom. The chosen
 * index picks the tab, which sets the title and the content.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { BottomTab, useTitle } from "@/components/chrome";
import appStore from "@/core/session/AppStore";
import { ReportList } from "./ReportList";
import { WriteReport } from "./WriteReport";

/**
 * "Team" has to stay last: the index comes from the tabs on offer but is looked up here, and the
 * two agree only while the one left out is at the end.
 */
const tabs = [
  { label: "写汇报", icon: "xiehuibao", value: "Write" },
  { label: "我发出的", icon: "fachude", value: "Post" },
  { label: "我收到的", icon: "shoudaode", value: "Receive" },
  { label: "数据管理", icon: "tuanduihuibao", value: "Team" },
] as const;

/** Work reports: to write, written, received, and all for their managers. */
export default function Report() {
  const [index, setIndex] = useState(0);
  // An index without a tab falls back to the first.
  const { label: title, value } = tabs[index] ?? tabs[0];
  useTitle(title);

  const isManager = appStore.getAuth("C_1900");
  const offered = tabs.filter((tab) => tab.value !== "Team" || isManager);
  // The key gives each kind a list of its own, so nothing of one list's state is carried into the
  // next.
  return (
    <>
      <View style={styles.tab}>
        {value === "Write" ? <WriteReport /> : <ReportList key={value} kind={value} />}
      </View>
      <BottomTab tabs={offered.map((tab) => ({ ...tab, press: setIndex }))} />
    </>
  );
}

const styles = StyleSheet.create({
  tab: { flex: 1 },
});
