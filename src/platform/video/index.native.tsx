import { useVideoPlayer, VideoView } from "expo-video";
import { useEffect } from "react";
import { StyleSheet, View } from "react-native";
import type { VideoProps } from "./types";

export type * from "./types";

/** Fills its parent with a video and the system's controls. It stops when it is unmounted. */
export function Video({ accessibilityLabel, autoPlay, isPoster, onError, uri }: VideoProps) {
  const player = useVideoPlayer(uri, (created) => {
    // Without a limit a poster would download most of the video.
    if (isPoster) created.bufferOptions = { preferredForwardBufferDuration: 3 };
    else if (autoPlay) created.play();
  });

  useEffect(() => {
    if (player.status === "error") onError?.();
    const subscription = player.addListener("statusChange", ({ status }) => status === "error" && onError?.());
    return () => subscription.remove();
  }, [onError, player]);

  return (
    <View aria-hidden={isPoster} pointerEvents={isPoster ? "none" : "auto"} style={StyleSheet.absoluteFill}>
      <VideoView
        accessibilityLabel={accessibilityLabel}
        contentFit={isPoster ? "cover" : "contain"}
        nativeControls={!isPoster}
        player={player}
        style={StyleSheet.absoluteFill}
        // Android's default surface is neither cropped by its parent nor moved along with a sliding screen.
        surfaceType={isPoster ? "textureView" : "surfaceView"}
      />
    </View>
  );
}
