import type { ReactNode } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { CustomText, FontIcon, type GlyphName, StateOf, StateText } from "@/components/basic";
import { PanelButtonCell } from "@/components/form";
import { SectionStatusMap } from "@/components/maps";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { planText, progressOf, tintOf } from "./phaseWork";
import type { PackageDoc, PhaseWork } from "./SectionWorkStore";

interface ItemProps {
  name: string | null | undefined;
  tag?: string;
  time?: string | null;
  person?: string | null;
  /** At the right of the first line, or of the second. */
  state?: ReactNode;
  verdict?: ReactNode;
  tint?: string;
  onPress: () => void;
}

interface NoteProps {
  icon: GlyphName;
  text?: string | null;
  /** Never cut short for what stands beside it. */
  whole?: boolean;
}

const Note = ({ icon, text, whole }: NoteProps) =>
  text ? (
    <View style={[styles.note, whole && styles.whole]}>
      <FontIcon name={icon} size={getPixel(13)} color={colors.textHint} />
      <CustomText numberOfLines={1} selectable={false} style={styles.noteText}>
        {text}
      </CustomText>
    </View>
  ) : null;

const Item = ({ name, tag, time, person, state, verdict, tint, onPress }: ItemProps) => (
  <Pressable accessibilityRole="button" style={styles.item} onPress={onPress}>
    <View style={[styles.card, tint !== undefined && { backgroundColor: tint }]}>
      <View style={styles.line}>
        <CustomText numberOfLines={1} selectable={false} style={styles.name}>
          {name}
        </CustomText>
        {tag && <PanelButtonCell text={tag} />}
        <View style={styles.space} />
        {state}
      </View>
      <View style={styles.line}>
        <Note whole icon="jieduangongzuo_time" text={time} />
        <Note icon="jieduangongzuo_person" text={person} />
        <View style={styles.space} />
        {verdict}
      </View>
    </View>
  </Pressable>
);

const ProgressBar = ({ percent }: { percent: number }) => (
  <View style={styles.progress}>
    <View style={styles.track}>
      <View style={[styles.filled, { width: `${Math.min(percent, 100)}%` }]} />
    </View>
    <CustomText selectable={false} style={styles.percent}>
      {percent}%
    </CustomText>
  </View>
);

/** A phase of the work, or one of its work packages. */
export function SectionItem({ work, onPress }: { work: PhaseWork; onPress: () => void }) {
  const progress = progressOf(work);
  return (
    <Item
      name={work.name}
      tag={work.isWorkPackage ? "工作包" : undefined}
      time={planText(work)}
      person={work.principalMember?.name}
      tint={tintOf(work.status)}
      onPress={onPress}
      state={
        progress &&
        ("text" in progress ? (
          <StateText color={progress.color}>{progress.text}</StateText>
        ) : (
          <ProgressBar percent={progress.percent} />
        ))
      }
    />
  );
}

/** A document of a work package. */
export const SectionDocItem = ({ doc, onPress }: { doc: PackageDoc; onPress: () => void }) => (
  <Item
    name={doc.file?.fileName}
    time={doc.uploadTime}
    person={doc.submitMember?.name}
    onPress={onPress}
    verdict={<StateOf value={doc.statusNew} map={SectionStatusMap} />}
  />
);

const styles = StyleSheet.create({
  item: { borderBottomWidth: 1, borderColor: colors.line, backgroundColor: colors.white },
  card: { gap: getPixel(8), paddingHorizontal: getPixel(16), paddingVertical: getPixel(14) },
  line: { flexDirection: "row", alignItems: "center", gap: getPixel(10) },
  name: { flexShrink: 1, fontSize: getPixel(16), color: colors.title },
  space: { flex: 1 },
  note: { flexShrink: 1, flexDirection: "row", alignItems: "center", gap: getPixel(4) },
  whole: { flexShrink: 0 },
  noteText: { flexShrink: 1, fontSize: getPixel(13), color: colors.textSecond },
  progress: { flexDirection: "row", alignItems: "center", gap: getPixel(6) },
  track: {
    width: getPixel(60),
    height: getPixel(6),
    overflow: "hidden",
    borderRadius: getPixel(3),
    backgroundColor: colors.white,
  },
  filled: { height: "100%", borderRadius: getPixel(3), backgroundColor: colors.accent },
  percent: {
    minWidth: getPixel(32),
    fontSize: getPixel(12),
    textAlign: "right",
    color: colors.textSecond,
  },
});
