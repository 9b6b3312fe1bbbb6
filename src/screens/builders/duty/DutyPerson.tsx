/*
 * Draws a manager for the attendance screens: DutyHead stands at the top of a single check, and
 * DutyPerson is a pressable row in the list of a day. Both use Name and the same styles, and the
 * row also turns the nested duty into a coloured state through stateOf. The present and absent
 * labels are exported so that the detail screen shows the same words and colours as the list.
 */
import { Pressable, StyleSheet, View } from "react-native";
import { CustomText, StateText } from "@/components/basic";
import { PanelButtonCell } from "@/components/form";
import { RowArrow } from "@/components/form/FormRow";
import { Avatar } from "@/components/list";
import { BuildChiefPositionType } from "@/components/maps";
import { colors } from "@/core/utils/colors";
import { getListLabel } from "@/core/utils/lists";
import { getPixel } from "@/core/utils/metrics";
import type { CheckedChief, DutyChief } from "./BuildChiefDutyStore";

/**
 * A missing duty means that no check is stored, which is kept apart from a check that found the
 * manager absent. Once there is a duty, a null isDuty counts as absent, just as false does. The
 * two constants stand below this function, which works because it runs only when a row is drawn,
 * after the module has loaded.
 */
const stateOf = (duty: CheckedChief["duty"]) => {
  if (!duty) return { text: "未检查", color: colors.accent };
  return duty.isDuty ? present : absent;
};
export const present = { text: "出勤", color: colors.green };
export const absent = { text: "缺勤", color: colors.deepOrange };

interface HeadProps {
  /**
   * May be missing while a check is still loading; the head is then drawn without a name.
   */
  chief?: DutyChief | null;
  /** Stands behind the position. */
  builder?: string | null;
}

/**
 * Shared by the head and the row, so the badge for isThree looks the same in both. Null and false
 * both leave the badge out.
 */
const Name = ({ chief }: { chief?: DutyChief | null }) => (
  <View style={styles.line}>
    <CustomText numberOfLines={1} selectable={false} style={styles.name}>
      {chief?.name}
    </CustomText>
    {chief?.isThree && <PanelButtonCell text="三类" color={colors.accent} />}
  </View>
);

/** The manager whom a check is about. */
export const DutyHead = ({ chief, builder }: HeadProps) => (
  <View style={styles.row}>
    <Avatar name={chief?.name} size={40} />
    <View style={styles.texts}>
      <Name chief={chief} />
      <CustomText numberOfLines={1} style={styles.note}>
        {getListLabel(chief?.position, BuildChiefPositionType)}
        {builder ? ` · ${builder}` : ""}
      </CustomText>
    </View>
  </View>
);

/** A manager in the list of one day's checks. */
export function DutyPerson({ item, press }: { item: CheckedChief; press: () => void }) {
  const state = stateOf(item.duty);
  // Undefined without a duty or without a verifier, and the row then shows the company alone.
  const verifier = item.duty?.verifier?.name;
  return (
    <Pressable accessibilityRole="button" style={styles.row} onPress={press}>
      <Avatar name={item.name} size={40} />
      <View style={styles.texts}>
        <Name chief={item} />
        <CustomText numberOfLines={1} selectable={false} style={styles.note}>
          {getListLabel(item.position, BuildChiefPositionType)}
        </CustomText>
        <View style={[styles.line, styles.wrapping]}>
          <CustomText numberOfLines={1} selectable={false} style={[styles.note, styles.builder]}>
            {item.buildOrg?.companyName}
          </CustomText>
          {verifier && (
            <CustomText selectable={false} style={styles.note}>
              核查人: {verifier}
            </CustomText>
          )}
        </View>
      </View>
      <StateText color={state.color}>{state.text}</StateText>
      <RowArrow />
    </Pressable>
  );
}

/**
 * The texts column takes the width left between the avatar and the state, and minWidth 0 lets it
 * shrink so that long text is cut instead of pushing the state and arrow aside. The wrapping line
 * moves the verifier below the company when both do not fit.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    gap: getPixel(12),
    paddingHorizontal: getPixel(20),
    paddingVertical: getPixel(12),
    borderBottomWidth: 1,
    borderColor: colors.line,
    backgroundColor: colors.white,
  },
  texts: { flex: 1, minWidth: 0, gap: getPixel(4) },
  line: { flexDirection: "row", alignItems: "center", gap: getPixel(8) },
  name: { fontSize: getPixel(16), color: colors.title },
  note: { fontSize: getPixel(13), color: colors.textSecond },
  wrapping: { flexWrap: "wrap", rowGap: getPixel(4) },
  builder: { flexShrink: 1 },
});
