import { useMemo } from "react";
import type { ScreenProps } from "@/core/navigation/navigation";
import SelectDangerSource from "@/screens/pickers/dangers/SelectDangerSource";

/** Hands over one danger source of the project, and closes. */
export default function DangerSource({ navigation, params }: ScreenProps<"DangerSource">) {
  const { selectedId, cb } = params;
  const choice = useMemo(
    () => ({
      dangerIds: selectedId ? [selectedId] : [],
      pressDanger: (source: Parameters<NonNullable<typeof cb>>[0]) => {
        cb?.(source);
        navigation.goBack();
      },
    }),
    [selectedId, cb, navigation],
  );
  return <SelectDangerSource navigation={navigation} params={choice} />;
}
