import { observer } from "mobx-react";
import { useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { CustomText } from "@/components/basic";
import { Search } from "@/components/chrome";
import { EmptyView } from "@/components/loading";
import type { ScreenProps } from "@/core/navigation/navigation";
import appStore from "@/core/session/AppStore";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { showToast } from "@/platform/toast";
import { Tags } from "@/screens/pickers/Tags";

/** The word to look for in the quality library: typed, or looked for before. */
function SearchInspection({ navigation, params }: ScreenProps<"SearchInspection">) {
  const { qualityType, projectId, inspectionType, selectType, checkSelect } = params;
  const [text, setText] = useState("");
  const isForPoints = qualityType === "Inspection";
  const history = isForPoints ? appStore.inspectHistory : appStore.inspectCommonHistory;

  const search = (name: string) => {
    if (!name) {
      showToast("请输入关键字");
      return;
    }
    if (isForPoints) appStore.pushInspectHistory(name);
    else appStore.pushInspectCommonHistory(name);
    navigation.push("SearchInspectionResult", {
      goBack: params.goBack ?? (() => navigation.goBack()),
      qualityType,
      projectId,
      inspectionType,
      selectType,
      checkSelect,
      name,
    });
  };
  return (
    <View style={styles.page}>
      <Search
        autoFocus
        value={text}
        onChangeText={setText}
        onSubmitEditing={() => search(text)}
        onClear={() => setText("")}
        afterText="确定"
        afterEvent={() => search(text)}
      />
      {history.length > 0 ? (
        <ScrollView keyboardShouldPersistTaps="handled">
          <CustomText style={styles.title}>搜索历史</CustomText>
          <Tags
            texts={history}
            onPress={(name) => {
              setText(name);
              search(name);
            }}
          />
        </ScrollView>
      ) : (
        <EmptyView text="暂无历史搜索记录" />
      )}
    </View>
  );
}

export default observer(SearchInspection);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  title: {
    paddingTop: getPixel(14),
    paddingHorizontal: getPixel(20),
    fontSize: getPixel(15),
    fontWeight: "600",
    color: colors.title,
  },
});
