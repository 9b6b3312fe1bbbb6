/*
 * Shows a status by its label and, on a press, opens a sheet with the labels of
 * ContractSectionStatusMap. The row keeps no status of its own: the choice goes to the caller, who
 * passes the new value back in.
 */
import { useRef } from "react";
import { ActionSheet, type ActionSheetRef } from "@/components/chrome";
import { PanelSelect } from "@/components/form";
import { ContractSectionStatusMap } from "@/components/maps";
import { getListLabel } from "@/core/utils/lists";

interface Props {
  value?: string | null;
  /**
   * Gets the value at the pressed index, so the sheet must list the labels in the map's own order;
   * an index outside the map gives an empty string.
   */
  onChange: (status: string) => void;
}

/** How far the work on a section or a unit project is. */
export function StatusRow({ value, onChange }: Props) {
  const sheet = useRef<ActionSheetRef>(null);
  return (
    <>
      <PanelSelect
        title="状态"
        value={getListLabel(value, ContractSectionStatusMap)}
        onPress={() => sheet.current?.show()}
      />
      <ActionSheet
        ref={sheet}
        options={ContractSectionStatusMap.map(({ label }) => label)}
        onPress={(index) => onChange(ContractSectionStatusMap[index]?.value ?? "")}
      />
    </>
  );
}
