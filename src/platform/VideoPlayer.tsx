import { useVideoPlayer, VideoView } from "expo-video";
import { useEffect } from "react";
import type { StyleProp, ViewStyle } from "react-native";

interface Props {
  uri: string;
  style?: StyleProp<ViewStyle>;
  onReady?: () => void;
  onFailed?: () => void;
}

/** Plays a video or a recording at once, with the system's controls. */
export function VideoPlayer({ uri, style, onReady, onFailed }: Props) {
  const player = useVideoPlayer(uri, (created) => created.play());
  // A browser's player knows nothing of its video until the view is there.
  useEffect(() => player.play(), [player]);
  useEffect(() => {
    const listener = player.addListener("statusChange", ({ status }) => {
      if (status === "readyToPlay") onReady?.();
      if (status === "error") onFailed?.();
    });
    return () => listener.remove();
  }, [player, onReady, onFailed]);
  return <VideoView player={player} style={style} contentFit="contain" nativeControls />;
}
