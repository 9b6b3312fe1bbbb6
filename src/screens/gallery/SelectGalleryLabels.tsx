import type { ScreenProps } from "@/core/navigation/navigation";
import { MultiChoicePage } from "@/screens/pickers/MultiChoicePage";

/** Chooses any number of the project's labels, in the order in which they are tapped. */
export default function SelectGalleryLabels({
  navigation,
  params,
}: ScreenProps<"SelectGalleryLabels">) {
  return (
    <MultiChoicePage navigation={navigation} params={{ ...params, type: "selectMultiType" }} />
  );
}
