/*
 * Lists kinds of danger for a single choice; a tap opens CheckPointAdd for that danger, and its
 * answer goes to the opener's cb together with the danger before this page goes back.
 */
import { SingleChoiceList } from "@/components/list";
import type { ScreenProps } from "@/core/navigation/navigation";
import type { ClassedDanger } from "../issueParams";

/** Chooses a kind of danger, then the check points of it that make a problem. */
export default function GetDangerClass({ navigation, params }: ScreenProps<"GetDangerClass">) {
  const { datasource = [], value, idField = "value", label = "label", cb } = params;
  const choose = (danger: ClassedDanger) =>
    navigation.navigate("CheckPointAdd", {
      type: "select",
      hiddenDangers: danger,
      // The page goes back even when the opener gave no cb.
      cb: (choice) => {
        cb?.(danger, choice);
        navigation.goBack();
      },
    });
  return (
    <SingleChoiceList
      datasource={datasource}
      value={value}
      idField={idField}
      label={label}
      onPress={choose}
    />
  );
}
