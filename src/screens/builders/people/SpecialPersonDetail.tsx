/*
 * Shows one worker, found by id, and offers to change or delete them. PersonDetail receives
 * loading, editing and removing as functions and passes the loaded worker to the child function,
 * which lays out the rows.
 */
import { WideLabelRow } from "@/components/detail";
import type { ScreenProps } from "@/core/navigation/navigation";
import { PersonDetail, presence } from "./PersonDetail";
import { Special } from "./PersonEntry";
import specialWorkerStore, { type SpecialWorker } from "./SpecialWorkerStore";

/** Somebody who does dangerous work on the site. */
export default function SpecialPersonDetail({
  navigation,
  params: { id, projectId },
}: ScreenProps<"SpecialPersonDetail">) {
  // The id alone is enough to load and delete; projectId is merely passed on to the edit form.
  // Special gets no press here, since this page is already the one its row leads to from the list.
  return (
    <PersonDetail<SpecialWorker>
      navigation={navigation}
      load={() => specialWorkerStore.getProjectSpecialPerson(id)}
      edit={() => navigation.navigate("CreateSpecialPerson", { id, projectId })}
      remove={() => specialWorkerStore.deleteQualitySpecialPerson(id)}
      question={["是否删除?", "确定"]}
    >
      {(worker) => (
        <>
          <Special item={worker} />
          <WideLabelRow label="手机号" value={worker.mobile} />
          <WideLabelRow label="在场状态" value={presence(worker.isDuty)} />
          <WideLabelRow label="施工单位" value={worker.buildOrg?.companyName} />
          <WideLabelRow label="身份证号" value={worker.idNumber} />
          <WideLabelRow label="工作地点" value={worker.location} />
          <WideLabelRow label="进场时间" value={worker.inDate} />
          <WideLabelRow label="退场时间" value={worker.outDate} />
        </>
      )}
    </PersonDetail>
  );
}
