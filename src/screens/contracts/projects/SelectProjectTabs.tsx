/*
 * Lets the user tick tags out of those the company uses and those typed in here. `added` decides
 * which rows show besides the loaded ones, `chosen` which of them are ticked. The ticked ones go
 * to `confirm` through the header button.
 */
import { useState } from "react";
import { ScrollView, StyleSheet } from "react-native";
import { useHeaderAction } from "@/components/chrome";
import { CheckRadio } from "@/components/list";
import { EmptyView, TimeLoadingForPage, useLoad } from "@/components/loading";
import { AddLine } from "@/components/record";
import type { ScreenProps } from "@/core/navigation/navigation";
import { useHandOver } from "@/core/navigation/useHandOver";
import appStore from "@/core/session/AppStore";
import { colors } from "@/core/utils/colors";
import projectList from "./ProjectListStore";

/** The tags of a project. A new one exists only here until a project that carries it is saved. */
export default function SelectProjectTabs({
  navigation,
  params,
}: ScreenProps<"SelectProjectTabs">) {
  const { companyId = appStore.companyId, selected = [], confirm } = params;
  const [chosen, setChosen] = useState<readonly string[]>(selected);
  // Starts with the selected tags too, so that one the server doesn't list still has a row and can
  // be unticked without vanishing.
  const [added, setAdded] = useState<readonly string[]>(selected);
  const { data, frame } = useLoad(() => projectList.getAllProjectTabs(companyId));
  // The set drops duplicates and keeps the first: loaded a, b with added b, c gives a, b, c. The
  // rows need this, because the tag is their key.
  const tabs = [...new Set([...(data ?? []), ...added])];

  const add = () =>
    navigation.navigate("CommonPage", {
      title: "添加标签",
      type: "inputSingleType",
      placeholder: "请填写标签",
      // A typed tag gets a row but no tick; the user still has to choose it.
      onPress: (text) => setAdded((now) => [...now, text]),
    });
  const toggle = (tab: string) =>
    setChosen((now) => (now.includes(tab) ? now.filter((other) => other !== tab) : [...now, tab]));
  const hasTabs = tabs.length > 0;
  const action = hasTabs ? "确定" : "新增";
  const handOver = useHandOver(navigation);
  // No button before the tags are loaded. With no tag at all it adds one; otherwise it confirms,
  // even when nothing is ticked.
  useHeaderAction(navigation, data ? action : null, () =>
    hasTabs ? handOver(() => confirm([...chosen])) : add(),
  );

  return (
    <TimeLoadingForPage {...frame}>
      <ScrollView>
        {tabs.map((tab) => (
          <CheckRadio
            key={tab}
            title={tab}
            checked={chosen.includes(tab)}
            containerStyle={styles.row}
            onPress={() => toggle(tab)}
          />
        ))}
        {!hasTabs && <EmptyView />}
        <AddLine text="标签" onPress={add} />
      </ScrollView>
    </TimeLoadingForPage>
  );
}

const styles = StyleSheet.create({
  row: { borderBottomWidth: 1, borderColor: colors.line, backgroundColor: colors.white },
});
