/*
 * Shows a play button for a program's video and the overlay that plays it. The caller owns the
 * open state: onPlay and onClose only report, and the overlay follows isPlaying.
 */
import { H4, Icon, IconNames } from "../../../../components";
import { Touchable } from "../../../../platform/interaction/Touchable";
import { useContent, useStyles } from "../../../core/hooks";
import { EngagementRoutes } from "../../../core/navigation/EngagementRoutes";
import { VideoOverlay } from "../../common/video/VideoOverlay";

interface Props {
  isPlaying: boolean;
  onClose: () => void;
  onPlay: () => void;
  /**
   * Without it the button shows the general title of the video screen, while the overlay gets
   * none.
   */
  title?: string;
  videoId: string;
}

export function ProgramVideo({ isPlaying, onClose, onPlay, title, videoId }: Props) {
  const { screenTitles } = useContent();
  const styles = useStyles().programs.programDetail;
  // The overlay gets the page's styles, with the container set after the spread so that the video
  // player's wins.
  return (
    <>
      <Touchable accessibilityRole="button" onPress={onPlay} style={styles.videoContainer}>
        <Icon name={IconNames.PLAY_ROUND} size={24} style={styles.videoIcon} />
        <H4 maxFontSizeMultiplier={1.5} accessibilityRole="none" style={styles.videoButton}>
          {title || screenTitles[EngagementRoutes.HEALTH_NEWS_DETAIL_VIDEO]}
        </H4>
      </Touchable>
      <VideoOverlay
        isVisible={isPlaying}
        onClose={onClose}
        styles={{ ...styles, container: styles.videoPlayerContainer }}
        title={title}
        videoId={videoId}
      />
    </>
  );
}
