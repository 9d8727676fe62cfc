import { useVideoPlayer, VideoView } from "expo-video";
import { useEffect, useState } from "react";
import { ActivityIndicator, Platform, StyleSheet, View } from "react-native";
import type { VideoProps } from "./types";

export type * from "./types";

/** Fills its parent with a video and the system's controls. It stops when it is unmounted. */
export function Video({ accessibilityLabel, autoPlay, isPoster, onError, uri }: VideoProps) {
  const player = useVideoPlayer(uri, (created) => {
    // Without a limit a poster would download most of the video.
    if (isPoster) created.bufferOptions = { preferredForwardBufferDuration: 3 };
    else if (autoPlay) created.play();
  });

  const [status, setStatus] = useState(player.status);
  useEffect(() => {
    const subscription = player.addListener("statusChange", (change) => setStatus(change.status));
    setStatus(player.status);
    return () => subscription.remove();
  }, [player]);
  useEffect(() => {
    if (status === "error") onError?.();
  }, [onError, status]);
  // Android's controls have no sign for waiting: on a slow connection the screen would only be black.
  const showsSpinner = status === "loading" && !isPoster && Platform.OS === "android";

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
      {showsSpinner && (
        <View aria-hidden pointerEvents="none" style={StyleSheet.absoluteFill} testID="videoSpinner">
          <ActivityIndicator color="white" size={96} style={StyleSheet.absoluteFill} />
        </View>
      )}
    </View>
  );
}
