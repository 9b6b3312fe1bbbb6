/*
 * Draws a project's journal hub: a row with the number of journals that wait for the user, then
 * the ways to the lists of the kinds that the project keeps. Two separate loads feed it. The kept
 * kinds drive the page's loading frame, while the count goes through the shared review store and
 * reports its errors to `dealSysError`. The `refreshList` event renews only the count; the page's
 * own reload repeats both.
 */
import { observer } from "mobx-react";
import { type ReactNode, useCallback, useEffect } from "react";
import { ScrollView } from "react-native";
import type { GlyphName } from "@/components/basic";
import { PanelDivider } from "@/components/form";
import { TimeLoadingForPage, useLoad } from "@/components/loading";
import type { RouteName, ScreenProps } from "@/core/navigation/navigation";
import { dealSysError } from "@/core/screen/session";
import appStore from "@/core/session/AppStore";
import { useEvent } from "@/core/utils/useEvent";
import { TodoRow } from "@/screens/home/TodoRow";
import projectLogConfigStore from "../settings/ProjectLogConfigStore";
import reviewStore from "./ProjectWaitAuditLogsStore";
import { badgeOf } from "./reviewTypes";

/**
 * The log type is matched against the kinds that the config store answers and is also the row's
 * key.
 */
type Entry = [logType: string, label: string, icon: GlyphName, route: RouteName];

const groups: Entry[][] = [
  [
    ["Person", "个人日志", "s_rizhi8", "PersonalJournal"],
    ["Day", "监理日志", "s_rizhi", "SupervisorJournal"],
    ["Week", "监理周报", "s_rizhi7", "WeeklyNewspaper"],
    ["Month", "监理月报", "s_rizhi6", "MonthlyMagazine"],
  ],
  [
    ["Patrol", "巡视日志", "s__rizhi11", "PatolJournal"],
    ["Security", "安全日志", "rizhi_anquanrizhi", "SafeJournal"],
  ],
];

/** The ways to a project's journals, as far as the project keeps them. */
const Journal = observer(({ navigation, params }: ScreenProps<"Journal">) => {
  const { projectId = appStore.projectId, isFromManager = false } = params;
  // While `data` is undefined, the filter below lets no entry through.
  const { data, reload, frame } = useLoad(
    () => projectLogConfigStore.getKeptKinds(projectId),
    projectId,
  );
  // Stable for one project, so the effect below runs on opening and on a change of project, not on
  // each render.
  const count = useCallback(() => {
    reviewStore.getProjectWaitAuditLogsList(projectId).catch(dealSysError);
  }, [projectId]);
  useEffect(count, [count]);
  useEvent("refreshList", count);

  const loadAgain = () => {
    reload();
    count();
  };
  // The review store is one instance for all projects, so the count stays null until the store has
  // loaded this one. `badgeOf` leaves out `PostDoc` rows, and `MeReview` gets the type "journal"
  // so that it lists the same rows as were counted.
  return (
    <TimeLoadingForPage {...frame} reload={loadAgain}>
      <ScrollView>
        <TodoRow
          label="待我审核"
          icon="s_rizhi11"
          count={reviewStore.isLoaded(projectId) ? badgeOf(reviewStore.waitAuditLogList) : null}
          onPress={() => navigation.navigate("MeReview", { projectId, type: "journal" })}
        />
        {groups.map((entries) => (
          <Group key={entries[0]?.[0]}>
            {entries
              .filter(([logType]) => data?.includes(logType))
              .map(([logType, label, icon, route]) => (
                <TodoRow
                  key={logType}
                  label={label}
                  icon={icon}
                  onPress={() => navigation.navigate(route, { projectId, isFromManager })}
                />
              ))}
          </Group>
        ))}
      </ScrollView>
    </TimeLoadingForPage>
  );
});

const Group = ({ children }: { children: ReactNode }) => (
  <>
    <PanelDivider />
    {children}
  </>
);

export default Journal;
