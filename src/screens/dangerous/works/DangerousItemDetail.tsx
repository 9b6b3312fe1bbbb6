import { ScrollView } from "react-native";
import { useHeaderMenu } from "@/components/chrome";
import { PanelDetailRow } from "@/components/detail";
import { EmptyView, TimeLoadingForPage, useLoad } from "@/components/loading";
import { askToDelete } from "@/components/record";
import { useWrite } from "@/components/record/useWrite";
import type { ScreenProps } from "@/core/navigation/navigation";
import { readProjectScope } from "@/core/session/scope";
import { colors } from "@/core/utils/colors";
import { showToast } from "@/platform/toast";
import worksStore, { mayChangeWorks } from "./DangerousWorksStore";
import { unitNames } from "./workGroups";

/** What the register says of one dangerous work. */
export default function DangerousItemDetail({
  navigation,
  params,
}: ScreenProps<"DangerousItemDetail">) {
  const { id, projectId, cb } = params;
  const write = useWrite({ text: "删除中", reload: cb });
  const { data, reload, frame } = useLoad(async () => {
    const [work, scope] = await Promise.all([
      worksStore.getDangerousEngineer(id),
      readProjectScope(projectId),
    ]);
    return { work, mayChange: work !== null && mayChangeWorks(scope) };
  }, id);
  const { work, mayChange } = data ?? {};

  const edited = () => {
    reload();
    cb?.();
  };
  const remove = async () => {
    if (!(await write(() => worksStore.deleteDangerousEngineer(id)))) return;
    showToast("已删除");
    navigation.goBack();
  };
  const edit = () => navigation.push("CreateDangerousList", { id, projectId, cb: edited });
  useHeaderMenu(navigation, mayChange ? { 编辑: edit, 删除: () => askToDelete(remove) } : null);

  return (
    <TimeLoadingForPage {...frame}>
      {work ? (
        <ScrollView>
          <PanelDetailRow label="危大类型" value={work.dangerousEngineerType?.name} />
          <PanelDetailRow label="规模" value={work.isOverScale ? "超规模" : "一般规模"} />
          <PanelDetailRow label="单位工程" value={unitNames(work, ", ")} />
          <PanelDetailRow label="具体位置" value={work.location} />
          <PanelDetailRow label="施工单位" value={work.buildOrg?.companyName} />
          <PanelDetailRow
            label="状态"
            value={work.status === "ProcessEnd" ? "已结束" : work.status}
            stateColor={colors.green}
          />
          <PanelDetailRow label="开始时间" value={work.startDate} />
        </ScrollView>
      ) : (
        <EmptyView text="危大工程已删除" />
      )}
    </TimeLoadingForPage>
  );
}
