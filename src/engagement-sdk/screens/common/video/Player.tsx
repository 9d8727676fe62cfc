/*
 * Plays the video at one address until it reports an error, then keeps showing the notice; a new
 * address needs a new key.
 */
import { useState } from "react";
import { Video } from "../../../../platform/video";
import { Unplayable } from "./Unplayable";

interface Props {
  autoPlay: boolean;
  label: string;
  uri: string;
}

export function Player({ autoPlay, label, uri }: Props) {
  const [hasFailed, setHasFailed] = useState(false);
  if (hasFailed) return <Unplayable />;
  return <Video accessibilityLabel={label} autoPlay={autoPlay} onError={() => setHasFailed(true)} uri={uri} />;
}
