/*
 * Shows one entry of the register with its certificate, and offers to change or delete it.
 * PersonDetail runs the loading and removing it is given and passes the loaded person to the child
 * function. Reading goes through the register's store, whose query has the certificate fields on
 * the person itself, while deleting goes through the store of the people screens.
 */
import { PanelImageList, WideLabelRow } from "@/components/detail";
import { PanelDivider } from "@/components/form";
import { itemsOf } from "@/core/data/graphql";
import type { ScreenProps } from "@/core/navigation/navigation";
import { PersonDetail, Validity } from "../people/PersonDetail";
import specialWorkerStore from "../people/SpecialWorkerStore";
import { SpecialPersonItem } from "./SpecialPersonItem";
import specialPersonStore from "./SpecialPersonStore";

/** An entry of the register, with its one certificate. */
export default function SpecialDetail({ navigation, params }: ScreenProps<"SpecialDetail">) {
  const { id, projectId } = params;
  // Both stores take the same id, and editing opens the same form as the worker's own page, with
  // projectId passed on unchanged. A missing identity number leaves only its label, and pictures
  // go through itemsOf before they reach the image list.
  return (
    <PersonDetail
      navigation={navigation}
      load={() => specialPersonStore.getProjectSpecialPerson(id)}
      edit={() => navigation.navigate("CreateSpecialPerson", { id, projectId })}
      remove={() => specialWorkerStore.deleteQualitySpecialPerson(id)}
      question={["是否删除?", "确定"]}
    >
      {(person) => (
        <>
          <SpecialPersonItem name={person.name} bottomText={`身份证号: ${person.idNumber ?? ""}`} />
          <WideLabelRow label="在岗状态" value={person.isDuty ? "在岗" : "离岗"} />
          <WideLabelRow label="作业种类" value={person.type} />
          <WideLabelRow label="证书编号" value={person.certificateCode} />
          <WideLabelRow label="证书名称" value={person.certificateName} />
          <WideLabelRow
            label="有效期"
            value={person.certificateDate}
            after={<Validity text={person.effective} />}
          />
          <PanelDivider />
          <WideLabelRow label="施工单位" value={person.buildOrg?.companyName} />
          <WideLabelRow label="工作地点" value={person.location} />
          <WideLabelRow label="进场时间" value={person.inDate} />
          <WideLabelRow label="退场时间" value={person.outDate} />
          <WideLabelRow label="备注" value={person.remark} />
          <PanelImageList files={itemsOf(person.certificatePics)} />
        </>
      )}
    </PersonDetail>
  );
}
