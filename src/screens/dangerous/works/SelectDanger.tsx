import type { ScreenProps } from "@/core/navigation/navigation";
import SelectEngineer from "./SelectEngineer";

const confirm = () => {};

/** The project's dangerous works to look through; a choice is only ticked, nobody waits for it. */
export default function SelectDanger({ navigation }: ScreenProps<"SelectDanger">) {
  return <SelectEngineer navigation={navigation} params={{ confirm }} />;
}
