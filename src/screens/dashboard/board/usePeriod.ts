/*
 * Keeps a block's chosen period in state, starting with all time, and opens `SelectDateBoard` to
 * change it. A named type resets both dates to empty, while an empty type takes the days handed
 * back.
 */
import { useState } from "react";
import { useNavigation } from "@/core/navigation/context";
import { allTime, periodChoices } from "./periods";

/** Lets the user choose the period of a block. */
export function usePeriod(types: readonly string[]) {
  const navigation = useNavigation();
  const [period, setPeriod] = useState(allTime);
  const choose = () =>
    navigation.navigate("SelectDateBoard", {
      title: "过滤条件",
      value: period.type,
      datasource: periodChoices(types, period),
      confirm: ({ value, startDate, endDate }) =>
        setPeriod(value ? { ...allTime, type: value } : { type: "", startDate, endDate }),
    });
  return { period, choose, subject: JSON.stringify(period) };
}
