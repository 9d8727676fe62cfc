/*
 * Lays a window-wide overlay with a close button over the page and plays in it a hosted video, a
 * video file, or both. An id goes through `HostedPlayer`, which finds the address first; a `uri`
 * goes straight to `Player`. Both players are keyed by their source, so another video starts with
 * fresh state instead of the last one's address or failure.
 */
import { useContext } from "react";
import { View } from "react-native";
import { SafeAreaInsetsContext } from "react-native-safe-area-context";
import { Icon, IconNames } from "../../../../components";
import type { Style } from "../../../../components/theme/sheet";
import { Touchable } from "../../../../platform/interaction/Touchable";
import { Overlay } from "../../../../platform/overlay/Overlay";
import { useConfig, useContent, useStyles } from "../../../core/hooks";
import { EngagementRoutes } from "../../../core/navigation/EngagementRoutes";
import { HostedPlayer } from "./HostedPlayer";
import { Player } from "./Player";

interface Props {
  isVisible: boolean;
  onClose: () => void;
  /** For screen readers. */
  /** In place of the slice `healthNews.video`. */
  styles?: Record<"closeButton" | "closeContainer" | "container" | "player", Style>;
  title?: string;
  /** The address of a video file. */
  uri?: string;
  /** The id at the video service. */
  videoId?: string;
}

/** Plays a video over the whole window. Shows nothing without a video, or for a host without a video account. */
export function VideoOverlay({ isVisible, onClose, styles: given, title, uri, videoId }: Props) {
  const { brightcove } = useConfig();
  const { healthNews, screenTitles } = useContent();
  const { video } = useStyles().healthNews;
  // A given set replaces the slice as a whole; the two are not merged, so it has to bring all four
  // styles.
  const styles = given ?? video;
  // Reading the context directly gives null where no provider is mounted, and the padding is then
  // 0. The library's own hook would throw there.
  const insets = useContext(SafeAreaInsetsContext);
  // Comes after the hooks, which must run on each render. The account is required even for a plain
  // `uri`. An account with blank ids passes here and ends in the player's notice.
  if (!brightcove || !(uri || videoId)) return null;
  // `||` also replaces an empty title, so the overlay and its players have a name for screen
  // readers.
  const label = title || screenTitles[EngagementRoutes.HEALTH_NEWS_DETAIL_VIDEO];
  // With both sources the two players stand one below the other and only the hosted one starts by
  // itself, as `autoPlay` is `!videoId` for the file.
  return (
    <Overlay
      accessibilityLabel={label}
      isVisible={isVisible}
      onBackdropPress={onClose}
      overlayStyle={[styles.container, { paddingBottom: insets?.bottom ?? 0, paddingTop: insets?.top ?? 0 }]}
    >
      <Touchable
        accessibilityLabel={healthNews.details.accCloseLabel}
        accessibilityRole="button"
        onPress={onClose}
        style={styles.closeContainer}
      >
        <Icon name={IconNames.DELETE} size={20} style={styles.closeButton} />
      </Touchable>
      {videoId ? (
        <View style={styles.player}>
          <HostedPlayer account={brightcove} key={videoId} label={label} videoId={videoId} />
        </View>
      ) : null}
      {uri ? (
        <View style={styles.player}>
          <Player autoPlay={!videoId} key={uri} label={label} uri={uri} />
        </View>
      ) : null}
    </Overlay>
  );
}
