import type { Check } from "@/components/record";
import { itemsOf } from "@/core/data/graphql";
import { isBackwards } from "@/core/utils/periods";
import type { Work, WorkInput } from "./DangerousWorksStore";

export interface WorkType {
  id: string | null;
  name: string | null;
  generalDesc: string | null;
  superScaleDesc: string | null;
}

/** What the register and the full form both ask of a work. */
export interface CommonFields {
  desc: string;
  location: string;
  buildOrg?: { id: string | null; companyName: string | null };
  status: string;
  startDate: string;
  endDate: string;
}

/** A work of the register while it is being filled in. */
export interface WorkFields extends CommonFields {
  type?: Pick<WorkType, "id" | "name">;
  isOverScale?: boolean;
  unitEngineerIds: readonly string[];
}

export const scales = [
  { value: true, label: "超规模" },
  { value: false, label: "一般规模" },
];

type CommonDetail = Pick<Work, keyof CommonFields>;

export const toCommonFields = (work?: CommonDetail | null): CommonFields => ({
  desc: work?.desc ?? "",
  location: work?.location ?? "",
  buildOrg: work?.buildOrg ?? undefined,
  status: work?.status ?? "",
  startDate: work?.startDate ?? "",
  endDate: work?.endDate ?? "",
});

/** Units that the project no longer has fall away. */
export function toWorkFields(
  work: Work | null | undefined,
  units: readonly { id: string | null }[],
): WorkFields {
  const known = new Set(itemsOf(work?.unitEngineerIds));
  return {
    ...toCommonFields(work),
    type: work?.dangerousEngineerType ?? undefined,
    isOverScale: work?.isOverScale ?? undefined,
    unitEngineerIds: units.flatMap(({ id }) => (id && known.has(id) ? [id] : [])),
  };
}

/** What a type says of its own works follows type and scale; what somebody wrote stays. */
export function withDescription(fields: WorkFields, types: readonly WorkType[]): WorkFields {
  const isWritten =
    fields.desc !== "" &&
    !types.some((type) => [type.generalDesc, type.superScaleDesc].includes(fields.desc));
  const chosen = types.find(({ id }) => id === fields.type?.id);
  if (isWritten || !chosen) return fields;
  const desc = fields.isOverScale ? chosen.superScaleDesc : chosen.generalDesc;
  return { ...fields, desc: desc ?? "" };
}

export const workChecks = (fields: WorkFields): Check[] => [
  [!fields.type?.id, "请选择危大类型"],
  [fields.isOverScale === undefined, "请完善规模"],
  [fields.unitEngineerIds.length === 0, "请选择单位工程"],
  [!fields.status, "请输入状态"],
  [isBackwards(fields.startDate, fields.endDate), "开始时间不能大于结束时间"],
];

/** What nobody has chosen isn't sent. */
export const toWorkInput = ({ type, buildOrg, ...fields }: WorkFields): WorkInput => ({
  ...fields,
  startDate: fields.startDate || undefined,
  endDate: fields.endDate || undefined,
  unitEngineerIds: [...fields.unitEngineerIds],
  dangerTypeId: type?.id,
  buildOrgId: buildOrg?.id,
});
