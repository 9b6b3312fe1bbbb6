/*
 * Finds quality check points by category, kind and name, and leaves the drawing of each to the
 * caller. The caller owns the kind and is told of every tab pressed, while the search text and the
 * category are kept here. These three make up both the query and the subject given to the loader.
 */
import { type ReactNode, useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { Search, Tabs } from "@/components/chrome";
import { EmptyView, LocalLoading, useLoad } from "@/components/loading";
import { qualityTypeMap } from "@/components/maps";
import { type ChosenCategory, QualityCategoryPicker } from "@/components/quality";
import qualityInspectionStore, {
  type QualityPoint,
} from "@/components/quality/QualityInspectionStore";
import { itemsOf } from "@/core/data/graphql";
import appStore from "@/core/session/AppStore";
import { colors } from "@/core/utils/colors";

/**
 * Gives the tabs their labels and turns a tab's index back into a kind, so both uses must share
 * this one order.
 */
const kinds = qualityTypeMap.filter(({ value }) => value !== "Other");
export type QualityKind = (typeof kinds)[number]["value"];
/**
 * Both callers start with this kind, and it is the fallback when a tab's index has no kind.
 */
export const firstKind: QualityKind = "Material";

interface Props {
  kind: QualityKind;
  onKind: (kind: QualityKind) => void;
  onCategory?: (name: string) => void;
  /** Opens where the user was last; otherwise a name begins with the first category. */
  isRemembered?: boolean;
  engineerName?: string;
  /**
   * The results are put straight into an array, so each returned element needs its own key.
   */
  children: (point: QualityPoint) => ReactNode;
}

/** The quality check points of the project's library, by category, kind and name. */
export function QualityPointFinder({ kind, onKind, onCategory, children, ...place }: Props) {
  const { projectId } = appStore;
  const [name, setName] = useState("");
  // Empty until the picker reports a category.
  const [{ id: pointId }, setCategory] = useState<ChosenCategory>({});
  // Category "7", kind "Material" and search "ab" give "7 Material ab"; a missing category leaves
  // its place blank.
  const subject = [pointId, kind, name].join(" ");
  const { data, frame } = useLoad(async () => {
    // Without a category nothing is requested, and the empty view asks for a node to be chosen.
    if (!pointId) return [];
    const query = { projectId, pointId, type: kind, name };
    const answer = await qualityInspectionStore.getProjectQualityInspectionList(query);
    return itemsOf(answer.getProjectQualityInspectionList);
  }, subject);
  const points = data ?? [];
  return (
    <View style={styles.page}>
      <Search value={name} onChangeText={setName} />
      <QualityCategoryPicker
        projectId={projectId}
        name="issue"
        local={place.isRemembered === true}
        engineerName={place.engineerName}
        onSelect={(category) => {
          setCategory(category);
          onCategory?.(category.name ?? "");
        }}
      />
      <Tabs
        tab={kinds.map(({ label }) => label)}
        onPress={(index) => onKind(kinds[index]?.value ?? firstKind)}
      />
      <LocalLoading {...frame}>
        {points.length === 0 ? (
          <EmptyView text={pointId ? "暂无数据" : "暂无内容,请选择节点"} />
        ) : (
          <ScrollView keyboardShouldPersistTaps="handled">{points.map(children)}</ScrollView>
        )}
      </LocalLoading>
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: colors.page } });
