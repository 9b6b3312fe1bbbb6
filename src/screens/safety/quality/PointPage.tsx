/*
 * Puts a search bar, a list of check points and the tabs of their kinds on one page. The caller
 * loads the points and holds the kind, while the marks made in the list are kept here. The picker
 * settles whether the page is for reading or choosing; when choosing, the header button hands the
 * marked points to the picker's checkSelect along with their kind.
 */
import { type ComponentProps, useState } from "react";
import { StyleSheet, View } from "react-native";
import { IconButton } from "@/components/basic";
import { Search, useHeaderAction } from "@/components/chrome";
import { LocalLoading } from "@/components/loading";
import type { QualityPoint } from "@/components/quality/QualityInspectionStore";
import { useNavigation } from "@/core/navigation/context";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { KindTabs, type PointKind } from "./KindTabs";
import { PointList } from "./PointList";
import { isOneKind, type Marks, type PickerParams, pickedPoints, pickModeOf } from "./pickedPoints";

interface Props extends Pick<ComponentProps<typeof Search>, "value" | "onClear"> {
  picker: PickerParams;
  kind: PointKind;
  onKind: (kind: PointKind) => void;
  heading: string;
  /**
   * Left out, it counts as an empty list, so the page shows the empty text unless the frame has
   * something else to show.
   */
  points?: readonly QualityPoint[];
  /** How they are read, as `useLoad` gives it. */
  frame: ComponentProps<typeof LocalLoading>;
  emptyText: string;
  onSearch: () => void;
  /** Back to the categories, while choosing. */
  onBack?: () => void;
  /** Opens the settings of whoever may set them, while nothing is chosen. */
  onConfigure?: () => void;
}

/** Check points of one kind, to read or to choose from. */
export function PointPage({ picker, kind, onKind, points = [], onConfigure, ...props }: Props) {
  const navigation = useNavigation();
  const [marks, setMarks] = useState<Marks>({});
  const mode = pickModeOf(picker);
  // The label and the action test the same things in the same order and must stay in step: a mode
  // confirms the choice even if onConfigure is given, and only without a mode does the button
  // configure. With neither, the label is null.
  useHeaderAction(navigation, mode ? "确定" : onConfigure ? "配置" : null, () => {
    if (mode) picker.checkSelect?.(pickedPoints(points, marks), kind);
    else onConfigure?.();
  });
  // The control after the search bar is there only while choosing, and without an onBack it leaves
  // the screen.
  return (
    <View style={styles.page}>
      <Search
        value={props.value}
        onPress={props.onSearch}
        onClear={props.onClear}
        afterChild={
          mode && (
            <IconButton
              name="xiaji"
              label="返回分类"
              size={getPixel(20)}
              color={colors.accent}
              style={styles.back}
              onPress={props.onBack ?? (() => navigation.goBack())}
            />
          )
        }
      />
      <View style={styles.page}>
        <LocalLoading {...props.frame} empty={points.length === 0} text={props.emptyText}>
          <PointList
            title={props.heading}
            points={points}
            mode={mode}
            marks={marks}
            onMarks={setMarks}
          />
        </LocalLoading>
      </View>
      {!isOneKind(picker) && (
        <KindTabs
          kind={kind}
          onKind={(next) => {
            onKind(next);
            // The marks are keyed by the ids of the old kind's points, so they start afresh with
            // the new kind. Nothing chosen under one kind is confirmed under another.
            setMarks({});
          }}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.page },
  back: { marginLeft: getPixel(14) },
});
