/*
 * Shows one work of the register, with a header menu to edit or delete it. The work and the user's
 * rights in its project are loaded together, since the menu depends on both. A work that comes
 * back as null is shown as deleted instead.
 */
import { ScrollView } from "react-native";
import { useHeaderMenu } from "@/components/chrome";
import { PanelDetailRow } from "@/components/detail";
import { TimeLoadingForPage, useFreshLoad } from "@/components/loading";
import { DeletedView } from "@/components/record/DeletedView";
import { useDeletion } from "@/components/record/useDeletion";
import type { ScreenProps } from "@/core/navigation/navigation";
import { readProjectScope } from "@/core/session/scope";
import { colors } from "@/core/utils/colors";
import worksStore, { mayChangeWorks } from "./DangerousWorksStore";
import { unitNames } from "./workGroups";

/** What the register says of one dangerous work. */
export default function DangerousItemDetail({
  navigation,
  params,
}: ScreenProps<"DangerousItemDetail">) {
  const { id, projectId } = params;
  const { data, frame } = useFreshLoad(async () => {
    const [work, scope] = await Promise.all([
      worksStore.getDangerousEngineer(id),
      readProjectScope(projectId),
    ]);
    // A missing work gives no menu, not even to somebody with the right, as there is nothing left
    // to edit or delete.
    return { work, mayChange: work !== null && mayChangeWorks(scope) };
  }, id);
  // Both are undefined until the load has answered, so the menu stays away until the right is
  // known.
  const { work, mayChange } = data ?? {};

  const remove = useDeletion(() => worksStore.deleteDangerousEngineer(id), { toast: "已删除" });
  // The project goes along because the form would otherwise fall back on the current one and offer
  // that project's units and types.
  const edit = () => navigation.push("CreateDangerousList", { id, projectId });
  useHeaderMenu(navigation, mayChange ? { 编辑: edit, 删除: remove } : null);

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
        <DeletedView text="危大工程已删除" />
      )}
    </TimeLoadingForPage>
  );
}
