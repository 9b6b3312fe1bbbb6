import { isList } from "@/components/customForm/answers";
import { itemsOf } from "@/core/data/graphql";
import type { InitialValue } from "../initialValue";
import { plainText, type SheetValue } from "./sheetText";

/** What the form starts with when a sheet is sent again. */
export const initialValues = ({
  sheetData,
}: {
  sheetData: readonly (SheetValue | null)[] | null;
}): InitialValue[] =>
  itemsOf(sheetData)
    .filter(({ inputType }) => inputType !== "Hidden")
    .map(({ title, inputType, value }) => ({
      title: title ?? "",
      value: isList(inputType) ? value : plainText(value),
    }));
