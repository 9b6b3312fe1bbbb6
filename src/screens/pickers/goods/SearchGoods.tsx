/*
 * Shows a search box above either suggestions or search results, and hands one text back to the
 * page that opened it. Each mounted screen makes its own store, which holds the typed words and
 * the answers. While the box is empty the page shows the history and the recommended texts; as
 * soon as it holds words, the results take their place. Whichever way a text is chosen, it goes
 * through finish to the confirm callback.
 */
import { observer } from "mobx-react";
import { useCallback, useEffect, useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { CustomText, IconButton } from "@/components/basic";
import { PanelDivider } from "@/components/form";
import { AuxiliaryTip, RefreshListViewWrap } from "@/components/list";
import { RetryView, TimeLoadingForPage } from "@/components/loading";
import type { ScreenProps } from "@/core/navigation/navigation";
import { useHandOver } from "@/core/navigation/useHandOver";
import { dealSysError } from "@/core/screen/session";
import appStore from "@/core/session/AppStore";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { showToast } from "@/platform/toast";
import { ChoiceRow } from "../ChoiceRow";
import { SearchTop } from "../SearchTop";
import { Tags } from "../Tags";
import { GoodsSearchStore } from "./GoodsSearchStore";

const Title = ({ text }: { text: string }) => <CustomText style={styles.title}>{text}</CustomText>;
const Nothing = ({ text }: { text: string }) => (
  <CustomText style={styles.nothing}>{text}</CustomText>
);

/**
 * Fills one field of goods: with what is often entered, what was entered before, what a search finds,
 * or the words themselves.
 */
function SearchGoods({ navigation, params }: ScreenProps<"SearchGoods">) {
  const { type, goodsName, confirm } = params;
  // The store is made on the first render and then kept, so a later change of type or goodsName in
  // the params doesn't reach it.
  const [store] = useState(() => new GoodsSearchStore(type, goodsName));
  const [isFailed, setFailed] = useState(false);
  const { searchValue, searchedValue, often, oftenList, resStringArray: found } = store;
  const handOver = useHandOver(navigation);
  const finish = (text: string) => handOver(() => confirm?.(text));

  // Gets the first page, and serves the retry button and the reload as well. The failure is caught
  // here, so loading goes back to false on either path. useCallback keeps the function the same
  // while the store stays, otherwise the effect below would load again after every render.
  const load = useCallback(async () => {
    store.setState({ loading: true });
    setFailed(false);
    try {
      await store.searchOften();
    } catch (failure) {
      setFailed(true);
      dealSysError(failure);
    }
    store.setState({ loading: false });
  }, [store]);
  useEffect(() => {
    // Without a type there is nothing to ask for, so no query is sent and the page closes with a
    // message.
    if (type) load();
    else {
      showToast("参数错误");
      navigation.goBack();
    }
  }, [type, load, navigation]);

  const loadPage = (page: number) => store.searchOften(page);
  // An empty text sends no request. The render picks its view by searchValue, so the suggestions
  // are back at once although the last results stay in the store.
  const search = (text: string) => {
    store.setState({ searchValue: text });
    if (text) store.searchByKey().catch(dealSysError);
  };

  // After a failed first load the retry view stands alone, without the notice that there are no
  // recommendations; that notice is kept for an answer that really was empty.
  const suggestions = () => (
    <>
      <View style={styles.head}>
        <Title text="搜索历史" />
        <IconButton
          name="shanchu"
          label="清空搜索历史"
          size={getPixel(18)}
          color={colors.textHint}
          onPress={() => appStore.resetHistorySearch()}
        />
      </View>
      {appStore.historySearch.length > 0 ? (
        <ScrollView style={styles.history}>
          <Tags texts={appStore.historySearch} onPress={finish} />
        </ScrollView>
      ) : (
        <Nothing text="暂无历史记录" />
      )}
      <PanelDivider />
      <View style={styles.head}>
        <Title text="常用推荐" />
      </View>
      {isFailed && <RetryView onPress={load} />}
      {oftenList.length > 0 ? (
        <RefreshListViewWrap
          initDataList={often}
          loadDataList={loadPage}
          renderItem={({ item }) => <ChoiceRow text={item} onPress={() => finish(item)} />}
        />
      ) : (
        !isFailed && <Nothing text="暂无常用推荐" />
      )}
    </>
  );
  // Null means that no search has been answered yet, while an empty list offers the searched words
  // themselves to finish. The heading takes searchedValue and not the box, so it names the words
  // that the rows belong to even while a newer search is under way.
  const results = () => {
    if (!found) return null;
    if (found.length === 0) return <AuxiliaryTip text={searchedValue} confirm={finish} />;
    return (
      <ScrollView keyboardShouldPersistTaps="handled">
        <View style={styles.head}>
          <Title text={`搜索"${searchedValue}"结果`} />
        </View>
        {found.map((text) => (
          <ChoiceRow key={text} text={text} onPress={() => finish(text)} />
        ))}
      </ScrollView>
    );
  };
  // With an empty box, confirming falls back to the words last searched for: after a search for 宝钢
  // and clearing the box, 宝钢 is handed over.
  return (
    <View style={styles.page}>
      <SearchTop
        text={searchValue}
        onChange={search}
        onConfirm={() => finish(searchValue || searchedValue)}
      />
      <TimeLoadingForPage timeFirstLoad loading={store.loading} reload={load}>
        {searchValue ? results() : suggestions()}
      </TimeLoadingForPage>
    </View>
  );
}

/**
 * The two view functions above are called during the render rather than mounted as components, so
 * the observable state they read there is tracked by this one observer.
 */
export default observer(SearchGoods);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  head: {
    minHeight: getPixel(44),
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    paddingHorizontal: getPixel(20),
  },
  title: { fontSize: getPixel(15), fontWeight: "600", color: colors.title },
  history: { flexGrow: 0, maxHeight: getPixel(150) },
  nothing: {
    paddingHorizontal: getPixel(20),
    paddingBottom: getPixel(16),
    fontSize: getPixel(14),
    color: colors.textSecond,
  },
});
