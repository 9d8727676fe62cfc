/*
 * Shows a news video in the common item page and plays it in an overlay. Pressing the mask on the
 * picture opens the overlay, and closing it or leaving the screen stops it.
 */
import { useState } from "react";
import { useConfig, useNavFocusEffect } from "../../../core/hooks";
import { useViewModel } from "../../../core/useViewModel";
import { VideoOverlay } from "../../common/video/VideoOverlay";
import { ItemPage } from "./ItemPage";
import { useItemVisit } from "./useItemVisit";

/** Another scheme could name a file on the phone. */
const VIDEO_ADDRESS = /^(https?:\/\/|data:video\/)/i;

export function HealthNewsVideoScreen() {
  const [viewModel] = useViewModel("healthNewsVideo");
  const visit = useItemVisit(viewModel);
  const { item, params } = visit;
  const picture = useConfig().getDamImage(`sme_md_lg_${params.topicId}.jpg`);
  const [isPlaying, setIsPlaying] = useState(false);
  const stop = () => setIsPlaying(false);
  // The effect does nothing on focus but hands back stop as its cleanup, so the video doesn't play
  // on behind another screen.
  useNavFocusEffect(() => stop);

  // Takes the first source with an accepted address. If there is none, uri is undefined and the
  // page shows the picture instead.
  const uri = Object.values(item?.sources ?? {}).find((source) => VIDEO_ADDRESS.test(source));
  return (
    <ItemPage
      image={uri ? undefined : { uri: picture }}
      kind="video"
      onPressMask={() => setIsPlaying(true)}
      ratingImage={picture}
      video={uri}
      visit={visit}
    >
      <VideoOverlay isVisible={isPlaying} onClose={stop} title={item?.title} uri={uri} videoId={item?.videoId} />
    </ItemPage>
  );
}
