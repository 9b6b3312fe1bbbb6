import { observer } from "mobx-react";
import { type ReactNode, useEffect } from "react";
import { FlatList, Image, Pressable, StyleSheet, View } from "react-native";
import { CustomText, SmallPressable } from "@/components/basic";
import { Search } from "@/components/chrome";
import { rowStyles } from "@/components/form/rowStyles";
import { LocalLoading } from "@/components/loading";
import { type CategoryWalk, QualityBreadcrumb } from "@/components/quality";
import type { QualityCategory } from "@/components/quality/QualityInspectionStore";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";

interface Props {
  walk: CategoryWalk;
  onSearch: () => void;
  /** Opens what is filed under a category. */
  onOpen: (category: QualityCategory) => void;
  /** Stands at the foot of the page. */
  children?: ReactNode;
}

/** One level of a tree of categories, with the way back up and the way on. */
export const QualityTree = observer(({ walk, onSearch, onOpen, children }: Props) => {
  useEffect(() => {
    walk.begin();
  }, [walk]);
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
              <Pressable
                accessibilityRole="button"
                style={({ pressed }) => [
                  rowStyles.frame,
                  rowStyles.line,
                  styles.row,
                  pressed && styles.pressed,
                ]}
                onPress={() => onOpen(item)}
              >
                <Image
                  source={require("@/assets/brl/images/radio_circle.png")}
                  style={styles.mark}
                />
                <CustomText selectable={false} style={styles.name}>
                  {item.name}({item.typeCount ?? 0})
                </CustomText>
                {item.isHaveChild && (
                  <SmallPressable
                    accessibilityLabel={`${item.name}的下级`}
                    style={styles.below}
                    onPress={() => walk.open(item)}
                  >
                    <CustomText selectable={false} style={styles.belowText}>
                      下级
                    </CustomText>
                  </SmallPressable>
                )}
              </Pressable>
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
  row: { gap: getPixel(12), paddingVertical: getPixel(8) },
  pressed: { opacity: 0.7 },
  mark: { width: getPixel(20), height: getPixel(20) },
  name: { flex: 1, minWidth: 0, fontSize: getPixel(15), color: colors.title },
  below: { paddingLeft: getPixel(16), borderLeftWidth: 1, borderColor: colors.line },
  belowText: { paddingVertical: getPixel(4), fontSize: getPixel(14), color: colors.accent },
});
