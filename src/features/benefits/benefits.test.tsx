/*
 * Covers the choice of a benefit text by state and plan, directly on getBenefitTexts, and the
 * choice of the full page's address, through a press on the rendered screen.
 */
import { fireEvent, screen } from "@testing-library/react-native";
import { benefits } from "../../labels/brand/en/benefits";
import { openScreen } from "../../testing/openScreen";
import { StateLob, ZelbronaPlanType } from "../../types";
import { BenefitType, getBenefitTexts } from "./benefitTexts";
import { ZelbronaBenefits } from "./ZelbronaBenefits";

const { GA, IA, TX } = StateLob;
const { HAWK_I, PATHWAYS, STAR, STAR_KIDS } = ZelbronaPlanType;

// Texas never falls back to a text for the whole state: STAR_KIDS looks for TX_STAR_KIDS, finds
// nothing and gives undefined. Georgia with STAR uses the plain GA key.
test.each([
  [TX, STAR, "TX_STAR"],
  [GA, PATHWAYS, "GA_PATHWAYS"],
  [GA, STAR, "GA"],
  [TX, STAR_KIDS, undefined],
  [TX, undefined, undefined],
])("a member in %s with the plan %s reads the text %s", (stateLob, zelbronaPlanType, key) => {
  // Each content equals its own key, so the result tells which key was looked up.
  const texts = {
    ...benefits.mainPage,
    medical: { content: { GA: "GA", GA_PATHWAYS: "GA_PATHWAYS", TX_STAR: "TX_STAR" }, title: "Medical" },
  };
  const memberContext = { stateLob, stateSpecificContext: { zelbronaPlanType } };
  const [shown] = getBenefitTexts([BenefitType.MEDICAL], texts, memberContext, { isRendered: () => true });
  expect(shown).toEqual({ content: key, title: "Medical" });
});

// The rows are a link for the plan, an empty one that gives way to the state's, and no links at
// all, where the screen must still navigate.
test.each([
  [{ HAWK_I: "https://hawk-i.example.com", IA_UNKNOWN: "https://iowa.example.com" }, "https://hawk-i.example.com"],
  [{ HAWK_I: "", IA_UNKNOWN: "https://iowa.example.com" }, "https://iowa.example.com"],
  [undefined, undefined],
])("with the links %j the full page is at %s", (planSpecificLinks, url) => {
  const { appContext } = openScreen(<ZelbronaBenefits />, {}, (context) => {
    const memberContext = { stateLob: IA, stateSpecificContext: { zelbronaPlanType: HAWK_I } };
    // The member context and the links must both be in place before the press, because the address
    // is worked out then.
    context.state = { ...context.state, memberContext };
    context.updateAppData({ deeplinks: { planSpecificLinks } });
  });
  expect(screen.queryByText("Dental")).toBeNull(); // not in this plan
  fireEvent.press(screen.getByText("website"));
  expect(appContext.getNavigationHandler().navigate).toHaveBeenCalledWith({
    navigationAction: "benefitsWebviewPressed",
    navigationParams: { url, useSMCookie: false },
  });
});
