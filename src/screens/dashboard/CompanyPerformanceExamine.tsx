/*
 * Ranks a company's projects or its people by score, under one shared filter of department, dates
 * and posts. Opening the screen loads the departments the user manages and puts the first of them
 * into the filter. Each later change also goes through `change`, which writes a ref and the state
 * and then refreshes the mounted list, whose loader reads the ref. A pressed row hands its report
 * on to the next screen, so that the detail can be drawn from what was read here.
 */
import { useRef, useState } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { CustomText, FontIcon, type GlyphName } from "@/components/basic";
import { BottomTab, useHeaderAction } from "@/components/chrome";
import { Avatar, PictureRow, type RefreshListRef, RefreshListViewWrap } from "@/components/list";
import { TimeLoadingForPage, useLoad } from "@/components/loading";
import { useRequest } from "@/components/record";
import { helpSite } from "@/core/config/sites";
import type { ScreenProps } from "@/core/navigation/navigation";
import { colors } from "@/core/utils/colors";
import { getCurrentMonthFirst, getCurrentMonthLast } from "@/core/utils/dates";
import { getPixel } from "@/core/utils/metrics";
import { DayRange } from "./DayRange";
import examineStore, { type PersonScoreReport, type ProjectScoreReport } from "./ExamineStore";
import { NumberLabel } from "./NumberLabel";

/**
 * Sent as appCode when the managed departments are looked up, so it decides whose list of managers
 * is searched.
 */
const APP_CODE = "C_0700";

/**
 * Both tabs share this. The name is kept beside the id because the filter bar and the department
 * picker show it, while the requests use the id.
 */
interface Filter {
  deptId: string;
  deptName: string;
  monthStart: string;
  monthEnd: string;
  position: string[];
}

/**
 * Passed to useState as a function, so the month's bounds are worked out when the screen mounts
 * and not when the module loads.
 */
const newFilter = (): Filter => ({
  deptId: "",
  deptName: "",
  monthStart: getCurrentMonthFirst(),
  monthEnd: getCurrentMonthLast(),
  position: [],
});

/** The points of a company's projects and people. */
export default function CompanyPerformanceExamine({
  navigation,
}: ScreenProps<"CompanyPerformanceExamine">) {
  const [tab, setTab] = useState<"projects" | "people">("projects");
  const [filter, setFilter] = useState(newFilter);
  const latest = useRef(filter);
  // Keeps the ref equal to the state after each render; `change` moves it ahead of the state for
  // the moment in between.
  latest.current = filter;
  const list = useRef<RefreshListRef>(null);
  // Merges into the ref and not into `filter`, which stays as it was until the next render. Two
  // changes in a row therefore both survive: a department set first is still there when posts are
  // set before React renders again. The ref must be written before the refresh, because the loader
  // reads it at once and would otherwise ask with the old filter.
  const change = (fields: Partial<Filter>) => {
    latest.current = { ...latest.current, ...fields };
    setFilter(latest.current);
    // The ref is null while neither list is mounted. Nothing is refreshed then, and a list that
    // loads later reads the new filter from `latest`.
    list.current?.onHeaderRefresh();
  };
  const { data: managed, frame } = useLoad(async () => {
    const departments = await examineStore.getManagedDepartments(APP_CODE);
    const [first] = departments;
    // Someone who manages no department has no first entry, and the filter stays without one.
    if (first) change({ deptId: first.id ?? "", deptName: first.name ?? "" });
    return departments;
  });
  useHeaderAction(navigation, "设置规则", () =>
    navigation.navigate("CommonPage", {
      type: "webview",
      title: "设置绩效规则",
      link: `${helpSite}/score-rules`,
    }),
  );

  // Does nothing until the managed departments have arrived. An empty array still counts as
  // arrived, so the picker then opens with no ids to offer.
  const chooseDepartment = () =>
    managed &&
    navigation.push("RadioCompanyContact", {
      type: "dept",
      manageDeptIds: managed.map(({ id }) => id ?? ""),
      deptValue: filter.deptId ? [{ id: filter.deptId, name: filter.deptName }] : [],
      // Takes the first of the confirmed departments. Confirming an empty selection clears both
      // the id and the name, and the store then sends an empty list of departments.
      confirm: ([department]) =>
        change({ deptId: department?.id ?? "", deptName: department?.name ?? "" }),
    });
  const request = useRequest();
  const choosePosts = async () => {
    const posts = await request.ask(() => examineStore.getCompanyPositions());
    // Without an answer the picker stays closed. An empty list of posts is truthy and does open
    // it.
    if (!posts) return;
    navigation.navigate("CommonPage", {
      title: "选择岗位",
      type: "selectMultiType",
      datasource: posts.map((post) => ({ label: post, value: post })),
      // The chosen posts replace the earlier ones as a whole, so choosing none lifts the
      // restriction.
      onPress: (chosen: { value: string }[]) =>
        change({ position: chosen.map(({ value }) => value) }),
    });
  };

  return (
    <View style={styles.page}>
      <View style={styles.bar}>
        <Cell icon="s_bumen" text={filter.deptName || "所属部门"} onPress={chooseDepartment} />
        {tab === "people" && (
          <Cell text={filter.position.join(",") || "岗位"} onPress={choosePosts} />
        )}
        <View style={styles.days}>
          <FontIcon name="s_shijian" size={getPixel(14)} color={colors.textHint} />
          <DayRange days={filter} onChange={change} />
        </View>
      </View>
      <TimeLoadingForPage {...frame}>
        {tab === "projects" ? (
          <RefreshListViewWrap
            key="projects"
            ref={list}
            loadDataList={(page) =>
              examineStore.getCompanyScoresStat({ ...daysOf(latest.current), page })
            }
            renderItem={({ item }) => (
              <ProjectRow
                report={item}
                onPress={() =>
                  navigation.navigate("MemberScore", {
                    ...daysOf(filter),
                    projectId: item.projectId ?? "",
                    projectName: item.projectName,
                    form: item,
                  })
                }
              />
            )}
          />
        ) : (
          <RefreshListViewWrap
            key="people"
            ref={list}
            loadDataList={(page) =>
              examineStore.getProjectMemberScores({ ...latest.current, page })
            }
            emptyText="暂无员工获得积分"
            renderItem={({ item }) => (
              <PersonRow
                report={item}
                onPress={() => navigation.navigate("ScoreDetail", { form: item })}
              />
            )}
          />
        )}
      </TimeLoadingForPage>
      <BottomTab
        tabs={[
          {
            label: "项目积分",
            icon: "gongyongkongjian",
            value: "projects",
            // The two lists have different keys, so a switch unmounts one and mounts the other,
            // and `list` then points at the new one. The filter survives the switch.
            press: () => setTab("projects"),
          },
          {
            label: "员工积分",
            icon: "xiangmukongjian",
            value: "people",
            press: () => setTab("people"),
          },
        ]}
      />
    </View>
  );
}

/**
 * Drops deptName and position, which the project request has no use for. Posts picked on the
 * people tab thus stay in the filter without affecting the projects.
 */
const daysOf = ({ monthStart, monthEnd, deptId }: Filter) => ({ monthStart, monthEnd, deptId });

const Cell = (props: { icon?: GlyphName; text: string; onPress: () => void }) => (
  <Pressable accessibilityRole="button" style={styles.cell} onPress={props.onPress}>
    {props.icon && <FontIcon name={props.icon} size={getPixel(14)} color={colors.textHint} />}
    <CustomText numberOfLines={1} selectable={false} style={styles.cellText}>
      {props.text}
    </CustomText>
  </Pressable>
);

/**
 * A report without a rank gets the number 0, for which NumberLabel has no place colour and uses
 * its fallback.
 */
const ProjectRow = (props: { report: ProjectScoreReport; onPress: () => void }) => {
  const { rank, projectName, totalScore, averageScore } = props.report;
  return (
    <PictureRow
      picture={<NumberLabel index={rank ?? 0} />}
      title={projectName}
      notes={[`总得分 ${totalScore}　平均分 ${averageScore}`]}
      onPress={props.onPress}
    />
  );
};

const PersonRow = (props: { report: PersonScoreReport; onPress: () => void }) => {
  const { rank, userName, position, totalScore } = props.report;
  return (
    <PictureRow
      picture={
        <>
          <NumberLabel index={rank ?? 0} />
          <Avatar name={userName} size={40} />
        </>
      }
      title={userName}
      notes={[position]}
      end={
        <CustomText selectable={false} style={styles.score}>
          {totalScore}
        </CustomText>
      }
      onPress={props.onPress}
    />
  );
};

/**
 * The cells may shrink below the width of their text, so a long department name or list of posts
 * is cut to one line while the dates keep their minimum width.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.page },
  bar: {
    minHeight: getPixel(44),
    flexDirection: "row",
    alignItems: "center",
    borderBottomWidth: 1,
    borderColor: colors.line,
    backgroundColor: colors.white,
  },
  cell: {
    flexGrow: 1,
    flexShrink: 1,
    minWidth: 0,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: getPixel(5),
    paddingHorizontal: getPixel(8),
    paddingVertical: getPixel(12),
  },
  cellText: { flexShrink: 1, fontSize: getPixel(14), color: colors.text },
  days: {
    minWidth: getPixel(160),
    paddingRight: getPixel(8),
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: getPixel(5),
  },
  score: { fontSize: getPixel(17), fontWeight: "bold", color: colors.title },
});
