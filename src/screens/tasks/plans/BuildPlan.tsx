/*
 * Lists a project's plans page by page, filtered by type and builder, and leads on to a plan's
 * detail or to the form for a new one. FilteredList holds the chosen tabs and asks loadPage for
 * pages; loadPage turns the tabs into a filter for plansStore, which keeps it. On the next visit
 * filtersOf reads that filter back, so the list opens as it was left. The add button opens a sheet
 * whose choice decides the type and title of the new plan.
 */
import { useEffect, useRef } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { AddBtn, CustomText, FontIcon, StateOf } from "@/components/basic";
import { ActionSheet, type ActionSheetRef, SheetOption } from "@/components/chrome";
import type { FilterTab } from "@/components/filter";
import { chosenIn } from "@/components/filter/filterTabs";
import { FilteredList } from "@/components/list";
import { BuildPlanStatusMap } from "@/components/maps";
import type { ScreenProps } from "@/core/navigation/navigation";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { showToast } from "@/platform/toast";
import plansStore, { type PlanSummary } from "./BuildPlansStore";
import { daysText, listTitle, PlanType } from "./planPeriod";

function filtersOf(projectId: string): FilterTab[] {
  const { filter } = plansStore;
  // A filter from another project is dropped, since a builder chosen there may not be among the
  // choices here. Coming back to the same project brings both choices back.
  const kept = filter?.projectId === projectId ? filter : null;
  return [
    { name: "计划类型", key: "type", type: "single", data: PlanType, value: kept?.type ?? "" },
    { name: "施工单位", key: "company", type: "single", value: kept?.buildOrgId ?? "" },
  ];
}

/** The builders' plans in a project, the latest period first. */
export default function BuildPlan({ navigation, params }: ScreenProps<"BuildPlan">) {
  const { projectId, myMemberId } = params;
  const sheet = useRef<ActionSheetRef>(null);
  // Leaving is a side effect and so waits for the effect; the render itself gives nothing in the
  // meantime.
  useEffect(() => {
    if (projectId) return;
    showToast("项目参数错误");
    navigation.goBack();
  }, [navigation, projectId]);
  // This return has to stay below the hooks, because React needs them called in the same order on
  // every render. Past it projectId is known to be there.
  if (!projectId) return null;

  const add = (planType: "Week" | "Month") => {
    // Tells someone outside the project at once, before the form is opened. The form looks up the
    // member id again for itself.
    if (!myMemberId) return showToast("您不在当前项目中，无法进行此操作");
    const title = planType === "Week" ? "新建-周计划" : "新建-月计划";
    navigation.push("AddBuildPlan", { planType, title, projectId });
  };
  return (
    <>
      <FilteredList
        filters={filtersOf(projectId)}
        loadChoices={async () => ({
          company: await plansStore.getProjecOrganizations(projectId),
        })}
        loadPage={(page, tabs) => {
          const chosen = (key: string) => chosenIn(tabs, key);
          // The field names are those of the query, so the "company" tab becomes buildOrgId here.
          const filter = { projectId, type: chosen("type"), buildOrgId: chosen("company") };
          return plansStore.getProjectBuildPlans(page, filter);
        }}
        emptyText="当前项目列表为空"
        renderItem={({ item }) => (
          <PlanRow
            plan={item}
            onPress={() => navigation.push("BuildPlanDetail", { id: item.id ?? "" })}
          />
        )}
      />
      <AddBtn onPress={() => sheet.current?.show()} />
      <ActionSheet
        ref={sheet}
        title="请选择"
        options={[
          <SheetOption key="Week" icon="zhou" text="周计划" />,
          <SheetOption key="Month" icon="yue" text="月计划" />,
          "取消",
        ]}
        cancelIndex={2}
        onPress={(index) => {
          // The options are 0 for a week, 1 for a month and 2 for cancel, so an index of 2 adds
          // nothing.
          if (index < 2) add(index === 0 ? "Week" : "Month");
        }}
      />
    </>
  );
}

/**
 * The first line joins the builder's name and the period with a dash, so week 3 reads as the name
 * followed by "-周计划-第3周". The dates below come from daysText, which has a text of its own for a
 * plan without days.
 */
const PlanRow = ({ plan, onPress }: { plan: PlanSummary; onPress: () => void }) => (
  <Pressable accessibilityRole="button" style={styles.row} onPress={onPress}>
    <FontIcon
      name={plan.type === "Week" ? "zhou" : "yue"}
      size={getPixel(32)}
      color={colors.accent}
    />
    <View style={styles.texts}>
      <View style={styles.name}>
        <CustomText numberOfLines={1} selectable={false} style={[styles.title, styles.builder]}>
          {plan.buildOrg?.companyName}
        </CustomText>
        <CustomText selectable={false} style={[styles.title, styles.period]}>
          -{listTitle(plan)}
        </CustomText>
      </View>
      <View style={styles.line}>
        <CustomText numberOfLines={1} selectable={false} style={[styles.note, styles.free]}>
          时间: {daysText(plan, " 至 ")}
        </CustomText>
        <StateOf value={plan.status} map={BuildPlanStatusMap} />
      </View>
    </View>
  </Pressable>
);

/**
 * minWidth 0 lets the text column become narrower than its content, which the shrinking of the
 * builder's name depends on.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    gap: getPixel(12),
    paddingHorizontal: getPixel(20),
    paddingVertical: getPixel(14),
    borderBottomWidth: 1,
    borderColor: colors.line,
    backgroundColor: colors.white,
  },
  texts: { flex: 1, minWidth: 0, gap: getPixel(8) },
  // A long name gives way, so that the period can be read.
  name: { flexDirection: "row" },
  builder: { flexShrink: 1 },
  period: { flexShrink: 0 },
  title: { fontSize: getPixel(16), color: colors.title },
  line: { flexDirection: "row", alignItems: "center", gap: getPixel(10) },
  note: { fontSize: getPixel(13), color: colors.textSecond },
  free: { flex: 1 },
});
