/*
 * Describes the requests for care plans, their articles and a member's features. The reads pass
 * through readers kept with the clinical model, while the care plan update accepts an empty
 * answer.
 */
import { asCarePlanArticle, asEligibleCarePlans, asFeatureEligibility } from "../../model/clinical/carePlans";
import type { Operations } from "../createClient";
import { json, jsonIfAny } from "../send";
import { CLINICAL, MEMBER, TCP } from "./paths";

/**
 * Listing and updating share a path and differ by method. A header whose parameter is null is
 * silently left out, so `metaConsumer` is also listed as required, which makes a call without it
 * throw.
 */
export const CarePlanApi = {
  careplanControllerEligibleCareplan: {
    method: "GET",
    path: `${CLINICAL}/careplans`,
    query: ["programCode"],
    read: json(asEligibleCarePlans),
  },
  careplanControllerCarePlanUpdate: {
    method: "POST",
    path: `${CLINICAL}/careplans`,
    headers: { metaConsumer: "meta-consumer" },
    required: ["metaConsumer"],
    body: "json",
    read: jsonIfAny,
  },
  contentHubControllerGetItem: {
    method: "GET",
    path: `${MEMBER}/hwcontent/{itemId}`,
    query: ["type", "version"],
    required: ["type"],
    read: json(asCarePlanArticle),
  },
  homeTestKitControllerGetOrderDetails: {
    method: "GET",
    path: `${TCP}/membership/v2/member/{mbrUid}/features`,
    query: ["featureSet", "cached"],
    required: ["featureSet"],
    read: json(asFeatureEligibility),
  },
} as const satisfies Operations;
