import { useNavigation } from "@/core/navigation/context";
import { ChoiceRow, Forward } from "../ChoiceRow";

/** A check point as a choice needs it; those of a search's nodes carry no more. */
export interface ChosenPoint {
  id: string | null;
  name: string | null;
  pointId: string | null;
  /** A main-control item. */
  isMaster?: boolean | null;
}

export interface Choice {
  selected: readonly ChosenPoint[];
  toggle: (point: ChosenPoint) => void;
}

interface Props {
  point: ChosenPoint;
  /** Left out, points can only be read. */
  choice?: Choice;
  lines?: number;
}

/** A check point: a tap opens its standard, a tap on the mark chooses it. */
export function PointRow({ point, choice, lines }: Props) {
  const navigation = useNavigation();
  return (
    <ChoiceRow
      text={point.name}
      lines={lines}
      mark={choice && "round"}
      chosen={choice?.selected.some(({ id }) => id === point.id)}
      onMark={choice && (() => choice.toggle(point))}
      onPress={() => navigation.push("CheckCriteria", { id: point.id })}
    >
      <Forward />
    </ChoiceRow>
  );
}
