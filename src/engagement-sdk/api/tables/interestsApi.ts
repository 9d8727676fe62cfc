/*
 * Declares the two operations on a member's interests, which share one path. Reading parses the
 * JSON answer with asInterestsRecord; updating must be given a body, and its answer goes through
 * raw instead of a JSON reader.
 */
import { asInterestsRecord } from "../../model/interests";
import type { Operations } from "../createClient";
import { json, raw } from "../send";
import { MEMBER } from "./paths";

/**
 * The const assertion keeps method and path as literal types, while satisfies still checks each
 * entry against Operations without widening it.
 */
export const InterestsApi = {
  interestsControllerGet: { method: "GET", path: `${MEMBER}/interests`, read: json(asInterestsRecord) },
  interestsControllerUpdateInterests: {
    method: "PUT",
    path: `${MEMBER}/interests`,
    required: ["body"],
    body: "json",
    read: raw,
  },
} as const satisfies Operations;
