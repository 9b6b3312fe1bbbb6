import { useVideoPlayer, VideoView } from "expo-video";
import type { StyleProp, ViewStyle } from "react-native";

/** Plays a video at once, with the system's controls. */
export function VideoPlayer({ uri, style }: { uri: string; style?: StyleProp<ViewStyle> }) {
  const player = useVideoPlayer(uri, (created) => created.play());
  return <VideoView player={player} style={style} contentFit="contain" nativeControls />;
}
