/*
 * Shows the introduction as a horizontal pager of full-width pages. The scroll position leads: a
 * tap on a page only scrolls, and the scroll events then set the current page, from which the dots
 * are drawn. On the last page a tap on the page does nothing; a button there calls `onLeave`, and
 * the dots disappear.
 */
import { useRef, useState } from "react";
import {
  Image,
  type ImageSourcePropType,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  Pressable,
  ScrollView,
  StyleSheet,
  View,
} from "react-native";
import { colors } from "@/core/utils/colors";
import { deviceWidth, getPixel } from "@/core/utils/metrics";

/**
 * The label is read out by a screen reader and also serves as the React key in both lists, so it
 * has to be unique.
 */
interface Page {
  label: string;
  banner: ImageSourcePropType;
  title: ImageSourcePropType;
  description: ImageSourcePropType;
}

/**
 * The array's order is the order on screen. Each label spells out its position and the total, so
 * adding or removing a page means rewording all of them.
 */
const pages: Page[] = [
  {
    label: "第一页，共三页",
    banner: require("@/assets/images/guidepage1_1.png"),
    title: require("@/assets/images/guidepage1_2.png"),
    description: require("@/assets/images/guidepage1_3.png"),
  },
  {
    label: "第二页，共三页",
    banner: require("@/assets/images/guidepage2_1.png"),
    title: require("@/assets/images/guidepage2_2.png"),
    description: require("@/assets/images/guidepage2_3.png"),
  },
  {
    label: "第三页，共三页",
    banner: require("@/assets/images/guidepage3_1.png"),
    title: require("@/assets/images/guidepage3_2.png"),
    description: require("@/assets/images/guidepage3_3.png"),
  },
];
/**
 * An index, not a count: 2 for three pages.
 */
const last = pages.length - 1;

/** What the app is for, on three pages; shown after an installation or an upgrade. */
export function GuidePages({ onLeave }: { onLeave: () => void }) {
  // Changed by `followScroll` alone, so that swipes and taps can't disagree about the page on
  // show.
  const [current, setCurrent] = useState(0);
  const scroll = useRef<ScrollView>(null);

  // Rounding moves the dot halfway through a swipe: at a width of 400, an offset of 190 gives
  // 0.475 and stays on page 0, while 210 gives 0.525 and counts as page 1.
  const followScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
    setCurrent(Math.round(nativeEvent.contentOffset.x / deviceWidth));
  // Relies on each page being exactly `deviceWidth` wide, as `followScroll` does: at a width of
  // 400, page 2 starts at 800.
  const turnTo = (page: number) => scroll.current?.scrollTo({ x: page * deviceWidth });

  return (
    <View style={styles.guide}>
      <ScrollView
        ref={scroll}
        horizontal
        pagingEnabled
        bounces={false}
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={32}
        onScroll={followScroll}
      >
        {pages.map((page, at) => (
          <Pressable
            key={page.label}
            style={styles.page}
            accessibilityLabel={page.label}
            // A screen reader would take the last page and its button for one.
            accessible={at !== last}
            tabIndex={at === last ? -1 : 0}
            onPress={at === last ? undefined : () => turnTo(at + 1)}
          >
            <Image source={page.banner} style={styles.banner} />
            <Image source={page.title} style={styles.title} />
            <Image source={page.description} style={styles.description} />
            <View style={[styles.start, styles.below]}>
              {at === last && (
                <Pressable
                  accessibilityRole="button"
                  accessibilityLabel="立即体验"
                  onPress={onLeave}
                >
                  <Image
                    source={require("@/assets/images/guidepage3_4.png")}
                    style={styles.start}
                  />
                </Pressable>
              )}
            </View>
          </Pressable>
        ))}
      </ScrollView>
      {current !== last && (
        <View style={styles.dots}>
          {pages.map((page, at) => (
            <View key={page.label} style={[styles.dot, at === current && styles.currentDot]} />
          ))}
        </View>
      )}
    </View>
  );
}

/**
 * `start` sizes both the button's picture and the box around it. The box is there on the other
 * pages too, so their centred content sits at the same height as on the last one. The dots lie
 * over the pager, and `pointerEvents: "none"` lets a touch on them reach the page beneath.
 */
const styles = StyleSheet.create({
  guide: { flex: 1, backgroundColor: colors.white },
  page: { width: deviceWidth, alignItems: "center", justifyContent: "center" },
  banner: { width: deviceWidth, height: getPixel(324) },
  title: { width: getPixel(172), height: getPixel(29), marginTop: getPixel(50) },
  description: { width: getPixel(295), height: getPixel(17), marginTop: getPixel(17) },
  start: { width: getPixel(224), height: getPixel(82) },
  below: { marginTop: getPixel(32) },
  dots: {
    position: "absolute",
    bottom: getPixel(70),
    alignSelf: "center",
    flexDirection: "row",
    pointerEvents: "none",
  },
  dot: {
    width: getPixel(8),
    height: getPixel(8),
    marginHorizontal: getPixel(3),
    borderRadius: getPixel(4),
    backgroundColor: "#7890A9",
  },
  currentDot: { width: getPixel(26), backgroundColor: colors.link },
});
