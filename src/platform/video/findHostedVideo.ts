import { Platform } from "react-native";
import { http } from "../http";

const PLAYBACK_SERVICE = "https://edge.api.brightcove.com/playback/v1";

export interface VideoAccount {
  accountId: string;
  policyKey: string;
}

interface Rendition {
  container?: string;
  /** Present on a copy-protected one. */
  key_systems?: unknown;
  src?: string;
  type?: string;
}

/** Android's player knows a stream only by the end of its path, and would read any other as a broken file. */
const isStream = ({ src }: Rendition) => /^[^?#]*\.m3u8([?#]|$)/i.test(String(src));
const isFile = ({ container, type }: Rendition) => container === "MP4" || type === "video/mp4";

/** Asks the video service for an address that this device can play. Rejects when there is none. */
export async function findHostedVideo({ accountId, policyKey }: VideoAccount, videoId: string): Promise<string> {
  if (!accountId || !policyKey) throw new Error("The account of the video service is not set");
  const { bodyString = "" } = await http.request(
    `${PLAYBACK_SERVICE}/accounts/${encodeURIComponent(accountId)}/videos/${encodeURIComponent(videoId)}`,
    { headers: { Accept: `application/json;pk=${policyKey}` }, method: "GET" },
  );
  const renditions: Rendition[] = JSON.parse(bodyString).sources;
  const open = renditions.filter(({ key_systems, src }) => !key_systems && String(src).startsWith("https://"));
  const [stream, file] = [open.find(isStream), open.find(isFile)];
  // A stream adapts to a slow connection and carries the captions, but not every browser plays one.
  const address = (Platform.OS === "web" ? (file ?? stream) : (stream ?? file))?.src;
  if (!address) throw new Error("The video has no playable rendition");
  return address;
}
