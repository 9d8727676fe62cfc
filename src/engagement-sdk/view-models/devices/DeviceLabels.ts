/*
 * Derives the type of the tracker texts from `Content`, so the two can't drift apart.
 */
import type { Content } from "../../content";

export type DeviceLabels = Content["deviceIntegration"];
