import { type ReactNode, useEffect, useLayoutEffect, useState } from "react";
import { TimeLoadingForPage, useLoad } from "@/components/loading";
import { useNavigation } from "@/core/navigation/context";
import { PeriodBar } from "./PeriodBar";
import type { DateRange, RangeType } from "./periods";
import statisticsStore from "./StatisticsStore";

interface Props<T> {
  /** Reads the figures of the shared period. */
  read: () => Promise<T>;
  children: (figures: T) => ReactNode;
}

interface Shown {
  rangeType: RangeType;
  dateRange: DateRange;
}

/** The figures of a week or month under the bar that changes it; at first, those of today's. */
export function PeriodFigures<T>({ read, children }: Props<T>) {
  const navigation = useNavigation();
  const [shown, setShown] = useState<Shown>();
  const [round, setRound] = useState(0);

  const show = (move: () => void) => {
    move();
    const { rangeType, dateRange } = statisticsStore;
    setShown({ rangeType, dateRange });
    setRound((last) => last + 1);
  };

  // biome-ignore lint/correctness/useExhaustiveDependencies: when it opens, not again
  useLayoutEffect(() => show(() => statisticsStore.resetCurrDate()), []);
  useEffect(
    () =>
      // A staff member's own figures, opened above these, have moved the shared period.
      navigation.addListener("focus", () => {
        if (shown) statisticsStore.setState(shown);
      }),
    [navigation, shown],
  );

  return (
    shown && (
      <Period key={round} {...shown} show={show} read={read}>
        {children}
      </Period>
    )
  );
}

type PeriodProps<T> = Props<T> & Shown & { show: (move: () => void) => void };

/** One period, which loads for itself. */
function Period<T>({ read, children, ...bar }: PeriodProps<T>) {
  const { data, frame } = useLoad(read);
  return (
    <TimeLoadingForPage {...frame}>
      <PeriodBar {...bar} />
      {data !== undefined && children(data)}
    </TimeLoadingForPage>
  );
}
