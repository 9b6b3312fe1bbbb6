/*
 * Builds the form for a worker in dangerous trades on the shared PersonForm. This screen supplies
 * the store calls and fills two places with extra fields: the presence after the mobile number,
 * and id number, location, dates and certificates after the builder. Its certificates open the
 * page that also requires a type and a kind of work. Finished certificates return to the form's
 * own list through onOk.
 */
import { PanelInput, PanelRadio } from "@/components/form";
import type { ScreenProps } from "@/core/navigation/navigation";
import { CertificateList } from "./CertificateList";
import { PersonForm, SiteDates } from "./PersonForm";
import { type Certificate, dutyOptions, personForm, toSend } from "./personForms";
import specialWorkerStore, {
  type SpecialWorker,
  type SpecialWorkerEditForm,
} from "./SpecialWorkerStore";

/**
 * The id is left out because it is added only when a stored worker is changed. Certificates are a
 * plain array here, so CertificateList needs no null check.
 */
type Form = Omit<SpecialWorkerEditForm, "id" | "certificates"> & {
  certificates: Certificate[];
  builderName?: string | null;
};

/** Without an id number: none is kept on the device, and a blank one would empty what was stored. */
const newWorker: Form = { certificates: [], isDuty: true };

/** Enters or changes somebody who does dangerous work. */
export default function CreateSpecialPerson({
  navigation,
  params,
}: ScreenProps<"CreateSpecialPerson">) {
  // When creating, the blank idNumber comes before the spread and so only fills a gap: a form
  // without the field sends "", while a typed "123" replaces it. The modify call gets no such
  // default. There the id is written last, so it wins over the form's fields.
  return (
    <PersonForm<SpecialWorker, Form>
      navigation={navigation}
      params={params}
      kind="特种作业人员"
      read={(id) => specialWorkerStore.getProjectSpecialPerson(id)}
      toForm={(person) => (person ? personForm(person) : newWorker)}
      find={(query) => specialWorkerStore.getProjectSpcialList(query)}
      save={(form, projectId, id) =>
        id
          ? specialWorkerStore.modifyQualitySpecialPerson({ ...toSend(form), id })
          : specialWorkerStore.createQualitySpecialPerson({
              idNumber: "",
              ...toSend(form),
              projectId,
            })
      }
      mobileRequired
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
  );
}
