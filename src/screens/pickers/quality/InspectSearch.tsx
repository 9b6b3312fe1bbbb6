import { observer } from "mobx-react";
import { useRef, useState } from "react";
import { ScrollView, StyleSheet, type TextInput, View } from "react-native";
import { CustomText } from "@/components/basic";
import { Search } from "@/components/chrome";
import { EmptyView } from "@/components/loading";
import type { ScreenProps } from "@/core/navigation/navigation";
import { useHandOver } from "@/core/navigation/useHandOver";
import appStore from "@/core/session/AppStore";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { Tags } from "../Tags";

/** The words to look for check points with: typed, or looked for before. */
function InspectSearch({ navigation, params }: ScreenProps<"InspectSearch">) {
  const { keyword = "" } = params;
  const input = useRef<TextInput>(null);
  const [text, setText] = useState(keyword);
  const handOver = useHandOver(navigation);
  const search = (word: string) => handOver(() => params.search(word));
  const searchAgain = (word: string) => {
    setText(word);
    search(word);
  };
  return (
    <View style={styles.page}>
      <Search
        getInputRef={(element) => {
          input.current = element;
        }}
        autoFocus
        value={text}
        onChangeText={setText}
        onSubmitEditing={() => search(text)}
        onClear={() => {
          setText("");
          input.current?.focus();
        }}
        afterText="搜索"
        afterEvent={() => search(text)}
      />
      {appStore.pointHistory.length > 0 ? (
        <ScrollView keyboardShouldPersistTaps="handled">
          <CustomText style={styles.title}>搜索历史</CustomText>
          <Tags texts={appStore.pointHistory} onPress={searchAgain} />
        </ScrollView>
      ) : (
        <EmptyView text="暂无历史搜索记录" />
      )}
    </View>
  );
}

export default observer(InspectSearch);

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
