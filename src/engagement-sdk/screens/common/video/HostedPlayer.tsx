/*
 * Finds the address of a hosted video and hands it to the player, with a spinner until it is known
 * and a notice if the search fails.
 */
import { useEffect, useState } from "react";
import { ActivityIndicator } from "react-native";
import { findHostedVideo, type VideoAccount } from "../../../../platform/video/findHostedVideo";
import { useConfig, useEngagementSdk } from "../../../core/hooks";
import { useWords } from "../../../core/words";
import { describeFailure } from "../../../utils/describeFailure";
import { Player } from "./Player";
import { Unplayable } from "./Unplayable";

interface Props {
  account: VideoAccount;
  label: string;
  videoId: string;
}

/** Plays a video of the video service at once. On sample data every id is the sample clip. */
export function HostedPlayer({ account: { accountId, policyKey }, label, videoId }: Props) {
  const { logger } = useEngagementSdk();
  const { loading } = useWords();
  const clip = useConfig().samples?.clip;
  // Starting from the clip lets sample data play on the first draw, without a search.
  const [uri, setUri] = useState(clip);
  const [hasFailed, setHasFailed] = useState(false);

  // The account's two strings are dependencies, not the object, so an equal account in a new
  // object starts no second search. The address and the failure outlast a change of `videoId`, so
  // the parent must key this component by the id.
  useEffect(() => {
    if (clip) return;
    findHostedVideo({ accountId, policyKey }, videoId).then(setUri, (error) => {
      logger.warn("unable to find a video", describeFailure(error));
      setHasFailed(true);
    });
  }, [accountId, clip, logger, policyKey, videoId]);

  if (hasFailed) return <Unplayable />;
  if (!uri) return <ActivityIndicator accessibilityLabel={loading} accessible color="white" size="large" />;
  return <Player autoPlay label={label} uri={uri} />;
}
