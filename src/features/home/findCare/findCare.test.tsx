/*
 * Checks the ZIP code addition by itself, then presses the options on the real screen and compares
 * the navigation each one asks for. The content is chosen so that one plan address exists, one is
 * lacking for the member's state, and the screener has none at all.
 */
import { fireEvent, screen } from "@testing-library/react-native";
import { FeatureNames } from "../../../app/features/FeatureNames";
import { openScreen } from "../../../testing/openScreen";
import { StateLob, ZelbronaPlanType } from "../../../types";
import { getUrlWithZipcode } from "./getUrlWithZipcode";
import { ZelbronaFindCare } from "./ZelbronaFindCare";

/**
 * Has both marks of a plan directory, alphaprefix= and brand=, so a ZIP code can be added.
 */
const DIRECTORY = "https://care.example.com/?alphaprefix=ZKA&brand=ZLB";

// In the second row the & and = of the input are encoded, so they cannot start a parameter of
// their own. The fourth address has client= but no alphaprefix=, so it stays as it is.
test.each([
  [DIRECTORY, "94077", `${DIRECTORY}&zipcode=94077&provtype=P`],
  [DIRECTORY, "9&x=1", `${DIRECTORY}&zipcode=9%26x%3D1&provtype=P`],
  [DIRECTORY, undefined, DIRECTORY],
  ["https://care.example.com/?client=ZLB", "94077", "https://care.example.com/?client=ZLB"],
  [undefined, "94077", undefined],
])("%s for ZIP code %s", (url, zipCode, expected) => {
  expect(getUrlWithZipcode(url, zipCode, "P")).toBe(expected);
});

/**
 * Renders the screen for a Georgia member and returns a function that presses a row and gives back
 * the latest navigation.
 */
function open(zipCode?: string) {
  const { appContext } = openScreen(<ZelbronaFindCare />, {}, (context) => {
    context.updateAppData({
      deeplinks: {
        checkSymptoms: "https://symptoms.example.com",
        communityResources: "https://help.example.com",
        findDoctorPlanSpecificLinks: { GA: { PATHWAYS: DIRECTORY } },
        findPharmacyPlanSpecificLinks: { TX: { STAR: DIRECTORY } },
      },
    });
    context.features.setRendered(FeatureNames.STATE_PLAN_URL, true);
    // Rendered on purpose, so that only the lacking address can keep the screener out of the menu.
    context.features.setRendered(FeatureNames.HEALTH_RISK_SCREENER, true);
    context.state = {
      ...context.state,
      memberContext: {
        stateLob: StateLob.GA,
        stateSpecificContext: { zelbronaPlanType: ZelbronaPlanType.PATHWAYS },
      },
      memberProfile: { addresses: { home: { zipCode } } },
    };
  });
  return (name: RegExp) => {
    fireEvent.press(screen.getByText(name));
    return jest.mocked(appContext.getNavigationHandler().navigate).mock.lastCall?.[0];
  };
}

test("each option opens its page, the plan's own ones near the member", () => {
  // Nine digits go in, and the address expected below has the first five.
  const press = open("940771804");
  expect(press(/^Find Doctors/)).toEqual({
    navigationAction: "findDoctorsHospitalsPressed",
    navigationParams: { url: `${DIRECTORY}&zipcode=94077&provtype=P` },
  });
  // The content has pharmacy pages for TX alone, so this member gets no address, yet the row is
  // there and still navigates.
  expect(press(/^Find a Pharmacy/)).toEqual({
    navigationAction: "findCareFindPharmacyPressed",
    navigationParams: { url: undefined },
  });
  // The one web page expected to open without the cookie option.
  expect(press(/^Community/)).toEqual({
    navigationAction: "communityResourcesPressed",
    navigationParams: { url: "https://help.example.com", useSMCookie: false },
  });
  expect(press(/^Check My Symptoms/)).toEqual({
    navigationAction: "checkSymptomsPressed",
    navigationParams: { url: "https://symptoms.example.com", useSMCookie: true },
  });
  expect(press(/^Talk to a Nurse/)).toEqual({
    navigationAction: "talkToNursePressed",
    navigationParams: { programId: "247NRSLN" },
  });
  // its page is not in the content
  expect(screen.queryByText(/Health Risk Screener/)).toBeNull();
});
