/*
 * Lists the unit projects of a project in one status and hands the tapped one to the opener. The
 * chosen index into `statuses` gives both the label in the bar and the status in the request. The
 * bar opens an action sheet that sets this index, and the list is loaded for the status that
 * results.
 */
import { useRef, useState } from "react";
import { FlatList, Pressable, StyleSheet } from "react-native";
import { CustomText, FontIcon } from "@/components/basic";
import { ActionSheet, type ActionSheetRef } from "@/components/chrome";
import { rowStyles } from "@/components/form/rowStyles";
import { LocalLoading, useLoad } from "@/components/loading";
import decomposition from "@/components/record/ProjectDecompositionStore";
import type { ScreenProps } from "@/core/navigation/navigation";
import appStore from "@/core/session/AppStore";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { statuses } from "@/screens/pickers/breakdown/BreakdownPickStore";

/**
 * A position in `statuses`, and also the sheet's cancelIndex, so the order of that list must not
 * change without this number.
 */
const ALL = 0;
/**
 * The position in `statuses` that the page starts with.
 */
const AT_WORK = 2;

/** Chooses one of a project's unit projects, at first among those at work. */
export default function ChooseBreakdownEngineer({
  navigation,
  params,
}: ScreenProps<"ChooseBreakdownEngineer">) {
  // The session's project stands in only when projectId is left out; an empty string would be used
  // as it is.
  const { projectId = appStore.projectId, value, onPress } = params;
  const [chosen, setChosen] = useState(AT_WORK);
  const sheet = useRef<ActionSheetRef>(null);
  // An index outside `statuses` gives an empty label and status instead of failing on undefined.
  const { label, status } = statuses[chosen] ?? { label: "", status: "" };
  // The status is given as the second argument too, beside its use in the request; the two have to
  // stay in step.
  const { data, frame } = useLoad(
    () => decomposition.getBreakdownEngineersList({ projectId, status, breakType: "Unit" }),
    status,
  );

  // Until there is data the bar counts 0, yet the list does not count as empty, because undefined
  // === 0 is false.
  return (
    <>
      <Pressable
        accessibilityRole="button"
        style={styles.bar}
        onPress={() => sheet.current?.show()}
      >
        <CustomText selectable={false} style={styles.state}>
          {label}({data?.length ?? 0})
        </CustomText>
        <FontIcon name="dwgc_qiehuan" size={getPixel(16)} color={colors.accent} />
      </Pressable>
      <LocalLoading {...frame} empty={data?.length === 0} text="暂无单位工程">
        <FlatList
          data={data}
          keyExtractor={(unit) => unit.id ?? ""}
          renderItem={({ item: { id, name } }) => {
            // Without the test of `value`, a unit that has no id would look chosen when nothing is
            // chosen.
            const isChosen = Boolean(value) && id === value;
            return (
              <Pressable
                accessibilityRole="radio"
                aria-checked={isChosen}
                style={[rowStyles.frame, rowStyles.line]}
                onPress={() => {
                  // The opener gets id and name together, since chooseUnit stores both. Tapping
                  // the unit already chosen reports it again.
                  onPress({ id: id ?? "", name: name ?? "" });
                  navigation.goBack();
                }}
              >
                <CustomText
                  numberOfLines={1}
                  selectable={false}
                  style={[rowStyles.text, styles.name, isChosen && styles.chosen]}
                >
                  {name}
                </CustomText>
                {isChosen && <FontIcon name="duigou" size={getPixel(16)} color={colors.accent} />}
              </Pressable>
            );
          }}
        />
      </LocalLoading>
      <ActionSheet
        ref={sheet}
        options={statuses.map((entry) => entry.label)}
        cancelIndex={ALL}
        onPress={setChosen}
      />
    </>
  );
}

/**
 * `flex: 1` with `minWidth: 0` lets a long name shrink to one line and leaves room for the tick.
 */
const styles = StyleSheet.create({
  bar: {
    height: getPixel(44),
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    paddingHorizontal: getPixel(20),
  },
  state: { fontSize: getPixel(14), color: colors.textSecond },
  name: { flex: 1, minWidth: 0 },
  chosen: { color: colors.accent },
});
