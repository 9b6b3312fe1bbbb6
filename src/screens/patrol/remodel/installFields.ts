/*
 * Translates an installation between its three shapes: the record as read, the fields of the form,
 * and the input that is sent. toInstallFields fills the form with plain values in place of nulls,
 * installChecks says what is still missing, and toInstallInput turns the fields into what the
 * server takes. The titles and texts for lists are made here too, so that they agree between
 * pages.
 */
import { InstallTypeMap } from "@/components/maps/builders";
import { toFileInfo, type UploadItem } from "@/components/media/uploadItem";
import type { Check } from "@/components/record/RecordForm";
import { itemsOf } from "@/core/data/graphql";
import { getListLabel } from "@/core/utils/lists";
import type { Install, InstallInput, InstallSummary } from "./RemodelStore";

/** An installation while it is written down. */
export interface InstallFields {
  id?: string;
  installType: string;
  villageId: string;
  villageName: string;
  /** The house, where equipment was installed in one. */
  residentId: string;
  residentName: string;
  installTime: string;
  installUser: string;
  buildOrgId: string;
  buildOrgName: string;
  /** Metres of pipe, as typed. */
  installLength: string;
  installCount: number;
  checkUserId: string;
  checkUserName: string;
  remark: string;
  photos: readonly UploadItem[];
  isCommit: boolean;
}

/**
 * An unknown or missing kind leaves just "安装".
 */
export const installTitle = (type?: string | null) =>
  `${getListLabel(type, InstallTypeMap) ?? ""}安装`;

/** What was installed where, in one line. */
export function installText({
  installType,
  village,
  resident,
  ...install
}: InstallSummary): string {
  // All three texts are built each time and one is picked by kind, so each has to cope with fields
  // that the other kinds leave empty.
  const what = {
    Device: `${resident?.name ?? ""}(${resident?.number ?? ""})`,
    Pipe: `${install.installLength ?? 0}米`,
    SurgeBox: `${install.installCount ?? 0}台`,
  };
  // A kind outside the table adds nothing after the village. A pipe of 12.5 metres in 新丰村 reads
  // "新丰村: 12.5米".
  return `${village?.name ?? ""}: ${what[installType as keyof typeof what] ?? ""}`;
}

/** A typed length: no zeros ahead of it, and centimetres at most. */
export function lengthText(text: string): string {
  // Zeros go only while a digit follows: "012" becomes "12", but "0.5" and a lone "0" stay.
  const length = text.replace(/^0+(?=\d)/, "");
  const [, decimals = ""] = length.split(".");
  // Shorter texts are returned as typed, so "12." and "1.50" survive. A third decimal is rounded
  // rather than cut: "1.239" becomes "1.24".
  return decimals.length > 2 ? Number(length).toFixed(2) : length;
}

/**
 * Each pair holds true when something is missing, with the message for it. The order follows
 * importance to the reader of the first message, and the last two apply to one kind each.
 * Number("") and Number("0.") are both 0, so such lengths count as missing.
 */
export function installChecks(form: InstallFields): Check[] {
  const { installType: type } = form;
  return [
    [!form.villageId, "请选择村庄/社区"],
    [type === "Device" && !form.residentId, "请选择房屋信息"],
    [!form.buildOrgId, "请选择安装单位"],
    [!form.installUser, "请填写安装人员"],
    [!form.checkUserId, "请选择检查人"],
    [type === "Pipe" && !Number(form.installLength), "请填写安装长度(米)"],
    [type === "SurgeBox" && !form.installCount, "请填写安装数量(台)"],
  ];
}

/** Times are kept to the second; the wheel knows minutes. */
const toSecond = (time: string) => (time.length === 16 ? `${time}:00` : time);

/**
 * An empty id becomes undefined, which marks a new record. Names are left out because the ids
 * carry the choice, and an empty length is sent as 0. The 16 characters of "2026-05-04 09:30" gain
 * ":00"; a time that already has seconds passes unchanged.
 */
export const toInstallInput = (form: InstallFields, projectId: string): InstallInput => ({
  id: form.id || undefined,
  projectId,
  villageId: form.villageId,
  residentId: form.residentId,
  installUser: form.installUser,
  buildOrgId: form.buildOrgId,
  checkUserId: form.checkUserId,
  installLength: Number(form.installLength),
  installCount: form.installCount,
  installType: form.installType,
  remark: form.remark,
  photos: toFileInfo(form.photos),
  installTime: toSecond(form.installTime),
});

/**
 * A stored length of 0 or null becomes "", so the field shows its placeholder instead of a zero.
 * Other lengths survive the round trip: 1.5 turns into "1.5" here and back into 1.5 on sending.
 */
export const toInstallFields = (install: Install): InstallFields => ({
  id: install.id ?? "",
  installType: install.installType ?? "",
  villageId: install.village?.id ?? "",
  villageName: install.village?.name ?? "",
  residentId: install.resident?.id ?? "",
  residentName: install.resident?.name ?? "",
  installTime: install.installTime ?? "",
  installUser: install.installUser ?? "",
  buildOrgId: install.buildOrg?.id ?? "",
  buildOrgName: install.buildOrg?.companyName ?? "",
  installLength: install.installLength ? String(install.installLength) : "",
  installCount: install.installCount ?? 0,
  checkUserId: install.checkUser?.memberId ?? "",
  checkUserName: install.checkUser?.name ?? "",
  remark: install.remark ?? "",
  photos: itemsOf(install.photos),
  isCommit: install.isCommit ?? false,
});
