/*
 * Lays the levels of a path out in one horizontally scrolling line, with a separator between
 * neighbours. Shortly after mounting, the line scrolls to its end, where the current level stands.
 * Each level but the last hands its item and index to `onPress`. The component is wrapped in
 * `observer`, so a change to an observable name read while rendering draws it again.
 */
import { observer } from "mobx-react";
import { Fragment, type ReactNode, useEffect, useRef } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { FontIcon, PressableText } from "@/components/basic";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";

interface Props<T extends { name: string }> {
  /** The levels from the top down to the current one. */
  breadData: readonly T[];
  onPress?: (item: T, index: number) => void;
  splitItem?: ReactNode;
}

const separator = <FontIcon name="jinru" size={13} color={colors.textSecond} />;

function BreadCrumb<T extends { name: string }>(props: Props<T>) {
  const { breadData, onPress, splitItem = separator } = props;
  const scroll = useRef<ScrollView>(null);
  // The empty dependency list makes this run once per mount, so levels added later don't scroll
  // the line. The cleanup stops the timer if the component goes within the 200 ms.
  useEffect(() => {
    const timer = setTimeout(() => scroll.current?.scrollToEnd({ animated: true }), 200);
    return () => clearTimeout(timer);
  }, []);
  // With three levels this is 2: levels 0 and 1 can be pressed and have a separator after them,
  // level 2 has neither. An empty list gives -1 and draws no level.
  const last = breadData.length - 1;
  return (
    <View style={styles.bar}>
      <ScrollView
        ref={scroll}
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.content}
      >
        {breadData.map((item, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a level is known by its depth
          <Fragment key={index}>
            <PressableText
              textStyle={[styles.name, index === last && styles.current]}
              onPress={index === last ? undefined : () => onPress?.(item, index)}
            >
              {item.name}
            </PressableText>
            {index < last && splitItem}
          </Fragment>
        ))}
      </ScrollView>
    </View>
  );
}

/** Where in a tree the user is, and the way back up. */
export const CustomBreadCrumb = observer(BreadCrumb) as typeof BreadCrumb;

const styles = StyleSheet.create({
  bar: {
    height: getPixel(36),
    borderBottomWidth: 1,
    borderColor: colors.line,
    backgroundColor: colors.white,
  },
  content: { alignItems: "center", paddingHorizontal: getPixel(16) },
  name: { paddingVertical: getPixel(8), fontSize: getPixel(13), color: colors.textSecond },
  current: { color: colors.accent },
});
