/*
 * Drives the dashboard's card and the full list through a test SDK, which records what was opened,
 * where the member moved and what was tracked. Answers and features are set per test, so each one
 * builds its own offering of programs and partners. The last table checks the opening hours as a
 * plain function, without rendering.
 */
import { fireEvent, screen } from "@testing-library/react-native";
import { EngagementFeatures as F } from "../../../model/EngagementFeatures";
import { offering } from "../../../testing/offering";
import { inTurn, openEngagementScreen, withStatus } from "../../../testing/openEngagementScreen";
import { FeaturedPrograms } from "./FeaturedPrograms";
import { getVendorHourLines } from "./getVendorHourLines";
import { ProgramsScreen } from "./ProgramsScreen";

/**
 * Waits for the element to appear, so a press can follow directly on a load or on another press.
 */
const press = async (name: string | RegExp, role = "button") =>
  fireEvent.press(await screen.findByRole(role, { name }));
/**
 * Tile titles count as headers too, so this gives the section titles and the tiles in the order
 * they are rendered.
 */
const headings = () => screen.getAllByRole("header").map(({ props }) => props.children);

/**
 * Short, distinct texts make each button and section easy to find. "Open" is the title above the
 * hours, so its absence shows that the hours were left out.
 */
const drawerContent = {
  vendorProgramSso: { additionalParams: { actionUrl: "act" }, ssoSubType: "partner", ssoType: "sso", url: "default" },
  vendorProgramsDrawer: {
    ...{ call: "Call", continue: "Continue", days: "Days", description: "", email: "Email", hours: "Hours" },
    ...{ operationHoursTitle: "Open", subTitle: "Leaving", title: "Partner" },
  },
} as const;

describe("the dashboard's card", () => {
  test("shows the first two programs whose feature is on, and opens a detail screen, a link and the list", async () => {
    const link = { additionalParams: { programId: "p" }, ssoType: "sso", url: "path" } as const;
    // WHRA and YCP come first but their features aren't switched on, so A and CH take the two
    // places. B would be the third, and the partner stays out because there are programs.
    const programs = {
      WHRA: {},
      YCP: {},
      A: {},
      CH: { answer: { sso: "s" }, ssoLinks: [link], type: "custom" as const },
      B: {},
    };
    const { moves, opened, tracked } = openEngagementScreen(<FeaturedPrograms />, {
      answers: offering({ programs, vendors: [{ title: "Vendor" }] }),
      features: [F.PROGRAMS, F.PROGRAMS_CHOOSE_HEALTHY],
    });
    await press("A");
    await press("CH");
    await press("View All Featured Programs");

    expect(headings()).toEqual(["Featured Programs", "A", "CH"]);
    // The program's answer ends up under apiParams, next to the programId the link already had.
    expect(opened).toEqual([{ ...link, additionalParams: { apiParams: { sso: "s" }, programId: "p" } }]);
    // CH opens a link instead of a screen, so three presses make just two moves.
    expect(moves).toEqual([
      { params: { programId: "A" }, routeName: "engagement/programDetail", type: "navigate" },
      { routeName: "programs/dashboard", type: "navigate" },
    ]);
    // The entry cut off is A's tile press, which reads the same as the one for CH that comes first
    // here.
    expect(tracked.slice(1)).toEqual([
      ["MyHealthDashboard", "My Health Dashboard - Program Tile"],
      ["MyHealthDashboard", "My Health Dashboard - Featured Programs - View All Link"],
      ["programs/dashboard", "view"],
    ]);
  });

  test("offers two partners to a member without programs, whose drawer dials without the TTY note", async () => {
    // Two contacts, to show that the call uses the first number. The note in brackets is dropped
    // and the rest is put into dashes, giving 800-555-0119. Neither contact has hours.
    const contact = ["(800) 555-0119 (TTY 711)", "8005550000"].map((phone_num) => ({
      hours_of_operation: [],
      phone_num,
    }));
    const { opened } = openEngagementScreen(<FeaturedPrograms />, {
      answers: offering({
        content: drawerContent,
        vendors: [{ contact, title: "V1" }, { title: "V2" }, { title: "V3" }],
      }),
    });
    await press("V1");
    await screen.findByText("Leaving");
    // V3 is beyond the limit of two, and V1 has neither an email nor hours to show.
    expect(screen.queryByText(/V3|Email|Open/)).toBeNull();
    await press("Call");
    expect(opened).toEqual([{ additionalParams: { phone: "800-555-0119" }, ssoType: "call-link" }]);
    // Calling also closes the drawer, through the wrapper that the drawer's buttons share.
    expect(screen.queryByText("Leaving")).toBeNull();
  });

  test("says when it can't load, and loads again", async () => {
    jest.spyOn(console, "warn").mockImplementation(() => {});
    // The first request gets the 500 and the reload gets the second answer in turn, so the test
    // passes only if Reload really asks again.
    openEngagementScreen(<FeaturedPrograms />, { answers: { "op=programs": inTurn(withStatus(500), undefined) } });
    expect(screen.getByText("Loading programs...")).toBeTruthy();
    await screen.findByText(/error while retrieving your content/);
    await press("Reload", "link");
    await screen.findByText("24/7 Nurse Line");
  });
});

describe("the list", () => {
  const featured = {
    data: {
      programsv2: { programsv2Response: { programs: ["X", "Y"].map((id) => ({ id, image: "a.png", title: id })) } },
    },
  };

  // With the query answered, X and Y are featured and the member's own A and B move below. When it
  // fails, A is featured instead and the title turns singular, so a failure doesn't empty the
  // page.
  test.each([
    ["brings two", featured, ["Featured Programs", "X", "Y", "Additional Programs", "A", "B"]],
    ["fails", withStatus(500), ["Featured Program", "A", "Additional Programs", "B"]],
  ])("when the query for featured programs %s", async (_, answer, expected) => {
    jest.spyOn(console, "warn").mockImplementation(() => {});
    openEngagementScreen(<ProgramsScreen />, {
      answers: { "op=programsv2": answer, ...offering({ programs: { A: {}, B: {} } }) },
      features: [F.PROGRAMS_V2],
    });
    // B is on the page in both cases, so it works as the signal that loading is over.
    await screen.findByText("B");
    expect(headings()).toEqual(expected);
  });

  test("says when it is empty", async () => {
    openEngagementScreen(<ProgramsScreen />, { answers: offering({}) });
    await screen.findByText("You have no other programs right now.");
  });

  test("a coach's tile is tracked twice", async () => {
    const { tracked } = openEngagementScreen(<ProgramsScreen />);
    await press(/^Well-Being Coach/);
    // The order matters: the coach's own entry is recorded before the general one.
    expect(tracked).toEqual([
      ["Programs", "Programs - Well-being Coach"],
      ["Programs", "Programs ID- WBCLARK Tile"],
    ]);
  });

  // The part the sign-on rows share. The action address comes from the drawer's content and the
  // name from the partner, so each row adds just its url.
  const signOn = { additionalParams: { actionUrl: "act", vendorName: "N" }, ssoSubType: "partner", ssoType: "sso" };

  // The first four partners have no buttons to press, as their tile opens the result directly. The
  // last two have an email, so they pass through the drawer, where Continue signs on and Email
  // opens a mail link.
  test.each([
    [{ link: "site", type: "Redirect" }, [], [{ ssoSubType: "web", ssoType: "static-link", url: "site" }]],
    [{ link: "", type: "SSO" }, [], [{ ...signOn, url: "" }]],
    [{ contact: [{ hours_of_operation: [{ days: "" }] }], type: "sso" }, [], [{ ...signOn, url: "default" }]],
    [{ link: "site", type: "other" }, [], [{}]],
    [{ email: "a@b.c", link: "", type: "sso" }, ["Continue"], [{ ...signOn, url: "default" }]],
    [{ email: "a@b.c" }, ["Email"], [{ additionalParams: { email: "a@b.c" }, ssoType: "email-link" }]],
  ])("the partner %j, then %j, opens %j", async (vendor, buttons, expected) => {
    const { opened } = openEngagementScreen(<ProgramsScreen />, {
      answers: offering({ content: drawerContent, vendors: [{ ...vendor, title: "V", vendorName: "N" }] }),
    });
    // One at a time, because a drawer button isn't there until the tile has been pressed.
    for (const name of ["V", ...buttons]) await press(name);
    expect(opened).toEqual(expected);
  });
});

// The first case spans two contacts: Monday gives a line for days and one for hours, while
// Saturday has an opening time but no closing time and so gives its days alone. In the second case
// Sat is dropped along with the entry before it.
test.each([
  [
    [[{ closes: "5", days: "Mon", opens: "8", timezone: "ET" }], [{ days: "Sat", opens: "9" }]],
    ["Days: Mon", "Hours: 8 - 5 ET", "Days: Sat"],
  ],
  [[[{ days: "" }, { days: "Sat" }]], []],
])("a partner's hours %j read %j", (hours, lines) => {
  // Each inner list becomes one contact, so the second case is a single contact with two entries.
  const contact = hours.map((hours_of_operation) => ({ hours_of_operation }));
  // One label ends in a colon and the other doesn't, yet both must read with exactly one.
  expect(getVendorHourLines({ contact }, { days: "Days: ", hours: "Hours" })).toEqual(lines);
});
