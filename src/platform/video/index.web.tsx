import type { VideoProps } from "./types";

export type * from "./types";

/**
 * Fills its parent with a video and the browser's controls. expo-video would render the same element, but without a
 * name, and it leaves the rejection of an interrupted start unhandled.
 */
export const Video = ({ accessibilityLabel, autoPlay, isPoster, onError, uri }: VideoProps) => (
  <video
    aria-hidden={isPoster}
    aria-label={accessibilityLabel}
    autoPlay={autoPlay && !isPoster}
    controls={!isPoster}
    muted={isPoster}
    onError={onError}
    playsInline
    preload="metadata"
    src={uri}
    style={{ ...fill, objectFit: isPoster ? "cover" : "contain", pointerEvents: isPoster ? "none" : "auto" }}
  />
);

const fill = { height: "100%", left: 0, position: "absolute", top: 0, width: "100%" } as const;
