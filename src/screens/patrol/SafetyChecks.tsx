/*
 * Lists the safety checks of a work face behind a switch and lets the user add, edit and remove
 * them. Adding and editing open the `CheckItemSafety` page with a callback; the check it returns
 * is put into the face through `change`. The list is kept in `face` and not here, and a check is
 * addressed by its position, as it has no id.
 */
import { Pressable, StyleSheet, View } from "react-native";
import { CustomText, RemoveButton, rowActions } from "@/components/basic";
import { RowArrow } from "@/components/form/FormRow";
import { rowStyles } from "@/components/form/rowStyles";
import type { UploadItem } from "@/components/media";
import { AddLine, askToDelete } from "@/components/record";
import { useNavigation } from "@/core/navigation/context";
import type { RouteParams } from "@/core/navigation/navigation";
import type { ProjectScope } from "@/core/session/scope";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { CheckSwitch } from "./CheckSwitch";
import type { SafetyCheck } from "./safetyCheck";
import { levelLabel } from "./safetyCheck";
import type { ChangeFace, WorkFace } from "./workFace";

interface Props {
  face: WorkFace;
  change: ChangeFace;
  scope: ProjectScope;
  quickPic?: readonly UploadItem[];
}

/** The danger sources that were looked at on a work face, each checked on a page of its own. */
export function SafetyChecks({ face, change, scope, quickPic }: Props) {
  const navigation = useNavigation();
  const { isSafetyCheck, safetyCheckPoint: checks } = face;

  // Adding and editing share this call and differ in the callback and in `checkItem`, which is
  // left out for a new check. The callback runs later, so both build on the list that `change`
  // passes in and not on the one from this render.
  const open = (cb: RouteParams["CheckItemSafety"]["cb"], checkItem?: SafetyCheck) =>
    navigation.navigate("CheckItemSafety", { checkItem, isEdit: true, scope, quickPic, cb });
  // Turns the switch on in the same change that appends the check, so the first check and the open
  // section arrive together.
  const add = () =>
    open((check) =>
      change(({ safetyCheckPoint }) => ({
        isSafetyCheck: true,
        safetyCheckPoint: [...safetyCheckPoint, check],
      })),
    );
  // Puts the returned check where the old one stood and keeps the order. `with` throws a
  // RangeError for a position past the end, so the list must not get shorter while the page is
  // open.
  const edit = (old: SafetyCheck, index: number) =>
    open(
      (check) =>
        change(({ safetyCheckPoint }) => ({
          safetyCheckPoint: safetyCheckPoint.with(index, check),
        })),
      old,
    );
  // Goes by position because two checks may look alike. Removing 1 from three checks keeps those
  // at 0 and 2, and the last one moves up to 1.
  const remove = (index: number) =>
    change(({ safetyCheckPoint }) => ({
      safetyCheckPoint: safetyCheckPoint.filter((_, at) => at !== index),
    }));

  return (
    <>
      <CheckSwitch
        title="安全检查"
        isOn={isSafetyCheck}
        isFilled={checks.length > 0}
        // Without a danger source there is no check: backing out of the page leaves it off.
        onStart={() => (checks.length > 0 ? change(() => ({ isSafetyCheck: true })) : add())}
        onClear={() => change(() => ({ isSafetyCheck: false, safetyCheckPoint: [] }))}
      />
      {isSafetyCheck && (
        <>
          {checks.map((check, index) => (
            <CheckLine
              // biome-ignore lint/suspicious/noArrayIndexKey: checks have no id
              key={index}
              check={check}
              onPress={() => edit(check, index)}
              onDelete={() => askToDelete(() => remove(index))}
            />
          ))}
          <AddLine text="危险源" onPress={add} />
        </>
      )}
    </>
  );
}

interface LineProps {
  check: SafetyCheck;
  onPress: () => void;
  onDelete: () => void;
}

/**
 * The line doesn't ask before deleting; `onDelete` must bring the question along, as the list does
 * with `askToDelete`. It is passed to the button and to `rowActions`, so both ways act alike.
 */
function CheckLine({ check, onPress, onDelete }: LineProps) {
  // Just an explicit true passes; a point without a verdict is counted with the problems. Points
  // of true, false and null give 1 passed and 2 problems.
  const passed = check.point.filter((point) => point.isPass === true).length;
  return (
    <Pressable
      accessibilityRole="button"
      style={[rowStyles.frame, styles.line]}
      onPress={onPress}
      {...rowActions({ 删除危险源: onDelete })}
    >
      <RemoveButton label="删除危险源" onPress={onDelete} />
      <View style={styles.texts}>
        <CustomText numberOfLines={1} selectable={false} style={rowStyles.text}>
          {check.hiddenTypeName}
        </CustomText>
        <CustomText selectable={false} style={styles.counts}>
          合格项({passed}){"  "}问题项({check.point.length - passed})
        </CustomText>
      </View>
      <CustomText selectable={false} style={styles.counts}>
        {levelLabel(check.hiddenDangerLevel)}
      </CustomText>
      <RowArrow />
    </Pressable>
  );
}

/**
 * `texts` takes the width that is left in the row, so a long name is cut to its one line while the
 * level and the arrow keep their room.
 */
const styles = StyleSheet.create({
  line: {
    minHeight: getPixel(60),
    flexDirection: "row",
    alignItems: "center",
    gap: getPixel(10),
    paddingVertical: getPixel(8),
  },
  texts: { flex: 1, minWidth: 0, gap: getPixel(4) },
  counts: { fontSize: getPixel(13), color: colors.textSecond },
});
