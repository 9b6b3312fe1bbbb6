/*
 * Translates an inspection type between the server's shape and the flat fields of its form.
 * toTypeFields fills the form with nulls replaced, typeChecks judges it, and toTypeForm builds
 * what the store sends.
 */
import type { Check } from "@/components/record/RecordForm";
import { itemsOf } from "@/core/data/graphql";
import type { ChoiceItem } from "@/screens/pickers/commonPageParams";
import type { ScoreLevel } from "./levels";
import type { InspectType, InspectTypeForm } from "./ProjectSpecialInspectStore";

/** What a project inspects, while it is set up. */
export interface TypeFields {
  name: string;
  inspectType: string;
  remark: string;
  checkers: readonly ChoiceItem[];
  templateId: string;
  templateName: string;
  levels: readonly ScoreLevel[];
}

interface Person {
  id: string | null;
  name: string | null;
}

/**
 * The id becomes the choice's `value` and the name its `label`; chosenIds and chosenNames read
 * them back.
 */
export const toChoices = (people: readonly (Person | null)[] | null | undefined): ChoiceItem[] =>
  itemsOf(people).map(({ id, name }) => ({ value: id, label: name }));

export const chosenIds = (choices: readonly ChoiceItem[]) =>
  choices.map(({ value }) => String(value));

export const chosenNames = (choices: readonly ChoiceItem[]) =>
  choices.map(({ label }) => label).join(",");

/**
 * Without a type it gives the fields of a blank form. A level's missing `max` becomes "", not 0,
 * so that it reads as not yet entered.
 */
export const toTypeFields = (type?: InspectType | null): TypeFields => ({
  name: type?.baseInfo?.name ?? "",
  inspectType: type?.baseInfo?.inspectType ?? "",
  remark: type?.baseInfo?.remark ?? "",
  checkers: toChoices(type?.baseInfo?.checkers),
  templateId: type?.template?.id ?? "",
  templateName: type?.template?.name ?? "",
  levels: itemsOf(type?.levels).map(({ name, min, max }) => ({
    name: name ?? "",
    min: min ?? 0,
    max: max ?? "",
  })),
});

export const typeChecks = ({ templateId, levels, name, inspectType }: TypeFields): Check[] => [
  [!templateId, "请选择检查模板！"],
  [levels.length === 0, "请添加检查等级！"],
  [!name.trim(), "请输入任务名称！"],
  [!inspectType, "请选择检查类型！"],
];

/**
 * Bounds may still be texts here, so "62.5" is sent as 62.5. Number("") would give 0, which is why
 * levelChecks refuses an empty upper bound beforehand.
 */
export const toTypeForm = (fields: TypeFields): InspectTypeForm => ({
  baseInfo: {
    name: fields.name,
    inspectType: fields.inspectType,
    checkerIds: chosenIds(fields.checkers),
    remark: fields.remark,
  },
  templateId: fields.templateId,
  levels: fields.levels.map(({ name, min, max }) => ({ min: Number(min), max: Number(max), name })),
});
