/*
 * Fills the shared PersonDetail with one manager's rows. PersonDetail does the loading, the header
 * menu and the deletion, while this screen supplies the calls for the id it was opened with. The
 * rows are drawn only once a person has arrived, so they need no null check on the person, and the
 * certificates are left to PersonDetail.
 */
import { WideLabelRow } from "@/components/detail";
import type { ScreenProps } from "@/core/navigation/navigation";
import buildChiefStore, { type Chief } from "./BuildChiefStore";
import { PersonDetail, presence } from "./PersonDetail";
import { BuildPerson } from "./PersonEntry";

/** Somebody who runs the site for a builder. */
export default function BuildManagerPersonDetail({
  navigation,
  params: { id, projectId },
}: ScreenProps<"BuildManagerPersonDetail">) {
  // A null isThree shows as "否", whereas presence leaves a null isDuty blank instead of claiming
  // the person is away.
  return (
    <PersonDetail<Chief>
      navigation={navigation}
      load={() => buildChiefStore.getProjectBuildChief(id)}
      edit={() => navigation.navigate("CreateBuildManagerPerson", { id, projectId })}
      remove={() => buildChiefStore.projectQualityBuildChiefDelete(id)}
      question={["是否删除？", "确认"]}
    >
      {(chief) => (
        <>
          <BuildPerson item={chief} />
          <WideLabelRow label="手机号" value={chief.mobile} />
          <WideLabelRow label="施工单位" value={chief.buildOrg?.companyName} />
          <WideLabelRow label="岗位" value={chief.positionStr} />
          <WideLabelRow label="在场状态" value={presence(chief.isDuty)} />
          <WideLabelRow label="是否三类人员" value={chief.isThree ? "是" : "否"} />
          <WideLabelRow label="技术职称" value={chief.title} />
          <WideLabelRow label="进场时间" value={chief.inDate} />
          <WideLabelRow label="退场时间" value={chief.outDate} />
        </>
      )}
    </PersonDetail>
  );
}
