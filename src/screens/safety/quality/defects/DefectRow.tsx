import { useNavigation } from "@/core/navigation/context";
import { QualityRow } from "../QualityRow";
import { raiseProblem } from "../raiseProblem";

interface Props {
  defect: { id: string | null; info: string | null };
}

/** A common defect: a tap shows what is done against it. */
export function DefectRow({ defect: { id, info } }: Props) {
  const navigation = useNavigation();
  return (
    <QualityRow
      text={info}
      onPress={() => navigation.navigate("CommonProblemDetail", { id: id ?? "" })}
      onRaise={() => raiseProblem(navigation, { desc: info })}
    />
  );
}
