/*
 * Lets the user tick several of a project's documents in a searchable, paged list and hands them
 * to a callback. DocPicker holds the search text and the ticks, while the two exported screens
 * supply the reading function, the texts and the callback from their route. The header's 确定 passes
 * the chosen items on and goes back.
 */
import { type ReactElement, useState } from "react";
import { StyleSheet, View } from "react-native";
import { Search, useHeaderAction } from "@/components/chrome";
import { type PagedAnswer, RefreshListViewWrap } from "@/components/list";
import type { Navigation, ScreenProps } from "@/core/navigation/navigation";
import appStore from "@/core/session/AppStore";
import { colors } from "@/core/utils/colors";
import { ChoiceRow } from "@/screens/pickers/ChoiceRow";
import { docTitle } from "./docStatus";
import postDocStore, { type PostDocSummary } from "./PostDocStore";
import rcvDocStore, { type RcvDocSummary } from "./RcvDocStore";

interface Props<T> {
  navigation: Navigation;
  placeholder: string;
  emptyText: string;
  /**
   * Gets the search text along with the page, so the search is done by the reading function and
   * not on the loaded rows.
   */
  read: (page: number, key: string) => Promise<PagedAnswer<T>>;
  /**
   * Receives the whole items, not just their ids; the list may be empty, as 确定 doesn't ask for a
   * choice.
   */
  onConfirm?: (chosen: readonly T[]) => void;
}

/**
 * Whatever docTitle accepts, and the id and title that a row needs; both summary types have to fit
 * it.
 */
type Listed = Parameters<typeof docTitle>[0] & { id: string | null; title?: string | null };

/** Chooses several documents, in the order in which they are ticked. */
function DocPicker<T extends Listed>({ navigation, read, onConfirm, ...props }: Props<T>) {
  // Also serves as the list's React key, so each change of the text mounts a new list that starts
  // loading afresh.
  const [key, setKey] = useState("");
  // Lies above the list, so ticks survive a new search even when their rows are no longer shown.
  const [chosen, setChosen] = useState<readonly T[]>([]);
  useHeaderAction(navigation, "确定", () => {
    onConfirm?.(chosen);
    navigation.goBack();
  });
  const row = (item: T): ReactElement => {
    // Compared by id, because a reloaded page brings new objects for the same documents.
    const isChosen = chosen.some(({ id }) => id === item.id);
    const toggle = () =>
      setChosen(isChosen ? chosen.filter(({ id }) => id !== item.id) : [...chosen, item]);
    return (
      <ChoiceRow
        text={docTitle(item)}
        note={item.title ?? undefined}
        mark="round"
        chosen={isChosen}
        onPress={toggle}
      />
    );
  };
  return (
    <View style={styles.page}>
      <Search value={key} placeholder={props.placeholder} onChangeText={setKey} />
      <RefreshListViewWrap
        key={key}
        loadDataList={(page) => read(page, key)}
        emptyText={props.emptyText}
        renderItem={({ item }) => row(item)}
      />
    </View>
  );
}

/**
 * Without a project in the route, the app's current project is read.
 */
export const SelectPostList = ({ navigation, params }: ScreenProps<"SelectPostList">) => (
  <DocPicker<PostDocSummary>
    navigation={navigation}
    placeholder="请输入发文编号"
    emptyText="暂无发文记录"
    read={(page, key) =>
      postDocStore.getProjectPostDocuments(page, {
        projectId: params.projectId ?? appStore.projectId,
        key,
      })
    }
    onConfirm={params.cb}
  />
);

export const SelectReceiveList = ({ navigation, params }: ScreenProps<"SelectReceiveList">) => (
  <DocPicker<RcvDocSummary>
    navigation={navigation}
    placeholder="请输入标题名称"
    emptyText="暂无收文记录"
    read={(page, key) =>
      rcvDocStore.getProjectRcvDocuments(page, {
        projectId: params.projectId ?? appStore.projectId,
        key,
      })
    }
    onConfirm={params.cb}
  />
);

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: colors.page } });
