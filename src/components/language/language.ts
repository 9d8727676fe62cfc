/*
 * Holds the library's current language, which is English at first.
 */
import { BehaviorSubject } from "../../platform/streams";

export const language = new BehaviorSubject<"en" | "es">("en");
