/*
 * Says in the video's place that it can't be played, with the same words on the screen and in the
 * announcement.
 */
import { BodyCopy } from "../../../../components";
import { useAnnouncement } from "../../../../platform/accessibility/useAnnouncement";
import { useContent, useStyles } from "../../../core/hooks";

export function Unplayable() {
  const { videoUnavailable } = useContent().healthNews.details;
  return (
    <BodyCopy {...useAnnouncement(videoUnavailable)} style={useStyles().healthNews.video.message}>
      {videoUnavailable}
    </BodyCopy>
  );
}
