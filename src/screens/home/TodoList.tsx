/*
 * Lists the kinds of work that wait in the current company, each with its count and a way to the
 * screen that handles it. The counts come from the shared company store through `useLoad`, which
 * also supplies the loading frame, and they are fetched again on focus. The row for join requests
 * appears only for users who may review them.
 */
import { observer } from "mobx-react";
import { useEffect } from "react";
import { ScrollView } from "react-native";
import { TimeLoadingForPage, useLoad } from "@/components/loading";
import type { ScreenProps } from "@/core/navigation/navigation";
import appStore from "@/core/session/AppStore";
import companyOrgStore from "@/screens/organisation/CompanyOrgStore";
import { TodoRow } from "./TodoRow";

/** What waits for the user in the current company. */
export default observer(({ navigation }: ScreenProps<"TodoList">) => {
  const {
    data: counts,
    reload,
    frame,
  } = useLoad(() => {
    // The company is pulled alongside and not awaited. Its failure is swallowed, so it neither
    // delays nor fails the counts, whose promise alone is returned.
    companyOrgStore.pullCompany(appStore.companyId).catch(() => {});
    return companyOrgStore.getCompanyTodoList();
  });
  // The value returned by `addListener` is the effect's cleanup and removes the listener.
  useEffect(() => navigation.addListener("focus", reload), [navigation, reload]);

  const board = { type: "todo" };
  return (
    <TimeLoadingForPage {...frame}>
      <ScrollView>
        <TodoRow
          label="审批"
          icon="workShenpi"
          count={counts?.flowNum}
          onPress={() => navigation.navigate("MineAudit", { title: "我的审批" })}
        />
        <TodoRow
          label="发文"
          icon="workShoufawen"
          count={counts?.docNum}
          onPress={() => navigation.navigate("Announcement", { board, title: "发文待办" })}
        />
        {companyOrgStore.mayReview && (
          <TodoRow
            label="组织管理"
            icon="s_yingyongtubiao26"
            count={counts?.joinNum}
            onPress={() => navigation.navigate("AuditApplyList", { board })}
          />
        )}
        <TodoRow
          label="工程检查评分"
          icon="zhuanxiangjiancha"
          count={counts?.inspectNum}
          onPress={() =>
            navigation.navigate("SpecialInspection", {
              title: "工程检查评分待办",
              board: { ...board, isSubmitted: false },
            })
          }
        />
      </ScrollView>
    </TimeLoadingForPage>
  );
});
