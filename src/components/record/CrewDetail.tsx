/*
 * Shows a stored crew read-only, as counts with their breakdown in lines below. The two people
 * counts come from their own stored numbers and needn't match the parts, while the machine total
 * is added up here. Missing numbers read as 0 and missing names as empty text.
 */
import { PanelDetailRow } from "@/components/detail";
import { itemsOf } from "@/core/data/graphql";
import { postOf } from "./crew";

type List<T> = readonly (T | null)[] | null;
type Counts = List<{ name: string | null; count: number | null }>;

/** People and machines as a stored record names them. */
interface Props {
  crew: {
    manageMan: number | null;
    conManager: List<{
      name: string | null;
      position: string | null;
      positionStr: string | null;
    }>;
    builderMan: number | null;
    workPerson: Counts;
    conMaterial: Counts;
  };
}

/**
 * A no-break space, so that a line can't wrap between a name and its number.
 */
const BLANK = "\u00a0";

/** A number, and under it what it is made up of. */
const CountRow = ({ label, count, parts }: { label: string; count: string; parts: string[] }) => (
  <PanelDetailRow label={label} value={[count, ...parts].join("\n")} />
);

/**
 * One line for each entry: a name "电工" with count 3 and unit "人" gives "电工: 3人".
 */
const partsOf = (counts: Counts, unit: string) =>
  itemsOf(counts).map(({ name, count }) => `${name ?? ""}:${BLANK}${count ?? 0}${unit}`);

/** Who was at work on site, and with what machines. */
export function CrewDetail({ crew }: Props) {
  const managers = itemsOf(crew.conManager).map((manager) => {
    const post = postOf(manager);
    // An empty post drops the brackets as well.
    return `${manager.name ?? ""}${post && `${BLANK}(${post})`}`;
  });
  const machines = itemsOf(crew.conMaterial);
  // Counts of 2, null and 3 make 5.
  const machineCount = machines.reduce((sum, { count }) => sum + (count ?? 0), 0);
  return (
    <>
      <CountRow label="管理人员" count={`${crew.manageMan ?? 0}人`} parts={managers} />
      <CountRow
        label="作业人员"
        count={`${crew.builderMan ?? 0}人`}
        parts={partsOf(crew.workPerson, "人")}
      />
      {machines.length > 0 && (
        <CountRow
          label="施工机械"
          count={`${machineCount}台`}
          parts={partsOf(crew.conMaterial, "台")}
        />
      )}
    </>
  );
}
