import { toWholeInfo, type UploadItem } from "@/components/media/uploadItem";
import { type ItemOf, itemsOf } from "@/core/data/graphql";
import type { Chief } from "./BuildChiefStore";
import type { SpecialWorker, SpecialWorkerEditForm } from "./SpecialWorkerStore";

/** A certificate as the forms hold it and send it. */
export type Certificate = Omit<ItemOf<SpecialWorkerEditForm["certificates"]>, "certificatePics"> & {
  certificatePics?: UploadItem[];
};

type Stored = Chief["certificates"] | SpecialWorker["certificates"];

/** What the back end says of a certificate isn't sent back with it. */
const certificatesOf = (stored: Stored): Certificate[] =>
  itemsOf<ItemOf<Stored>>(stored).map(({ effectiveMsg: _, certificatePics, ...certificate }) => ({
    ...certificate,
    certificatePics: itemsOf(certificatePics),
  }));

export const dutyOptions = [
  { label: "在岗", value: true },
  { label: "离岗", value: false },
];

/** Somebody as the forms hold them. */
export const personForm = <P extends Chief | SpecialWorker>(person: P) => {
  const { buildOrg, certificates, id, ...fields } = person;
  return {
    ...fields,
    id: id ?? "",
    buildOrgId: buildOrg?.id,
    builderName: buildOrg?.companyName,
    certificates: certificatesOf(certificates),
  };
};

interface Sendable {
  builderName?: string | null;
  inDate?: string | null;
  outDate?: string | null;
  certificates: Certificate[];
}

/** The form as it is sent: days that nobody chose are left out. */
export const toSend = <F extends Sendable>({ builderName: _, ...form }: F) => ({
  ...form,
  inDate: form.inDate || undefined,
  outDate: form.outDate || undefined,
  certificates: form.certificates.map((certificate) => ({
    ...certificate,
    certificateDate: certificate.certificateDate || undefined,
    certificatePics: toWholeInfo(certificate.certificatePics ?? []),
  })),
});
