/*
 * Lists the problems of a project page by page under filters, and lets the user open one, start a
 * new one or mark several for a notice. `loadPage` feeds the list and keeps the loaded rows in
 * `shown`, which `chooseAll` copies into `chosen`. Whether `chosen` is null sets the mode: it
 * decides what a tap does, which header entries there are, and whether the marks and the bottom
 * bar are drawn.
 */
import { useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import { AddBtn, CustomButton, FontIcon } from "@/components/basic";
import { useHeaderAction, useHeaderMenu, useTitle } from "@/components/chrome";
import type { FilterTab } from "@/components/filter";
import { FilteredList, ProblemItem } from "@/components/list";
import { itemsOf } from "@/core/data/graphql";
import type { ScreenProps } from "@/core/navigation/navigation";
import appStore from "@/core/session/AppStore";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { noticeOfMany, writeNotice } from "./notice";
import problemStore, { type ListedProblem } from "./ProblemStore";
import { problemFilters, problemQuery } from "./problemFilter";

/**
 * Serves records with a `name` as well as those with a `companyName`. Since `??` moves on only
 * from null or undefined, an empty name stays empty.
 */
const option = (entry: {
  id: string | null;
  name?: string | null;
  companyName?: string | null;
}) => ({
  value: entry.id ?? "",
  label: entry.name ?? entry.companyName ?? "",
});

/**
 * One call brings all four lists. The danger types stand beside the project in the answer, so they
 * can be there even when the project is null.
 */
async function readChoices(projectId: string) {
  const answer = await problemStore.getFilterChoices(projectId);
  const { members, breakdownEngineers, organizations } = answer.getProject ?? {};
  return {
    memberId: itemsOf(members).map(option),
    unit: itemsOf(breakdownEngineers).map(option),
    org: itemsOf(organizations).map(option),
    dangerTypeId: itemsOf(answer.getDangerousEngineerTypes?.items).map(option),
  };
}

/** The problems of a project, or of its dangerous works. */
export default function Issue({ navigation, params }: ScreenProps<"Issue">) {
  const { board, isDangerous = false, isOverview } = params;
  // An empty project id on the board falls back to the app store too, which `??` would not do.
  const projectId = board?.projectId || appStore.projectId;
  // A ref, because nothing drawn depends on it: pages can be added without another render, and
  // `chooseAll` reads the latest rows when it is pressed.
  const shown = useRef<readonly ListedProblem[]>([]);
  /** Null while rows open; otherwise the ones that a notice is to be written about. */
  const [chosen, setChosen] = useState<readonly ListedProblem[] | null>(null);
  const isChoosing = chosen !== null;
  const [isAllChosen, setAllChosen] = useState(false);
  const [hasRows, setHasRows] = useState(false);
  const [drafts, setDrafts] = useState(0);

  // Only a starting filter, and a board that is given takes its place further down.
  const preset = params.type === "myTodo" ? { status: "Processing" } : undefined;
  useTitle(isDangerous ? "问题" : undefined);

  const choose = () => {
    setChosen([]);
    setAllChosen(false);
  };
  const chooseAll = () => {
    setChosen(shown.current);
    setAllChosen(true);
  };
  const openDrafts = () => navigation.navigate("Draft", { draftType: "Problem" });
  // Spreading false adds nothing, so an entry appears only when there is something behind it: with
  // no rows and 3 drafts the menu holds 草稿箱(3) alone.
  const menu = {
    ...(hasRows && { 选择: choose }),
    ...(drafts > 0 && { [`草稿箱(${drafts})`]: openDrafts }),
  };
  useHeaderMenu(navigation, board || isChoosing ? null : menu);
  // The header action takes two steps: the first press marks all rows loaded so far, the next one
  // leaves choosing altogether by setting `chosen` to null.
  const change = isAllChosen ? "取消" : "全选";
  useHeaderAction(navigation, isChoosing ? change : null, () =>
    isAllChosen ? setChosen(null) : chooseAll(),
  );

  // A failed count becomes 0, which merely hides the drafts entry and leaves the list working.
  const countDrafts = async () =>
    setDrafts(await problemStore.getDraftDocumentCount().catch(() => 0));
  const loadPage = async (page: number, tabs: readonly FilterTab[]) => {
    // Not awaited, so the rows don't wait for the count. A board has no menu to show it in.
    if (page === 0 && !board) countDrafts();
    // `projectId` comes last, so it wins over one that the filters might bring.
    const filter = { ...problemQuery(tabs, isDangerous), projectId };
    const answer = await problemStore.getProjectProblemSheets(page, filter);
    // Page 0 starts the list over, later pages are appended: 20 rows and then 5 more leave 25 in
    // `shown`.
    shown.current = page === 0 ? answer.list : [...shown.current, ...answer.list];
    if (page === 0) {
      // The rows are new, so old marks are dropped while the mode is kept: null stays null, a list
      // becomes empty. The updater form matters because the mode may have changed during the
      // request.
      setChosen((now) => now && []);
      setHasRows(answer.list.length > 0);
    }
    return answer;
  };
  const press = (problem: ListedProblem) => {
    if (!chosen) {
      navigation.navigate("IssueDetail", { id: problem.id, board, isDangerous, isOverview });
      return;
    }
    // Toggles by id. With A and B marked, pressing B leaves one, which is fewer than two, so B is
    // taken off; pressing C leaves both, so C is added.
    const others = chosen.filter(({ id }) => id !== problem.id);
    setChosen(others.length < chosen.length ? others : [...chosen, problem]);
  };
  const row = ({ item }: { item: ListedProblem }) => {
    const isChosen = chosen?.some(({ id }) => id === item.id) ?? false;
    const place = [item.unitEngineer?.name, !isDangerous && item.location];
    return (
      <View style={isChoosing && styles.choosing}>
        <ProblemItem
          title={item.desc}
          pics={itemsOf(item.pics)}
          content={place.filter(Boolean).join(" ")}
          type={item.type}
          qualityType={item.qualityType}
          dangerousEngineer={isDangerous ? item.dangerousEngineer : undefined}
          typeColor={isDangerous ? colors.accent : undefined}
          status={item.status}
          time={item.discoveryTime}
          press={() => press(item)}
        />
        {isChoosing && (
          <View style={styles.mark}>
            <FontIcon
              name={isChosen ? "select" : "unselect"}
              size={getPixel(20)}
              color={isChosen ? colors.accent : colors.arrow}
            />
          </View>
        )}
      </View>
    );
  };
  const add = () => {
    // A problem of a dangerous work begins with its type and level filled in, any other with an
    // empty form.
    const form = isDangerous ? { type: "Security", hiddenDangerLevel: "SeveGreatre" } : {};
    navigation.navigate("IssueCreateAndEdit", { isDangerous, form });
  };

  return (
    <>
      <FilteredList
        filters={problemFilters(isDangerous, board ?? preset)}
        loadChoices={() => readChoices(projectId)}
        loadPage={loadPage}
        renderItem={row}
        emptyText="当前列表为空"
      />
      {chosen && (
        <View style={styles.bar}>
          <CustomButton
            text="生成通知单"
            onPress={() => writeNotice(navigation, appStore.projectId, noticeOfMany(chosen))}
          />
        </View>
      )}
      {!board && !isChoosing && <AddBtn onPress={add} />}
    </>
  );
}

const styles = StyleSheet.create({
  // The mark stands beside the text, not on it.
  choosing: { paddingRight: getPixel(24), backgroundColor: colors.white },
  mark: { position: "absolute", right: getPixel(16), top: getPixel(16), pointerEvents: "none" },
  bar: { padding: getPixel(12), alignItems: "center", backgroundColor: colors.white },
});
