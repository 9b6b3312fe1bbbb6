/*
 * Edits one work face on a page of its own and hands it back through cb with the index it came
 * with. A failed check keeps the page open, and cb isn't called.
 */
import { EditorPage, passes } from "@/components/record";
import { useForm } from "@/components/record/useForm";
import type { ScreenProps } from "@/core/navigation/navigation";
import { WorkFaceForm } from "./WorkFaceForm";
import { workFaceChecks } from "./workFace";

/** One work face of a patrol that has several. */
export default function MultiScope({ navigation, params }: ScreenProps<"MultiScope">) {
  const { itemForm, itemIndex, scope, cb } = params;
  const [face, change] = useForm(navigation, itemForm);
  const submit = () => {
    if (!passes(workFaceChecks(face))) return;
    cb(face, itemIndex);
    navigation.goBack();
  };
  return (
    <EditorPage text="完成" onSubmit={submit}>
      <WorkFaceForm face={face} change={change} scope={scope} quickPic={params.quickPic} />
    </EditorPage>
  );
}
