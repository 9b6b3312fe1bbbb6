/*
 * Lets the user pick one period from a list handed over in the route params, or set two days by
 * hand. The choice and the days are held here until the header button is pressed; then both go to
 * the confirm callback and the screen closes. Leaving in another way reports nothing.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { useHeaderAction } from "@/components/chrome";
import { rowStyles } from "@/components/form/rowStyles";
import { CheckRadio } from "@/components/list";
import { EmptyView } from "@/components/loading";
import type { ScreenProps } from "@/core/navigation/navigation";
import { getDayTime } from "@/core/utils/dates";
import { isBackwards } from "@/core/utils/periods";
import { showToast } from "@/platform/toast";
import { TwoDays } from "./DaysLink";

/** Chooses a named period, or the days of one. */
export default function SelectDateBoard({ navigation, params }: ScreenProps<"SelectDateBoard">) {
  const { datasource = [], confirm } = params;
  const [value, setValue] = useState(params.value);
  // Earlier days are taken up only if the days entry was the chosen one and has a start. With
  // ["2026-12-01", ""] the end becomes today; otherwise both days are today.
  const [days, setDays] = useState(() => {
    const today = getDayTime(0);
    const [start, end] = datasource.find((entry) => entry.value === "")?.date ?? [];
    return params.value === "" && start
      ? { startDate: start, endDate: end || today }
      : { startDate: today, endDate: today };
  });
  useHeaderAction(navigation, "确定", () => {
    if (value === "" && isBackwards(days.startDate, days.endDate)) {
      return showToast("开始时间不能大于结束时间");
    }
    // The days go along even when a named period was chosen, so the receiver has to look at value
    // first.
    confirm?.({ value: value ?? "", ...days });
    navigation.goBack();
  });
  // This return has to stay below the hooks, which React needs to run in the same order on every
  // render.
  if (datasource.length === 0) return <EmptyView />;
  return (
    <>
      {datasource.map((entry) => (
        <CheckRadio
          key={entry.value}
          type="circle"
          title={entry.label}
          checked={entry.value === value}
          containerStyle={[rowStyles.frame, rowStyles.line]}
          onPress={() => setValue(entry.value)}
          after={
            entry.value === "" && (
              <View style={styles.days}>
                <TwoDays
                  days={days}
                  onChange={(next) => {
                    // Changing a day also selects the entry it belongs to; otherwise a named
                    // period would stay checked and the new days would have no effect.
                    setValue("");
                    setDays(next);
                  }}
                />
              </View>
            )
          }
        />
      ))}
    </>
  );
}

const styles = StyleSheet.create({
  days: { flex: 1, alignItems: "flex-end" },
});
