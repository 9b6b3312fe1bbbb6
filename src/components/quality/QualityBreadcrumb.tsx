/*
 * Draws the path through a tree as one row that scrolls sideways. Every entry but the last is a
 * link that hands its own node back to the caller, while the last is plain text, being the level
 * already open. The component keeps no path of its own: after a press it changes only when the
 * caller passes new data.
 */
import { Fragment, useRef } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { CustomText, FontIcon, PressableText } from "@/components/basic";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";

interface Props<T> {
  /** From the top down to the level that is shown. */
  data: readonly T[];
  /**
   * Gets the very object from data, so a caller can cut its path at that node.
   */
  pressBCrumbs: (node: T) => void;
}

/** The way from a tree's root to the level that is shown; a press leads back up. */
export function QualityBreadcrumb<T extends { id: string; name: string }>(props: Props<T>) {
  const { data, pressBCrumbs } = props;
  // Needed to scroll by hand: whenever the content's width changes, the row jumps to its end, so
  // the deepest level stays in view on a long path.
  const scroll = useRef<ScrollView>(null);
  // Ids serve as keys, so none may occur twice in data. With one entry there is no link at all,
  // and with none the bar stays but is empty.
  return (
    <View style={styles.bar}>
      <ScrollView
        ref={scroll}
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.content}
        onContentSizeChange={() => scroll.current?.scrollToEnd({ animated: false })}
      >
        {data.map((node, at) =>
          at === data.length - 1 ? (
            <CustomText key={node.id} style={[styles.name, styles.last]}>
              {node.name}
            </CustomText>
          ) : (
            <Fragment key={node.id}>
              <PressableText
                accessibilityRole="link"
                textStyle={styles.name}
                onPress={() => pressBCrumbs(node)}
              >
                {node.name}
              </PressableText>
              <FontIcon name="jinru" size={getPixel(12)} color={colors.placeholder} />
            </Fragment>
          ),
        )}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    height: getPixel(40),
    borderBottomWidth: 1,
    borderColor: colors.line,
    backgroundColor: colors.white,
  },
  content: { alignItems: "center", gap: getPixel(4), paddingHorizontal: getPixel(20) },
  name: { paddingVertical: getPixel(10), fontSize: getPixel(14), color: colors.accent },
  last: { color: colors.textSecond },
});
