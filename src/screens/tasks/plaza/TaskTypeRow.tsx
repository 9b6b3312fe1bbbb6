import { useEffect, useRef, useState } from "react";
import { PanelSelect } from "@/components/form";
import { loadChoices } from "@/components/record/loadChoices";
import { useNavigation } from "@/core/navigation/context";
import { type EnumEntry, getListLabel } from "@/core/utils/lists";

interface Props {
  /** What the page says on which the type is chosen. */
  title: string;
  /** The types to choose from. */
  read: () => Promise<readonly EnumEntry[]>;
  value: string;
  onChange: (taskTypeKey: string) => void;
}

/** What a task is about. Types that didn't arrive with the form are read at the press. */
export function TaskTypeRow({ title, read, value, onChange }: Props) {
  const navigation = useNavigation();
  const [types, setTypes] = useState<readonly EnumEntry[]>([]);
  const reading = useRef(read);
  useEffect(() => {
    reading.current().then(setTypes, () => {});
  }, []);
  const choose = async () => {
    let datasource = types;
    const readAgain = async () => {
      datasource = await read();
      setTypes(datasource);
    };
    if (types.length === 0 && !(await loadChoices(readAgain))) return;
    navigation.navigate("CommonPage", {
      title,
      type: "selectSingleType",
      value,
      datasource,
      onPress: (type: EnumEntry) => onChange(String(type.value)),
    });
  };
  return (
    <PanelSelect title="任务类型" required value={getListLabel(value, types)} onPress={choose} />
  );
}
