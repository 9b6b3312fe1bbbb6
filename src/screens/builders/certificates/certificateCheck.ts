import type { Chief } from "../people/BuildChiefStore";
import buildChiefStore from "../people/BuildChiefStore";
import { personForm, toSend } from "../people/personForms";
import specialWorkerStore, { type SpecialWorker } from "../people/SpecialWorkerStore";

export interface CertificateToCheck {
  /** The person's. */
  id?: string | null;
  personType?: string | null;
  /** Where it isn't known, the name says which of the person's certificates is meant. */
  certificateCode?: string | null;
  certificateName?: string | null;
  /** What came of it before. */
  result?: string | null;
}

export const checkResults = [
  { value: "Normal", label: "正常" },
  { value: "Expired", label: "过期" },
  { value: "NotBrought", label: "未带" },
] as const;

export type Person =
  { chief: Chief; worker?: undefined } | { chief?: undefined; worker: SpecialWorker };

export const isChief = ({ personType }: CertificateToCheck) => personType === "BuildChief";

export async function readPerson(items: CertificateToCheck): Promise<Person | null> {
  const id = items.id ?? "";
  if (isChief(items)) {
    const chief = await buildChiefStore.getProjectBuildChief(id);
    return chief && { chief };
  }
  const worker = await specialWorkerStore.getProjectSpecialPerson(id);
  return worker && { worker };
}

interface Named {
  certificateCode?: string | null;
  certificateName?: string | null;
}

/**
 * The place of the certificate that is meant, -1 if the person holds none of the kind; and whether
 * it can be no other: some only know its name, and two may share that.
 */
export function placeOf(certificates: readonly Named[], wanted: Named) {
  const key = wanted.certificateCode ? "certificateCode" : "certificateName";
  const fits = (certificate: Named) => (certificate[key] ?? "") === (wanted[key] ?? "");
  const place = certificates.findIndex(fits);
  return { place, isSure: place >= 0 && place === certificates.findLastIndex(fits) };
}

/** Stores another last day for one of the person's certificates. */
export async function moveDate({ chief, worker }: Person, place: number, certificateDate: string) {
  const moved = <T extends object>(certificates: T[]) =>
    certificates.map((one, at) => (at === place ? { ...one, certificateDate } : one));
  if (chief) {
    const form = personForm(chief);
    const certificates = moved(form.certificates);
    await buildChiefStore.projectQualityBuildChiefModify(toSend({ ...form, certificates }));
    return;
  }
  const form = personForm(worker);
  const certificates = moved(form.certificates);
  await specialWorkerStore.modifyQualitySpecialPerson(toSend({ ...form, certificates }));
}
