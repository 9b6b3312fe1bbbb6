import { isList, type Ref } from "@/components/customForm/answers";
import { itemsOf } from "@/core/data/graphql";
import type { InitialValue } from "../initialValue";
import { listOf, plainText, type SheetValue } from "./sheetText";

/** What the form starts with when a sheet is sent again; of departments it keeps the ids alone. */
export const initialValues = (
  { sheetData }: { sheetData: readonly (SheetValue | null)[] | null },
  departments: readonly Partial<Record<keyof Ref, string | null>>[],
): InitialValue[] =>
  itemsOf(sheetData)
    .filter(({ inputType }) => inputType !== "Hidden")
    .map(({ title, inputType, value }) => {
      const chosen = () => departments.filter(({ id }) => listOf(value).includes(id));
      const list = inputType === "DepartSelect" ? chosen() : value;
      return { title: title ?? "", value: isList(inputType) ? list : plainText(value) };
    });
