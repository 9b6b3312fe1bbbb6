/*
 * Shows check points in one list whose header names them, counts them and folds them away. The
 * mode decides what a row offers: without one it links to raising a problem, "select" puts a tick
 * before the text, and "chk" puts a switch at the end and asks about passing once it is on. Only
 * the folding is kept here; the marks belong to the caller, and rows change them through onMarks.
 */
import { useState } from "react";
import { FlatList, Pressable, StyleSheet, View } from "react-native";
import { CustomText, FontIcon, IconButton } from "@/components/basic";
import { FormSwitch, PanelRadio, yesOrNo } from "@/components/form";
import { rowStyles } from "@/components/form/rowStyles";
import type { QualityPoint } from "@/components/quality/QualityInspectionStore";
import { useNavigation } from "@/core/navigation/context";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import type { Marks, PickMode } from "./pickedPoints";
import { QualityRow } from "./QualityRow";
import { raiseProblem } from "./raiseProblem";

interface Props {
  /**
   * Cut at its start when it is too long, so that its last part stays readable.
   */
  title: string;
  points: readonly QualityPoint[];
  mode: PickMode;
  marks: Marks;
  /**
   * Takes a function from the present marks to the next ones, so that quick changes build on each
   * other instead of on the marks of an older render.
   */
  onMarks: (change: (marks: Marks) => Marks) => void;
}

/** Check points under a heading that folds them away: to read, or to choose from. */
export function PointList({ title, points, mode, marks, onMarks }: Props) {
  const navigation = useNavigation();
  const [isFolded, setFolded] = useState(false);

  const row = ({ item: point }: { item: QualityPoint }) => {
    // Serves as the key in the marks as well as in the list, so points without an id would share
    // one mark.
    const id = point.id ?? "";
    const { name, type, isMaster } = point;
    // Being there is what counts as chosen: an empty object is a mark too, and undefined means not
    // chosen.
    const mark = marks[id];
    // Takes the point's entry out and, when opening, puts back an empty one, so an earlier answer
    // about passing is lost. With marks { a: { isPass: true }, b: {} }, closing a leaves { b: {}
    // }, and opening it again gives a: {}, which the question below reads as false.
    const setOpen = (isOpen: boolean) =>
      onMarks(({ [id]: _, ...others }) => (isOpen ? { ...others, [id]: {} } : others));
    return (
      <View>
        <QualityRow
          text={name}
          isMaster={isMaster}
          onPress={() => navigation.push("CheckCriteria", { id })}
          onRaise={
            mode ? undefined : () => raiseProblem(navigation, { desc: name, qualityType: type })
          }
          mark={
            mode === "select" && (
              <IconButton
                name={mark ? "select" : "unselect"}
                label={`${mark ? "取消" : "选择"}${name}`}
                size={getPixel(22)}
                color={mark ? colors.accent : colors.placeholder}
                onPress={() => setOpen(!mark)}
              />
            )
          }
        >
          {mode === "chk" && (
            <FormSwitch
              accessibilityLabel={name ?? ""}
              value={mark !== undefined}
              onValueChange={setOpen}
            />
          )}
        </QualityRow>
        {mode === "chk" && mark && (
          <PanelRadio
            title="是否通过"
            radioOptions={yesOrNo}
            value={mark.isPass === true}
            change={(isPass) => onMarks((now) => ({ ...now, [id]: { isPass } }))}
          />
        )}
      </View>
    );
  };

  // Folding empties the data and not the list, since the header must stay to unfold it; the count
  // reads the points themselves and so doesn't drop to 0. The marks go in as extraData because the
  // rows depend on them while the data stays the same.
  return (
    <FlatList
      data={isFolded ? [] : points}
      extraData={marks}
      keyExtractor={(point) => point.id ?? ""}
      renderItem={row}
      ListHeaderComponent={
        <Pressable
          accessibilityRole="button"
          aria-expanded={!isFolded}
          style={[rowStyles.frame, rowStyles.line, styles.heading]}
          onPress={() => setFolded(!isFolded)}
        >
          <CustomText
            numberOfLines={1}
            ellipsizeMode="head"
            selectable={false}
            style={styles.title}
          >
            {title}
          </CustomText>
          <CustomText selectable={false} style={styles.count}>
            {points.length}个检查点
          </CustomText>
          <FontIcon
            name={isFolded ? "s_shouqi" : "s_zhankai"}
            size={getPixel(14)}
            color={colors.textHint}
          />
        </Pressable>
      }
    />
  );
}

const styles = StyleSheet.create({
  heading: { minHeight: getPixel(44), gap: getPixel(8), backgroundColor: "#FAFAFA" },
  title: { flex: 1, minWidth: 0, fontSize: getPixel(14), color: colors.textSecond },
  count: { fontSize: getPixel(13), color: colors.textSecond },
});
