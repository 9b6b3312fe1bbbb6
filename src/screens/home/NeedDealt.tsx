/*
 * Lists the current project's waiting work on two tabs, records to audit and the user's own
 * unfinished work. Both tabs are drawn from static tables of rows, where a row names its label,
 * icon, count field and target route. The counts come from a store that belongs to this screen
 * instance and are fetched again on focus, since work done on a target screen changes them.
 * Without a project nothing is fetched and a message takes the place of the tabs.
 */
import { observer } from "mobx-react";
import { Fragment, useCallback, useEffect, useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import type { GlyphName } from "@/components/basic";
import { Tabs } from "@/components/chrome";
import { EmptyView, TimeLoadingForPage } from "@/components/loading";
import type { RouteName, ScreenProps } from "@/core/navigation/navigation";
import appStore from "@/core/session/AppStore";
import { getPixel } from "@/core/utils/metrics";
import { type ProjectTodo, PTlistStore } from "./PTlistStore";
import { TodoRow } from "./TodoRow";

/**
 * `count` must be a field of the loaded to-do counts, so a mistyped name fails type checking.
 * `params` is a plain object and gets no such check against its route.
 */
type Row = [
  label: string,
  icon: GlyphName,
  count: keyof ProjectTodo,
  route: RouteName,
  params?: object,
];

/** Records that wait for the user's audit, in groups. */
const toAudit: Row[][] = [
  [
    ["监理日志", "s_rizhi", "dayLogNum", "SupervisorJournal"],
    ["监理周报", "s_rizhi7", "weekLogNum", "WeeklyNewspaper"],
    ["监理月报", "s_rizhi6", "monthLogNum", "MonthlyMagazine"],
  ],
  [
    ["巡视日志", "s__rizhi11", "patrolLogNum", "PatolJournal"],
    ["安全日志", "rizhi_anquanrizhi", "securityLogNum", "SafeJournal"],
  ],
  [["旁站记录", "s_rizhi9", "workLogNum", "SiteJournal"]],
  [
    ["项目发文", "s_yingyongtubiao_shoufawen", "docLogNum", "ProjectDocs", { title: "项目发文" }],
    ["阶段工作", "s_yingyongtubiao_shoufawen", "unApprovePhaseWork", "SectionWorkJournal"],
  ],
];

/** The user's own unfinished work. */
const toFinish: Row[][] = [
  [
    ["未完成巡视", "workXunshi", "unFinishPatrol", "Draft", { draftType: "Patrol" }],
    ["未完成工程验收", "workYanshou", "unFinishLotAccept", "Draft", { draftType: "LotAccept" }],
    ["未完成进场验收", "workYanshou", "unFinishSiteAccept", "Draft", { draftType: "SiteAccept" }],
    ["未完成旁站", "workPangzhan", "unFinishSite", "SiteStation", { byType: true }],
    ["未完成检验", "workJianyan", "unFinishInspect", "Draft", { draftType: "Inspect" }],
    ["未完成任务", "workRenwuguangchang", "unFinishTask", "TaskPlaza", { type: "mine" }],
    ["未解决问题", "s_yingyongtubiao16", "unTraceProblem", "Issue", { type: "myTodo" }],
  ],
  [["个人日志", "s_rizhi8", "unFinishPersonLog", "PersonalJournal"]],
];

/** What waits for the user in the current project. */
export default observer(({ navigation, params }: ScreenProps<"NeedDealt">) => {
  // The initializer form builds the store once per mounted screen; later renders reuse it.
  const [store] = useState(() => new PTlistStore());
  const [tab, setTab] = useState(0);
  // The rejection is swallowed here because nobody awaits this call; `void` keeps the promise from
  // being returned.
  const load = useCallback(() => void store.getProjectTodoList().catch(() => {}), [store]);
  const hasProject = appStore.projectId !== "";
  // Loads at once and again on focus. What `addListener` returns serves as the cleanup, so the
  // listener goes when the project disappears or the screen unmounts.
  useEffect(() => {
    if (!hasProject) return;
    load();
    return navigation.addListener("focus", load);
  }, [navigation, load, hasProject]);
  // This return has to stay below the hooks, which must run in the same order on each render.
  if (!hasProject) return <EmptyView text="未加入项目" />;

  const { projectTodoList: counts } = store;
  const { projectId = appStore.projectId, isFromManager = false } = params;
  // On the audit tab the row's own params are spread last and win over the shared ones: 项目发文 opens
  // with projectId, isFromManager, byType and its title. On the other tab a row passes just its
  // own params, for example `{ draftType: "Patrol" }`, except PersonalJournal, which gets the
  // project id instead.
  const paramsOf = ([, , , route, own]: Row) => {
    if (tab === 0) return { projectId, isFromManager, byType: true, ...own };
    return route === "PersonalJournal" ? { projectId } : own;
  };

  return (
    <TimeLoadingForPage
      {...store.frame({ projectId: appStore.projectId, userId: appStore.userId })}
      reload={load}
    >
      <Tabs
        tab={[`待我审核的(${counts.approveNum ?? 0})`, `未完成工作(${counts.unFinishWork ?? 0})`]}
        value={tab}
        onPress={setTab}
      />
      <ScrollView>
        {(tab === 0 ? toAudit : toFinish).map((group) => (
          <Fragment key={group[0]?.[0]}>
            {group.map((row) => (
              <TodoRow
                key={row[0]}
                label={row[0]}
                icon={row[1]}
                count={counts[row[2]]}
                onPress={() => navigation.navigate(row[3], paramsOf(row))}
              />
            ))}
            <View style={styles.divider} />
          </Fragment>
        ))}
      </ScrollView>
    </TimeLoadingForPage>
  );
});

const styles = StyleSheet.create({
  divider: { height: getPixel(8) },
});
