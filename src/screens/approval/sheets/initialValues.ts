import { getFileParams } from "@/core/utils/files";
import type { InitialValue } from "../routes";
import { addressesOf } from "./pictures";
import { listOf, plainText, type SheetValue } from "./sheetText";

const listTypes = ["MultiSelect", "DepartSelect", "StaffSelect", "File", "ProjectSelect"];

function valueOfForm({ inputType, value }: SheetValue): unknown {
  if (listTypes.includes(inputType ?? "")) return listOf(value);
  if (inputType === "Picture") {
    return addressesOf(value).map((uri) => ({
      fileName: getFileParams(uri).name,
      fileType: "Pic",
      uri,
    }));
  }
  return plainText(value);
}

/** What the form starts with when a sheet is sent again. */
export const initialValues = ({
  sheetData,
}: {
  sheetData: readonly (SheetValue | null)[] | null;
}): InitialValue[] =>
  (sheetData ?? [])
    .filter((item) => item !== null)
    .filter(({ inputType }) => inputType !== "Hidden")
    .map((item) => ({ title: item.title ?? "", value: valueOfForm(item) }));
