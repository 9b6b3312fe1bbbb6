/*
 * Shows the stages of a work as a numbered timeline in which a stage is done, open or waiting. The
 * states are derived from the sign-offs in the loaded stages, and a row draws its button, its
 * record or neither by them. Pressing leads to MutateFlow, which signs the stage off or corrects
 * it. Without a member id in the scope the rows get no handler and can only be read.
 */
import { FlatList, StyleSheet, View } from "react-native";
import { CustomText, PressableText } from "@/components/basic";
import { PanelButtonCell } from "@/components/form";
import { LocalLoading, useLoad } from "@/components/loading";
import { itemsOf } from "@/core/data/graphql";
import { useNavigation } from "@/core/navigation/context";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { type StageState, stageStates } from "./stageStates";
import workStore, { type Stage } from "./WorkDetailStore";
import type { WorkTabProps } from "./workTab";

/** The stages of a dangerous work, to be signed off one after the other. */
export function WorkStages({ id, scope }: WorkTabProps) {
  const navigation = useNavigation();
  // The order of the answer carries meaning: number, connector and state all go by position.
  // Sorting or filtering the stages here would change which of them are open.
  const { data, frame } = useLoad(async () =>
    itemsOf((await workStore.getDangerousEngineerDetail(id))?.processes),
  );
  // Until the load is through there is no data, and the empty list keeps the code below working.
  const stages = data ?? [];
  // Worked out for the whole list at once, as a state depends on the stage before. With only the
  // first of three signed off, the states are done, open, waiting.
  const states = stageStates(stages);
  // A `checkMember` marks a stage as signed off, here as in stageStates. Its time and remark then
  // go along, and `isEdit` has MutateFlow send a correction. Otherwise the spread adds nothing,
  // and the form starts with the present time and an empty remark.
  const open = (stage: Stage) =>
    navigation.navigate("MutateFlow", {
      title: stage.name ?? "",
      processId: stage.id ?? "",
      id,
      ...(stage.checkMember && {
        checkTime: stage.checkTime ?? "",
        remark: stage.remark ?? "",
        isEdit: true,
      }),
    });
  return (
    <LocalLoading {...frame} empty={stages.length === 0} text="当前列表为空">
      <FlatList
        data={stages}
        contentContainerStyle={styles.list}
        keyExtractor={({ id: key }) => key ?? ""}
        renderItem={({ item, index }) => (
          <StageRow
            stage={item}
            number={index + 1}
            state={states[index] ?? "waiting"}
            isLast={index === stages.length - 1}
            onPress={scope.memberId ? () => open(item) : undefined}
          />
        )}
      />
    </LocalLoading>
  );
}

/**
 * Carries, beside the stage, what only the whole list can tell: its number, its state and whether
 * another one follows.
 */
interface RowProps {
  stage: Stage;
  number: number;
  state: StageState;
  /**
   * Leaves out the connector, which would lead nowhere.
   */
  isLast: boolean;
  /** Signs it off or corrects that; only a member may. */
  onPress?: () => void;
}

/**
 * An open stage has the button to sign it off, a done one the box with its record, and a waiting
 * one only its number and name. Both button and link need `onPress` as well. The time is cut to 16
 * characters, so "2024-05-06 07:08:09" shows as "2024-05-06 07:08".
 */
function StageRow({ stage, number, state, isLast, onPress }: RowProps) {
  // Greys the circle and the name. The connector goes by "done" instead, so it is dashed below an
  // open stage too.
  const isWaiting = state === "waiting";
  return (
    <View style={styles.row}>
      <View style={styles.rail}>
        <View style={[styles.circle, isWaiting && styles.waiting]}>
          <CustomText selectable={false} style={styles.number}>
            {number}
          </CustomText>
        </View>
        {!isLast && <View style={[styles.connector, state === "done" && styles.solid]} />}
      </View>
      <View style={styles.stage}>
        <View style={styles.line}>
          <CustomText selectable={false} style={[styles.name, isWaiting && styles.faint]}>
            {stage.name}
          </CustomText>
          {state === "open" && onPress && (
            <PanelButtonCell
              text="完成"
              isSolid
              color={colors.accent}
              height={28}
              width={60}
              onPress={onPress}
            />
          )}
        </View>
        {state === "done" && (
          <View style={styles.box}>
            <View style={styles.line}>
              <CustomText style={styles.note}>检查人:{stage.checkMember?.name}</CustomText>
              {onPress && (
                <PressableText textStyle={styles.link} onPress={onPress}>
                  修改
                </PressableText>
              )}
            </View>
            <CustomText style={styles.note}>完成时间:{stage.checkTime?.slice(0, 16)}</CustomText>
            <CustomText style={styles.note}>备注:{stage.remark}</CustomText>
          </View>
        )}
      </View>
    </View>
  );
}

/**
 * Shared by the rail, the circle and the line beside it. Half of it as radius makes the circle
 * round, and the same height keeps a name of one line level with its number.
 */
const SIZE = getPixel(26);

/**
 * The space between stages is padding inside `stage`, not a gap in the list: it makes the row
 * taller, and the connector, with `flex: 1`, fills that height down to the next circle. `waiting`
 * and `solid` override their base style, so they must come after it in the style arrays.
 */
const styles = StyleSheet.create({
  list: { padding: getPixel(20), backgroundColor: colors.white },
  row: { flexDirection: "row", gap: getPixel(14) },
  rail: { width: SIZE, alignItems: "center" },
  circle: {
    width: SIZE,
    height: SIZE,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: SIZE / 2,
    backgroundColor: colors.accent,
  },
  waiting: { backgroundColor: "#9AB3CC" },
  number: { fontSize: getPixel(13), color: colors.white },
  connector: { flex: 1, borderLeftWidth: 1, borderStyle: "dashed", borderColor: "#cccccc" },
  solid: { borderStyle: "solid", borderColor: colors.accent },
  stage: { flex: 1, minWidth: 0, paddingBottom: getPixel(24) },
  line: {
    minHeight: SIZE,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
  },
  name: { flex: 1, fontSize: getPixel(16), color: colors.title },
  faint: { color: "#cccccc" },
  box: {
    gap: getPixel(6),
    marginTop: getPixel(8),
    padding: getPixel(12),
    borderRadius: getPixel(4),
    backgroundColor: "#F7F9FA",
  },
  note: { fontSize: getPixel(14), lineHeight: getPixel(20), color: colors.textSecond },
  link: { fontSize: getPixel(14), color: colors.accent },
});
