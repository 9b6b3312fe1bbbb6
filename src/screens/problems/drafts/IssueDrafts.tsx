import type { ScreenProps } from "@/core/navigation/navigation";
import DraftBox from "./Draft";

const onlyProblems = { draftType: "Problem" };

/** The draft box as far as it holds problems. */
export default function IssueDrafts({ navigation }: ScreenProps<"IssueDrafts">) {
  return <DraftBox navigation={navigation} params={onlyProblems} />;
}
