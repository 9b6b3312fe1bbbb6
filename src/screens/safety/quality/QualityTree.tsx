/*
 * Walks through a tree of quality categories one level at a time. The walk holds the crumbs, the
 * options of the present level and the state of loading; this component draws them and sends
 * presses back to it. Being an observer, it is drawn again when observable state it read from the
 * walk changes.
 */
import { observer } from "mobx-react";
import { type ReactNode, useEffect } from "react";
import { FlatList, StyleSheet, View } from "react-native";
import { Search } from "@/components/chrome";
import { LocalLoading } from "@/components/loading";
import { type CategoryWalk, QualityBreadcrumb } from "@/components/quality";
import type { QualityCategory } from "@/components/quality/QualityInspectionStore";
import { colors } from "@/core/utils/colors";
import { ChoiceRow } from "@/screens/pickers/ChoiceRow";

interface Props {
  walk: CategoryWalk;
  /**
   * The search bar has no value here; a press on it is left to the caller.
   */
  onSearch: () => void;
  /** Opens what is filed under a category. */
  onOpen: (category: QualityCategory) => void;
  /** Stands at the foot of the page. */
  children?: ReactNode;
}

/** One level of a tree of categories, with the way back up and the way on. */
export const QualityTree = observer(({ walk, onSearch, onOpen, children }: Props) => {
  // The walk is started after the first drawing, and again if the caller passes another walk
  // object.
  useEffect(() => {
    walk.begin();
  }, [walk]);
  // A row has two ways on: a press on it opens what is filed under the category, and the way
  // below, given only to categories with children, moves the walk one level down. The number after
  // the name is 0 when the count is missing, as in "Walls(0)".
  return (
    <View style={styles.page}>
      <Search onPress={onSearch} />
      <QualityBreadcrumb data={walk.crumbs} pressBCrumbs={(crumb) => walk.open(crumb)} />
      <View style={styles.level}>
        <LocalLoading
          loading={walk.loading}
          failed={walk.isLost || walk.isFailed()}
          reload={() => walk.reload()}
          empty={walk.options.length === 0}
          text="暂无内容，请选择节点"
        >
          <FlatList
            data={walk.options}
            keyExtractor={(category) => category.id ?? ""}
            renderItem={({ item }) => (
              <ChoiceRow
                text={`${item.name}(${item.typeCount ?? 0})`}
                lines={2}
                mark="circle"
                onPress={() => onOpen(item)}
                onBelow={item.isHaveChild ? () => walk.open(item) : undefined}
              />
            )}
          />
        </LocalLoading>
      </View>
      {children}
    </View>
  );
});

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.page },
  level: { flex: 1 },
});
