import { useEffect, useRef } from "react";
import type { ProblemForm } from "@/components/detail/problemForms";
import type { ScreenProps } from "@/core/navigation/navigation";

interface Named {
  id?: string;
  name: string;
}

export interface QuestionParams {
  /** The problem to change; none for a new one. */
  problem?: ProblemForm;
  index?: number;
  /** "Danger": the problem grows from a check point of a danger source. */
  source?: string;
  problemType?: string;
  showItem?: Named;
  items?: Named;
  child?: Named;
  cb?: (problem?: ProblemForm, index?: number) => void;
}

function startOf({ problem, source, ...params }: QuestionParams): ProblemForm {
  const start: ProblemForm = { dealType: "Report", hiddenDangerLevel: "General", ...problem };
  if (source !== "Danger") return start;
  const { problemType, showItem, items, child } = params;
  return {
    ...start,
    type: problemType,
    hiddenTypeId: showItem?.name,
    hiddenPoints: [`【${items?.name ?? ""}】 ${child?.name ?? ""}`],
    desc: child?.name,
  };
}

/** An older name of the problem form with its check points, for records that keep their problems. */
export default function CreatQuestion({ navigation, params }: ScreenProps<"CreatQuestion">) {
  const opened = useRef(params).current;
  useEffect(() => {
    navigation.replace("IssueFormEdit", {
      heading: opened.title ?? "问题详情",
      problemList: startOf(opened),
      problemIndex: opened.index,
      requireImage: true,
      requireBuildOrg: false,
      cb: opened.cb,
    });
  }, [navigation, opened]);
  return null;
}
