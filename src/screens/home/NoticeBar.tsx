/*
 * Shows one line with the title of the newest document from the home store, beside a loudspeaker
 * icon that blinks while the document is unread. Pressing the title opens that document, and a
 * second button leads to the whole list. Without a title the bar shows a placeholder, the title
 * cannot be pressed and the second button is gone.
 */
import { observer } from "mobx-react";
import { useEffect, useRef } from "react";
import { Animated, Easing, Pressable, StyleSheet, View } from "react-native";
import { CustomText, FontIcon, PressableText } from "@/components/basic";
import { useNavigation } from "@/core/navigation/context";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import homeStore from "./HomeStore";

/** Blinks over the loudspeaker's sound waves. */
function Blink() {
  // The ref keeps one animated value across renders; a new one each time would restart the effect
  // below.
  const opacity = useRef(new Animated.Value(0)).current;
  // Each round runs the opacity from 0 to 1 in a second and then starts over at 0. The strip is
  // white, so the waves beneath it fade out and then reappear at once.
  useEffect(() => {
    const blink = Animated.loop(
      Animated.timing(opacity, {
        toValue: 1,
        duration: 1000,
        easing: Easing.linear,
        useNativeDriver: true,
        // Lists draw no further rows while an interaction runs, and this one never ends.
        isInteraction: false,
      }),
    );
    blink.start();
    // A loop has no end of its own, so it must be stopped when the strip unmounts, which happens
    // as soon as the document no longer counts as unread.
    return () => blink.stop();
  }, [opacity]);
  return <Animated.View style={[styles.blink, { opacity }]} />;
}

/** The newest document that the company has sent to the user. */
export const NoticeBar = observer(() => {
  const navigation = useNavigation();
  const { document } = homeStore;
  // Only an explicit `false` counts as unread. While the document is absent, or its flag is null,
  // nothing blinks.
  const isUnread = Boolean(document?.title) && document?.myReadFlag === false;
  const open = () => navigation.navigate("ViewAnnouncement", { id: document?.id });
  return (
    <View style={styles.bar}>
      <View>
        <FontIcon name="s_laba" size={getPixel(20)} color={colors.accent} />
        {isUnread && <Blink />}
      </View>
      <Pressable
        accessibilityRole={document?.title ? "button" : undefined}
        style={styles.title}
        disabled={!document?.title}
        onPress={open}
      >
        <CustomText style={styles.text} numberOfLines={1}>
          {document?.title || "无通告"}
        </CustomText>
      </Pressable>
      {document?.title ? (
        <PressableText
          room={{ right: getPixel(16) }}
          textStyle={styles.more}
          onPress={() => navigation.navigate("Announcement")}
        >
          更多
        </PressableText>
      ) : null}
    </View>
  );
});

const styles = StyleSheet.create({
  bar: {
    height: getPixel(46),
    flexDirection: "row",
    alignItems: "center",
    paddingHorizontal: getPixel(16),
  },
  blink: {
    position: "absolute",
    top: 0,
    bottom: 0,
    right: 0,
    width: getPixel(6),
    backgroundColor: colors.white,
  },
  title: { flex: 1, height: "100%", justifyContent: "center", marginHorizontal: getPixel(8) },
  text: { fontSize: getPixel(14), color: colors.textSecond },
  more: { paddingVertical: getPixel(12), fontSize: getPixel(14), color: colors.accent },
});
