import { useState } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { CustomText, FontIcon } from "@/components/basic";
import { EmptyView } from "@/components/loading";
import { EditorPage } from "@/components/record";
import { itemsOf } from "@/core/data/graphql";
import type { ScreenProps } from "@/core/navigation/navigation";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import type { DangerCheckItem, PickedPoint } from "./issueParams";

const pointsOf = (item: DangerCheckItem): PickedPoint[] =>
  itemsOf(item.checkPoints).map(({ id, name }) => ({
    id: id ?? "",
    name: `【${item.name ?? ""}】 ${name ?? ""}`,
  }));

const Mark = ({ isOn }: { isOn: boolean }) => (
  <FontIcon
    name={isOn ? "select" : "unselect"}
    size={getPixel(18)}
    color={isOn ? colors.accent : colors.arrow}
  />
);

interface RowProps {
  item: DangerCheckItem;
  chosen: readonly PickedPoint[];
  /** Takes the given points out of the selection and adds the others. */
  onToggle: (points: PickedPoint[], isOn: boolean) => void;
}

/** A check item with its points, which are folded away at first. */
function CheckRow({ item, chosen, onToggle }: RowProps) {
  const [isOpen, setOpen] = useState(false);
  const points = pointsOf(item);
  const isOn = ({ id }: PickedPoint) => chosen.some((point) => point.id === id);
  const isFull = points.length > 0 && points.every(isOn);
  return (
    <View style={styles.item}>
      <View style={styles.line}>
        <Pressable
          accessibilityRole="checkbox"
          accessibilityState={{ checked: isFull }}
          style={styles.choice}
          onPress={() => onToggle(points, !isFull)}
        >
          <Mark isOn={isFull} />
          <CustomText selectable={false} style={styles.name}>
            {item.name}
          </CustomText>
        </Pressable>
        <Pressable
          accessibilityRole="button"
          accessibilityState={{ expanded: isOpen }}
          style={styles.count}
          onPress={() => setOpen(!isOpen)}
        >
          <CustomText selectable={false} style={styles.countText}>
            {points.length} 个检查点
          </CustomText>
          <FontIcon
            name={isOpen ? "jinrusvg__copy" : "arrow_down"}
            size={getPixel(12)}
            color={colors.arrow}
          />
        </Pressable>
      </View>
      {isOpen &&
        itemsOf(item.checkPoints).map(({ name }, at) => {
          const point = points[at];
          return (
            point && (
              <Pressable
                key={point.id}
                accessibilityRole="checkbox"
                accessibilityState={{ checked: isOn(point) }}
                style={styles.point}
                onPress={() => onToggle([point], !isOn(point))}
              >
                <Mark isOn={isOn(point)} />
                <CustomText selectable={false} style={styles.pointText}>
                  {name}
                </CustomText>
              </Pressable>
            )
          );
        })}
    </View>
  );
}

/** Chooses the check points that a danger failed. */
export default function SelectIssueCheckItems({
  navigation,
  params,
}: ScreenProps<"SelectIssueCheckItems">) {
  const { dangerousEngineerType: danger, onChange } = params;
  const items = itemsOf(danger?.checkItems);
  const [chosen, setChosen] = useState<readonly PickedPoint[]>([]);
  const toggle = (points: PickedPoint[], isOn: boolean) =>
    setChosen((now) => {
      const others = now.filter(({ id }) => !points.some((point) => point.id === id));
      if (!isOn) return others;
      return [...now, ...points.filter(({ id }) => !now.some((point) => point.id === id))];
    });
  const submit = () => {
    onChange([...chosen]);
    navigation.goBack();
  };
  return (
    <EditorPage text="确定" onSubmit={submit}>
      {items.length === 0 ? (
        <View style={styles.empty}>
          <EmptyView />
        </View>
      ) : (
        <>
          <CustomText style={styles.summary}>
            {items.length} 个检查项，{danger?.checkPointNum ?? 0}个检查点
          </CustomText>
          {items.map((item) => (
            <CheckRow key={item.id} item={item} chosen={chosen} onToggle={toggle} />
          ))}
        </>
      )}
    </EditorPage>
  );
}

const styles = StyleSheet.create({
  empty: { height: getPixel(400) },
  summary: { padding: getPixel(12), fontSize: getPixel(13), color: colors.textHint },
  item: {
    paddingHorizontal: getPixel(20),
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: colors.line,
    backgroundColor: colors.white,
  },
  line: { minHeight: getPixel(50), flexDirection: "row", alignItems: "center" },
  choice: {
    flex: 1,
    minHeight: getPixel(44),
    flexDirection: "row",
    alignItems: "center",
    gap: getPixel(10),
  },
  name: { flex: 1, fontSize: getPixel(15), fontWeight: "bold", color: colors.title },
  count: {
    minHeight: getPixel(44),
    flexDirection: "row",
    alignItems: "center",
    gap: getPixel(6),
    paddingLeft: getPixel(12),
  },
  countText: { fontSize: getPixel(13), color: colors.textHint },
  point: {
    minHeight: getPixel(44),
    flexDirection: "row",
    alignItems: "center",
    gap: getPixel(10),
    paddingLeft: getPixel(20),
    paddingVertical: getPixel(8),
  },
  pointText: {
    flex: 1,
    fontSize: getPixel(14),
    lineHeight: getPixel(20),
    color: colors.textSecond,
  },
});
