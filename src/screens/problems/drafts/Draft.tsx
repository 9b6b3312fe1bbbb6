/*
 * Lists a member's unsubmitted records page by page, filtered by kind and period, and opens or
 * deletes them. What happens to a row is decided by its entry in draftKinds, found through the
 * draft's type: the entry opens the right form and calls the right delete operation. The member id
 * is read before the first page and then reused. Wording and the kinds on offer can be replaced by
 * props, so that a narrower draft box can reuse this screen.
 */
import { useRef } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { CustomText, RemoveButton, rowActions } from "@/components/basic";
import type { FilterTab } from "@/components/filter";
import { chosenIn, chosenPeriod, periodTab, singleTab } from "@/components/filter/filterTabs";
import { PanelButtonCell } from "@/components/form";
import { FilteredList } from "@/components/list";
import { askFirst } from "@/components/record";
import { useWrite } from "@/components/record/useWrite";
import type { ScreenProps } from "@/core/navigation/navigation";
import appStore from "@/core/session/AppStore";
import { readMemberId } from "@/core/session/scope";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { showToast } from "@/platform/toast";
import draftBox, { type Draft } from "./DraftBoxStore";
import { draftKinds } from "./draftKinds";

/**
 * The key "draftType" ties the tab to loadPage, which reads the choice back under the same name.
 */
const filters = (draftType: string, kinds: typeof draftKinds): FilterTab[] => [
  singleTab("类型", "draftType", kinds, draftType),
  periodTab(),
];

/**
 * Searches all kinds, not the `kinds` prop, which only shapes the filter. For an unknown type it
 * gives undefined: the row then has no label, and pressing or removing it does nothing.
 */
const kindOf = (draft: Draft) => draftKinds.find(({ value }) => value === draft.draftType);

interface Props extends ScreenProps<"Draft"> {
  kinds?: typeof draftKinds;
  /** What is asked before a draft goes. */
  question?: string;
  /** Stands for a title that nobody has written. */
  untitled?: string;
  emptyText?: string;
}

/** Everything that the user has saved and not yet submitted. */
export default function DraftBox({ navigation, params, ...texts }: Props) {
  const { kinds = draftKinds, question = "确定删除该草稿吗？", untitled = "未填写" } = texts;
  const { draftType = "" } = params;
  // A project given in the params wins over the app's current one.
  const projectId = params.projectId ?? appStore.projectId;
  const write = useWrite({ text: "删除中", isShown: true });
  // A ref rather than state, since a change to it needs no redraw.
  const personId = useRef<string>(undefined);

  const loadPage = async (page: number, tabs: readonly FilterTab[]) => {
    // `??=` asks again only while the value is null or undefined. An empty id therefore stays as
    // the answer, and later pages give an empty list without another lookup.
    personId.current ??= await readMemberId(projectId);
    // Who isn't a member has none.
    if (!personId.current) return { list: [] };
    // The period is spread in last, as the fields that chosenPeriod makes of the tabs.
    return draftBox.getDraftDocumentPage(page, {
      projectId,
      personId: personId.current,
      draftType: chosenIn(tabs, "draftType"),
      ...chosenPeriod(tabs),
    });
  };
  const remove = async (draft: Draft) => {
    const kind = kindOf(draft);
    // The success toast depends on a truthy result of write, so a deletion that didn't go through
    // isn't announced.
    if (kind && (await write(() => kind.remove(draft.id ?? "")))) showToast("删除成功");
  };
  // The remove button and the row action both go through this question; calling remove directly
  // would delete without asking.
  const askToRemove = (draft: Draft) => askFirst(question, () => remove(draft));
  // An empty title counts as unwritten too, hence `||`. The time is cut to 16 characters, so
  // "2026-05-01 08:00:30" shows as "2026-05-01 08:00".
  const row = ({ item }: { item: Draft }) => (
    <Pressable
      accessibilityRole="button"
      style={styles.row}
      onPress={() => kindOf(item)?.open(navigation, item.id ?? "")}
      {...rowActions({ 删除草稿: () => askToRemove(item) })}
    >
      <View style={styles.line}>
        <RemoveButton label="删除草稿" onPress={() => askToRemove(item)} />
        <CustomText numberOfLines={1} selectable={false} style={styles.title}>
          {item.title || untitled}
        </CustomText>
      </View>
      <View style={[styles.line, styles.below]}>
        <PanelButtonCell text={kindOf(item)?.label ?? ""} color={colors.accent} />
        <CustomText selectable={false} style={styles.time}>
          {item.createTime?.slice(0, 16)}
        </CustomText>
      </View>
    </Pressable>
  );
  return (
    <View style={styles.page}>
      <FilteredList
        filters={filters(draftType, kinds)}
        loadPage={loadPage}
        emptyText={texts.emptyText}
        renderItem={row}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.page },
  row: {
    gap: getPixel(8),
    paddingHorizontal: getPixel(20),
    paddingVertical: getPixel(14),
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: colors.line,
    backgroundColor: colors.white,
  },
  line: { flexDirection: "row", alignItems: "center", gap: getPixel(10) },
  below: { marginLeft: getPixel(28) },
  title: { flex: 1, fontSize: getPixel(15), color: colors.title },
  time: { fontSize: getPixel(13), color: colors.textSecond },
});
