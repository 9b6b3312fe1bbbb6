import type { ScreenProps } from "@/core/navigation/navigation";
import buildChiefStore, { type Chief } from "./BuildChiefStore";
import { PersonDetail, PersonFact, presence } from "./PersonDetail";
import { BuildPerson } from "./PersonEntry";

/** Somebody who runs the site for a builder. */
export default function BuildManagerPersonDetail({
  navigation,
  params: { id, projectId },
}: ScreenProps<"BuildManagerPersonDetail">) {
  return (
    <PersonDetail<Chief>
      navigation={navigation}
      load={() => buildChiefStore.getProjectBuildChief(id)}
      edit={(cb) => navigation.navigate("CreateBuildManagerPerson", { id, projectId, cb })}
      remove={() => buildChiefStore.projectQualityBuildChiefDelete(id)}
      question={["是否删除？", "确认"]}
      event="refreshBuildChiefList"
    >
      {(chief) => (
        <>
          <BuildPerson item={chief} />
          <PersonFact label="手机号" value={chief.mobile} />
          <PersonFact label="施工单位" value={chief.buildOrg?.companyName} />
          <PersonFact label="岗位" value={chief.positionStr} />
          <PersonFact label="在场状态" value={presence(chief.isDuty)} />
          <PersonFact label="是否三类人员" value={chief.isThree ? "是" : "否"} />
          <PersonFact label="技术职称" value={chief.title} />
          <PersonFact label="进场时间" value={chief.inDate} />
          <PersonFact label="退场时间" value={chief.outDate} />
        </>
      )}
    </PersonDetail>
  );
}
