/*
 * Chooses between a bundled picture and a remote address for a content key. Bundled ones are used
 * for metric backgrounds and, with sample data, for addresses the table knows.
 */
import type { ServiceParams } from "../model/ServiceParams";
import { EngagementLogger } from "./EngagementLogger";
import { urlJoin } from "./urls";

/** Which bundled picture stands in for an address with sample data. */
const mockPictures = [
  ["carousel_eat_health", "eatHealthy"],
  ["carousel_healthy_weight", "achieveHealthyWeight"],
  ["carousel_get_active", "getActive"],
  ["carousel_reduce_stress", "reduceStress"],
  ["carousel_sleep_better", "sleepBetter"],
  ["carousel_increase_energy", "increaseEnergy"],
] as const;

/**
 * Derived from the table, so a new row there obliges callers to supply its picture in `png`.
 */
type PictureName = "actionPlanBg" | (typeof mockPictures)[number][1];

const logger = new EngagementLogger();

/** The image source for a picture that action-plan content names. */
export function getContentImage<Picture>(
  key: string,
  { imagePath, mockData }: Pick<ServiceParams, "imagePath" | "mockData">,
  png: Record<PictureName, Picture>,
): Picture | { uri: string } {
  if (key.endsWith("metric")) return png.actionPlanBg;
  const uri = urlJoin(imagePath, key);
  if (!mockData) return { uri };
  // The first fragment found anywhere in the joined address wins; without one, the address itself
  // is used.
  const name = mockPictures.find(([fragment]) => uri.includes(fragment))?.[1];
  logger.debug(name ? "Got mock image for " : "Unknown mock image ", uri);
  return name ? png[name] : { uri };
}
