/*
 * Shows the checks it was given as radio rows and returns the whole list with its verdicts through
 * `cb`. The verdicts are held by `useForm` until the user confirms.
 */
import { PanelRadio, PanelTitle, passedOrNot } from "@/components/form";
import { EmptyView } from "@/components/loading";
import { EditorPage } from "@/components/record";
import { useForm } from "@/components/record/useForm";
import type { ScreenProps } from "@/core/navigation/navigation";

export interface CheckedEntry {
  desc: string;
  isPass?: boolean | null;
}

/** Gives each of a list of safety checks its verdict. */
export default function SafeChecking({ navigation, params }: ScreenProps<"SafeChecking">) {
  const { datasource = [], cb } = params;
  // Checks are known by their position alone, so the order must stay the same. `with` copies the
  // array, which leaves the caller's `datasource` unchanged.
  const [checks, change] = useForm(navigation, datasource);
  // No verdict is demanded, so entries can go back with `isPass` still null or absent. This is the
  // one place that calls `cb`.
  const submit = () => {
    cb?.(checks);
    navigation.goBack();
  };
  return (
    <EditorPage text="确定" onSubmit={submit}>
      {checks.length === 0 ? <EmptyView /> : <PanelTitle text="隐患检查项" />}
      {checks.map((check, index) => (
        <PanelRadio
          key={String(index)}
          title={check.desc}
          radioLayout="col"
          radioOptions={passedOrNot}
          value={check.isPass}
          change={(isPass) => change((now) => now.with(index, { ...check, isPass }))}
        />
      ))}
    </EditorPage>
  );
}
