/*
 * Reuses the general draft box with problems as the only kind and its own wording.
 */
import type { ScreenProps } from "@/core/navigation/navigation";
import DraftBox from "./Draft";
import { draftKinds } from "./draftKinds";

/**
 * Names no project, so DraftBox falls back to the app's current one.
 */
const onlyProblems = { draftType: "Problem" };
const kinds = draftKinds.filter(({ value }) => value === onlyProblems.draftType);

/** The draft box as far as it holds problems. */
export default function IssueDrafts({ navigation }: ScreenProps<"IssueDrafts">) {
  return (
    <DraftBox
      navigation={navigation}
      params={onlyProblems}
      kinds={kinds}
      question="确定删除该问题草稿吗？"
      untitled="问题描述"
      emptyText="当前列表为空"
    />
  );
}
