/*
 * Adapts the shared danger picker to a single choice: selectedId becomes a list of one or none,
 * and cb receives the pressed danger directly.
 */
import { useMemo } from "react";
import type { ScreenProps } from "@/core/navigation/navigation";
import SelectDangerSource from "@/screens/pickers/dangers/SelectDangerSource";

/** Hands over one danger source of the project. */
export default function DangerSource({ navigation, params }: ScreenProps<"DangerSource">) {
  const { selectedId, cb } = params;
  const dangerIds = useMemo(() => (selectedId ? [selectedId] : []), [selectedId]);
  return <SelectDangerSource navigation={navigation} params={{ dangerIds, pressDanger: cb }} />;
}
