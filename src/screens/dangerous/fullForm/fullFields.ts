import type { Check } from "@/components/record";
import { itemsOf } from "@/core/data/graphql";
import { isBackwards } from "@/core/utils/periods";
import type { WorkDetail } from "../work/WorkDetailStore";
import type { WorkInput } from "../works/DangerousWorksStore";
import { type CommonFields, toCommonFields, type WorkType } from "../works/workForm";

/** All that can be said of a dangerous work. */
export interface FullFields extends CommonFields {
  name: string;
  typeName: string;
  units: readonly { id: string | null; name: string | null }[];
  isOverScale: boolean;
  code: string;
  accidents: readonly string[];
  measures: readonly string[];
  processNames: readonly string[];
}

const usualStages = [
  "编制施工方案",
  "监理审核",
  "专家论证",
  "技术交底",
  "施工",
  "验收",
  "使用",
  "拆除",
];

/** A new work goes through the usual stages. */
export const toFullFields = (work?: WorkDetail | null): FullFields => ({
  ...toCommonFields(work),
  name: work?.name ?? "",
  typeName: work?.hiddenDangerName ?? "",
  units: itemsOf(work?.unitEngineers),
  isOverScale: work?.isOverScale ?? false,
  // No work tells its number.
  code: "",
  accidents: itemsOf(work?.accidents),
  measures: itemsOf(work?.measures),
  processNames: work ? itemsOf(work.processes).map(({ name }) => name ?? "") : usualStages,
});

export type FullType = WorkType & Pick<WorkDetail, "accidents" | "measures">;

export const isDescribed = ({ desc, accidents, measures }: FullFields) =>
  desc !== "" || accidents.length > 0 || measures.length > 0;

/** What a type says of its works, by the scale that the form has now. */
export const describedBy = (type: FullType, { isOverScale }: FullFields) => ({
  desc: (isOverScale ? type.superScaleDesc : type.generalDesc) ?? "",
  accidents: itemsOf(type.accidents),
  measures: itemsOf(type.measures),
});

export const fullChecks = ({ name, typeName, units, startDate, endDate }: FullFields): Check[] => [
  [!name.trim(), "请填写名称"],
  [!typeName, "请选择危大类型"],
  [units.length === 0, "请选择单位工程"],
  [isBackwards(startDate, endDate), "开始时间不能大于结束时间"],
];

/** The form chooses one unit project; a work that lies in several has them from elsewhere. */
const placeOf = (units: FullFields["units"]) =>
  units.length === 1
    ? { unitEngineerId: units[0]?.id }
    : { unitEngineerIds: units.map(({ id }) => id) };

/** What nobody has entered or chosen isn't sent. */
export const toFullInput = ({ typeName, units, buildOrg, ...fields }: FullFields): WorkInput => ({
  ...fields,
  ...placeOf(units),
  code: fields.code || undefined,
  startDate: fields.startDate || undefined,
  endDate: fields.endDate || undefined,
  accidents: [...fields.accidents],
  measures: [...fields.measures],
  processNames: [...fields.processNames],
  hiddenDangerName: typeName,
  hiddenEngineerName: typeName,
  buildOrgId: buildOrg?.id,
});

/** The list with an entry and the one above it in each other's place. */
export const movedUp = <T>(list: readonly T[], index: number): readonly T[] =>
  list.map((entry, at) => {
    if (at === index) return list[index - 1] ?? entry;
    return at === index - 1 ? (list[index] ?? entry) : entry;
  });
