/*
 * Decides from the navigation state whether the tab bar is drawn, by comparing the names on the
 * active path with two lists of exceptions.
 */
import type { NavigationState } from "@react-navigation/native";
import { activePath } from "../tree/go";

/** Pages that use the whole screen. */
const fullScreenRoutes = new Set([
  "BenefitsExternal",
  "BenefitsWebview",
  "ChangePCP",
  "ChatBot",
  "CheckSymptoms",
  "CommunityResources",
  "ContactInfoPortal",
  "DoctorsHospitals",
  "FindCareChangePcp",
  "FindCareFindPharmacy",
  "MedicaidAndPharmacyOnboarding",
  "MedicaidOnboarding",
  "MedicaidPharmacyExternal",
  "MedicaidPharmacyExternalMoreMenu",
  "MessageUs",
  "PharmacyOnboarding",
  "RenewalWebsite",
  "RequestCall",
  "StaticContentBrowser",
  "WasteFraudAbuse",
]);

/** Stacks that do so with every page. */
const fullScreenStacks = new Set(["PrivacyPolicyChatBot", "TermsOfUseChatBot"]);

/**
 * Pages count only at the end of the path, so a page opened from "ChatBot" can show the bar again;
 * a listed stack hides it from any position.
 */
export function isTabBarVisible(tabs: NavigationState) {
  const names = activePath(tabs).map(({ name }) => name);
  return !fullScreenRoutes.has(names.at(-1) ?? "") && !names.some((name) => fullScreenStacks.has(name));
}
