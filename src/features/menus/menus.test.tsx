/*
 * Tests the menus at two levels. The section builders are called directly with fake feature
 * switches, which makes it cheap to check how combinations change the actions. The rendered menus
 * are then pressed like a user would, and the recorded moves and requests are compared.
 */
import { fireEvent, screen, waitFor } from "@testing-library/react-native";
import { FeatureNames } from "../../app/features/FeatureNames";
import { buildLabelTree } from "../../labels";
import { openScreen } from "../../testing/openScreen";
import { Languages } from "../../types";
import { getClaimsAction, MoreMenuCold, MoreMenuHot } from ".";
import { getColdSections } from "./getColdSections";
import { getHotSections } from "./getHotSections";

/**
 * The real English labels, so the tests may look entries up by the text that a user sees.
 */
const labels = buildLabelTree(Languages.EN);

/**
 * Everything is on except what is named, and nothing is restricted; `featuresWithout()` therefore
 * stands for a member with all features.
 */
const featuresWithout = (...off: FeatureNames[]) => ({
  isRendered: (name: unknown) => !off.includes(name as FeatureNames),
  isRestricted: () => false,
});

// Covers the four combinations of the two switches; the last one must give no action at all.
test.each([
  [[], "claimsPressed"],
  [[FeatureNames.MEDICAL_CLAIMS], "pharmacyClaimsPressed"],
  [[FeatureNames.PHARMACY], "medicalClaimsPressed"],
  [[FeatureNames.MEDICAL_CLAIMS, FeatureNames.PHARMACY], undefined],
])("claims without %j", (off, action) => expect(getClaimsAction(featuresWithout(...off))).toBe(action));

test("benefits of some plans are on the web", () => {
  // Overrides the restriction alone, so the entry is still rendered and just its target differs.
  const restricted = { ...featuresWithout(), isRestricted: () => true };
  const actions = [featuresWithout(), restricted].map(
    (features) => getHotSections(features, labels, {})[0].items.find(({ text }) => text === "Benefits")?.action,
  );
  expect(actions).toEqual(["planBenefitsHotPressed", "benefitsExternalPressed"]);
});

test("switched-off entries are missing, and web sites of one state need no list", () => {
  // `LANGUAGES` and `ACCESSIBILITY` remove entries, while `MULTI_STATE` removes none and changes
  // the action of the last one.
  const off = [FeatureNames.LANGUAGES, FeatureNames.MULTI_STATE, FeatureNames.ACCESSIBILITY];
  const [, { items }] = getColdSections(featuresWithout(...off), labels, {});
  expect(items.map(({ action }) => action)).toEqual([
    "faqColdPressed",
    "privacyPolicyColdPressed",
    "termsOfUseColdPressed",
    "wasteFraudAbuseColdPressed",
    "visitWebsiteColdPressedSingleState",
  ]);
});

test("the menu before signing in leads to the doctors", () => {
  const { moves } = openScreen(<MoreMenuCold />);
  screen.getByText("App Version 1.4.1");
  fireEvent.press(screen.getByRole("button", { name: "Find a Doctor" }));
  expect(moves).toEqual(["findCareColdPressed"]);
});

test("the version can be left out", () => {
  openScreen(<MoreMenuCold showAppVersion={false} />);
  expect(screen.queryByText(/App Version/)).toBeNull();
});

test("a member logs out", async () => {
  const { moves, sent } = openScreen(<MoreMenuHot />);
  fireEvent.press(screen.getByRole("button", { name: "Log Out" }));
  // Logging out sends a request, so the move is awaited rather than expected right after the
  // press.
  await waitFor(() => expect(moves).toEqual(["logoutHotPressed"]));
  expect(sent.map(({ request }) => request)).toEqual(["POST secure/logout"]);
});
