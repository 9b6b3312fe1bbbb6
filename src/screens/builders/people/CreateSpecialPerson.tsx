import { useEffect } from "react";
import { PanelInput, PanelRadio } from "@/components/form";
import { TimeLoadingForPage, useLoad } from "@/components/loading";
import { alike } from "@/components/record/alike";
import type { ScreenProps } from "@/core/navigation/navigation";
import appStore from "@/core/session/AppStore";
import { CertificateList } from "./CertificateList";
import { PersonForm, SiteDates } from "./PersonForm";
import { type Certificate, dutyOptions, toSend, workerForm } from "./personForms";
import specialWorkerStore, { type SpecialWorkerEditForm } from "./SpecialWorkerStore";

type Form = Omit<SpecialWorkerEditForm, "id" | "certificates"> & {
  certificates: Certificate[];
};

const newWorker: Form = { certificates: [], isDuty: true, idNumber: "" };

/** Enters or changes somebody who does dangerous work. */
export default function CreateSpecialPerson({
  navigation,
  params,
}: ScreenProps<"CreateSpecialPerson">) {
  const { id, projectId = appStore.projectId, cb } = params;
  const { data, frame } = useLoad(async () =>
    id ? specialWorkerStore.getProjectSpecialPerson(id) : null,
  );
  useEffect(() => {
    navigation.setParams({ title: id ? "编辑特种作业人员" : "新增特种作业人员" });
  }, [navigation, id]);

  const find = async (form: Form) =>
    alike(await specialWorkerStore.getProjectSpcialList([], projectId), form, ["name"]);
  const save = (form: Form, stored?: string): Promise<object> =>
    stored
      ? specialWorkerStore.modifyQualitySpecialPerson({ ...toSend(form), id: stored })
      : specialWorkerStore.createQualitySpecialPerson({
          ...toSend(form),
          projectId,
        });
  return (
    <TimeLoadingForPage {...frame}>
      <PersonForm<Form>
        navigation={navigation}
        projectId={projectId}
        initial={data ? workerForm(data) : newWorker}
        builderName={data?.buildOrg?.companyName}
        mobileRequired
        id={id}
        find={find}
        save={save}
        event="refreshSpecialList"
        cb={cb}
      >
        {(form, change) => ({
          afterMobile: (
            <PanelRadio
              title="在场状态"
              required
              radioOptions={dutyOptions}
              value={form.isDuty}
              change={(isDuty) => change({ isDuty })}
            />
          ),
          afterBuilder: (
            <>
              <PanelInput
                title="身份证号"
                placeholder="请输入"
                value={form.idNumber}
                onChangeText={(idNumber) => change({ idNumber })}
              />
              <PanelInput
                title="工作地点"
                placeholder="请输入"
                value={form.location}
                onChangeText={(location) => change({ location })}
              />
              <SiteDates form={form} change={change} />
              <CertificateList
                certificates={form.certificates}
                onChange={(certificates) => change({ certificates })}
                open={(onOk, cer) => navigation.push("CreateSpecialCertificate", { onOk, cer })}
              />
            </>
          ),
        })}
      </PersonForm>
    </TimeLoadingForPage>
  );
}
