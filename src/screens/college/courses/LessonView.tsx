/*
 * Picks the way to show a lesson by its file type: a player for video and sound, a picture that
 * can be enlarged, or a web page for whatever else has a preview address. A lesson that can't be
 * shown gets a text instead.
 */
import { useCallback, useState } from "react";
import { Image, Pressable, StyleSheet, View } from "react-native";
import { EmptyView, LoadingForPage } from "@/components/loading";
import { openPreview } from "@/components/media/openPreview";
import { WebPage } from "@/components/web";
import { isWebAddress } from "@/components/web/webAddress";
import { useNavigation } from "@/core/navigation/context";
import { colors } from "@/core/utils/colors";
import { VideoPlayer } from "@/platform/VideoPlayer";
import type { CourseWare } from "./courseGql";

function Player({ uri }: { uri: string }) {
  // Goes from loading to ready or failed as the player reports. A failure replaces the player with
  // a text, and only a new mount starts over.
  const [state, setState] = useState<"loading" | "ready" | "failed">("loading");
  const ready = useCallback(() => setState("ready"), []);
  const fail = useCallback(() => setState("failed"), []);
  if (state === "failed") return <EmptyView text="课件无法播放" />;
  // The loading sign lies over the player instead of replacing it, since the player must be
  // mounted to report that it is ready.
  return (
    <View style={styles.black}>
      <VideoPlayer uri={uri} style={styles.whole} onReady={ready} onFailed={fail} />
      {state === "loading" && (
        <View style={StyleSheet.absoluteFill}>
          <LoadingForPage text="加载中" />
        </View>
      )}
    </View>
  );
}

/** A picture opens on a page of its own, where it can be enlarged. */
function Picture({ lesson }: { lesson: CourseWare }) {
  const navigation = useNavigation();
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel="放大图片"
      style={styles.whole}
      onPress={() => openPreview(navigation, [{ ...lesson, fileType: "Pic" }])}
    >
      <Image
        source={{ uri: lesson.uri ?? "" }}
        resizeMode="contain"
        resizeMethod="resize"
        style={styles.whole}
      />
    </Pressable>
  );
}

/** One lesson, as large as the screen lets it be. */
export function LessonView({ lesson }: { lesson?: CourseWare }) {
  const { fileType, fileName, uri, previewUri } = lesson ?? {};
  if (!lesson || !uri) return <EmptyView text="暂无课件" />;
  switch (fileType) {
    case "Video":
    case "Audio":
      // The key gives each address its own Player. Without it, going from a failed video to the
      // next would keep the failed state and never try the new one.
      return <Player key={uri} uri={uri} />;
    case "Pic":
      return <Picture lesson={lesson} />;
    default:
      // Also takes lessons without a file type. The preview address is used here, not uri, and
      // only if it passes as a web address.
      return previewUri && isWebAddress(previewUri) ? (
        <WebPage key={previewUri} uri={previewUri} name={fileName} />
      ) : (
        <EmptyView text="该文件暂不支持预览" />
      );
  }
}

const styles = StyleSheet.create({
  whole: { flex: 1, width: "100%", backgroundColor: colors.white },
  black: { flex: 1, backgroundColor: "#000" },
});
