/*
 * Shows the first phases of a project as tabs, and beside them the parts of the chosen one with
 * their progress. Phases and parts come from the same store call, which takes the id of a parent:
 * first the top, then the phase. The parts are loaded by a component of their own, so they can
 * wait, fail and be retried while the tabs stay usable. A part's state is worked out from its
 * progress and, for work packages, from its status too.
 */
import { useState } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { CustomText, PressableText } from "@/components/basic";
import { useLoad } from "@/components/loading";
import { useNavigation } from "@/core/navigation/context";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import sectionWorkStore, { type PhaseWork } from "@/screens/journal/phase/SectionWorkStore";
import { BoardBlock, Nothing } from "./BoardBlock";

/**
 * Limits both the tabs and the parts beneath a phase; whatever comes after the fifth is left out.
 */
const SHOWN = 5;
/**
 * Passed as the parent id to get the phases themselves, where Parts passes the id of a phase.
 */
const TOP = "0";

/**
 * Only "running" has no text, because stateOf fills in its percentage.
 */
const states = {
  running: { color: colors.green, track: "#E0F7EF" },
  done: { color: colors.accent, track: "#E3F4FF", text: "已完成" },
  waiting: { color: colors.amber, track: "#FFF4DC", text: "未开始" },
};

/** How far a part of the work is; packages of work say so themselves. */
function stateOf({ isWorkPackage, status, progress }: PhaseWork) {
  // Missing progress counts as 0, which for anything but a work package means that it is waiting.
  const share = progress ?? 0;
  // Cut, not rounded, so unfinished work never reads as complete: 99.6 gives "99%".
  const text = `${Math.trunc(share)}%`;
  const running = { ...states.running, text };
  // This has to come before the tests on progress. A package that is under way at 0 shows "0%" and
  // not "未开始", and one at 100 still counts as running.
  if (isWorkPackage && status === "OnGoing") return running;
  if (share !== 0 && share < 100) return running;
  // For a part that is no package, only progress counts: 100 or more is done, 40 has already
  // returned as running, and 0 falls through to waiting.
  if ((isWorkPackage && status === "Completed") || share >= 100) return states.done;
  return states.waiting;
}

/** The phases of a project's work, and how far the parts of one of them are. */
export function PhaseBlock({ projectId }: { projectId: string }) {
  // Stays undefined until a tab is pressed. Until then the first phase stands in, so no effect is
  // needed to select one after loading.
  const [chosen, setChosen] = useState<PhaseWork>();
  const { data, frame } = useLoad(() => sectionWorkStore.getProjectPhaseWorkList(TOP, projectId));
  const phases = data?.slice(0, SHOWN) ?? [];
  // Undefined only when nothing was pressed and the project has no phases; the block then says
  // that there is no content.
  const phase = chosen ?? phases[0];
  // The key on Parts makes React mount it afresh for another phase. Its request is given no value
  // to depend on, so without the key the parts of the earlier phase could stay on show.
  return (
    <BoardBlock title="阶段工作" {...frame}>
      {() =>
        phase ? (
          <View style={styles.columns}>
            <View accessibilityRole="tablist" style={styles.phases}>
              {phases.map((entry) => (
                <Pressable
                  key={entry.id}
                  accessibilityRole="tab"
                  aria-selected={entry.id === phase.id}
                  style={[styles.phase, entry.id === phase.id && styles.chosen]}
                  onPress={() => setChosen(entry)}
                >
                  <CustomText numberOfLines={1} selectable={false} style={styles.name}>
                    {entry.name}
                  </CustomText>
                </Pressable>
              ))}
            </View>
            <Parts key={phase.id} phase={phase} projectId={projectId} />
          </View>
        ) : (
          <Nothing text="暂无内容" />
        )
      }
    </BoardBlock>
  );
}

function Parts({ phase, projectId }: { phase: PhaseWork; projectId: string }) {
  const navigation = useNavigation();
  // Failure and reload are handled right here and not by a BoardBlock, which would hide the tabs
  // as well.
  const {
    data: parts,
    loading,
    failed,
    reload,
  } = useLoad(() => sectionWorkStore.getProjectPhaseWorkList(phase.id ?? "", projectId));
  const { planStartDate, planEndDate } = phase;
  // The plan needs both of its dates. The word for no content waits until loading is over without
  // failure, so it doesn't flash up beforehand or stand next to the retry link.
  return (
    <View style={styles.parts}>
      {planStartDate && planEndDate && (
        <CustomText style={styles.plan}>
          计划: {planStartDate} ~ {planEndDate}
        </CustomText>
      )}
      {failed && (
        <PressableText textStyle={[styles.none, styles.again]} onPress={reload}>
          重新加载
        </PressableText>
      )}
      {!loading && !failed && !parts?.length && (
        <CustomText style={styles.none}>暂无内容</CustomText>
      )}
      {parts?.slice(0, SHOWN).map((part) => {
        const { color, track, text } = stateOf(part);
        // Held at 100 so that the bar doesn't outgrow its track. Progress of 33.7 gives a width of
        // 33%, and 120 gives 100%.
        const width = Math.min(100, Math.trunc(part.progress ?? 0));
        return (
          <Pressable
            key={part.id}
            accessibilityRole="button"
            style={styles.part}
            onPress={() => navigation.navigate("SectionWork", { board: { projectId } })}
          >
            <CustomText numberOfLines={1} selectable={false} style={styles.name}>
              {part.name}
            </CustomText>
            <View style={styles.progress}>
              <View style={[styles.track, { backgroundColor: track }]}>
                <View style={[styles.bar, { backgroundColor: color, width: `${width}%` }]} />
              </View>
              <CustomText selectable={false} style={[styles.state, { color }]}>
                {text}
              </CustomText>
            </View>
          </Pressable>
        );
      })}
    </View>
  );
}

/**
 * Each tab has a transparent border of 2, so choosing one merely colours it and doesn't shift its
 * text. The minWidth of 0 lets the parts shrink beside the tabs, and long names are cut instead of
 * widening the column.
 */
const styles = StyleSheet.create({
  columns: { flexDirection: "row" },
  phases: { width: getPixel(100), borderRightWidth: 1, borderColor: colors.line },
  phase: {
    height: getPixel(46),
    justifyContent: "center",
    paddingHorizontal: getPixel(12),
    borderRightWidth: 2,
    borderColor: "transparent",
  },
  chosen: { borderColor: colors.accent, backgroundColor: "#F3FAFF" },
  name: { fontSize: getPixel(14), color: colors.title },
  parts: { flex: 1, minWidth: 0, padding: getPixel(12), gap: getPixel(10) },
  plan: {
    padding: getPixel(8),
    borderRadius: getPixel(4),
    fontSize: getPixel(12),
    color: colors.textSecond,
    backgroundColor: "#F3FAFF",
  },
  none: {
    paddingVertical: getPixel(40),
    textAlign: "center",
    fontSize: getPixel(14),
    color: colors.textSecond,
  },
  again: { color: colors.accent },
  part: { gap: getPixel(6) },
  progress: { flexDirection: "row", alignItems: "center", gap: getPixel(10) },
  track: { flex: 1, height: getPixel(6), borderRadius: getPixel(3), overflow: "hidden" },
  bar: { height: "100%", borderRadius: getPixel(3) },
  state: { width: getPixel(44), fontSize: getPixel(12), textAlign: "right" },
});
