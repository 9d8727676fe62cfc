/*
 * Checks the program services in two ways: `transformHours` directly with tables of hours, and the
 * whole path from a stubbed server answer to a selected program. For the second way `start` builds
 * the services, one described program and a `select` function, so that a test states just the
 * fields it is about. The expected values show what a member in state MOMCD gets.
 */
import { EngagementFeatures } from "../../model/EngagementFeatures";
import type { HoursTexts, ProgramContent } from "../../model/programs/ProgramsContent";
import { startServices } from "../testing/startServices";
import { transformHours } from "./transformHours";

/**
 * Labels differ on purpose from the words in the entries, such as "Shut" for "CLOSED", so a result
 * shows that the text came from here. Days without a label, such as Tuesday, are not used below.
 */
const hours: HoursTexts = {
  days: { monday: "Mon", thursday: "Thu", saturday: "Sat", sunday: "Sun" },
  available247: "Available 24/7",
  available247Overrides: { NEMCD: "Always" },
  closed: "Shut",
  easternTime: "ET",
  am: "am",
  pm: "pm",
};

// Closing at "12 a.m." is not enough for the all-day label: Monday to Thursday opens at 8 and
// keeps its hours. The override "Always" differs from `available247`, so the hours are still
// written after it. An unknown day leaves just the colon.
test.each([
  ["Monday-Thursday", "8 a.m.", "12 a.m.", "", "Mon - Thu:", "8:00am-12:00am ET"],
  ["Saturday", "8:30 a.m.", "7.30 p.m.", "", "Sat:", "8:30am-7:30pm ET"],
  ["Monday-Sunday", "12 a.m.", "12 a.m.", "MOMCD", "Available 24/7", ""],
  ["Monday-Sunday", "12 a.m.", "12 a.m.", "NEMCD", "Always", "12:00am-12:00am ET"],
  ["Sunday", "CLOSED", "", "", "Sun:", "Shut"],
  ["Funday", "", "", "", ":", ""],
])("%s from %s to %s in %j", (scheduleDay, openTime, closeTime, state, lblDays, lblHours) => {
  expect(transformHours([{ scheduleDay, openTime, closeTime }], state, hours)).toEqual([{ lblDays, lblHours }]);
});

test("hours whose texts the plan's document lacks are written as they came", () => {
  const entry = { closeTime: "5 p.m.", openTime: "8 a.m.", scheduleDay: "Monday" };
  // Without `am` and `pm` the received "a.m." and "p.m." are used, and without `easternTime` the
  // space before it is trimmed off.
  const { am, easternTime, pm, ...others } = hours;
  const [{ lblHours }] = transformHours([entry], "", others as HoursTexts);
  expect(lblHours).toBe("8:00a.m.-5:00p.m.");
});

function start(program: object, entry: Partial<ProgramContent>, features: EngagementFeatures[] = []) {
  // The first program has no entry in the content below, which lets a test see that such a program
  // is left out of the list.
  const displayPrograms = [{ displayProgramId: "undescribed" }, { displayProgramId: "MHR", ...program }];
  const started = startServices(
    { "op=programs": { data: { programs: { programsResponse: { displayPrograms } } } } },
    {
      isFeatureOn: (feature) => features.includes(feature),
      // The code comes back as the day, so the chat hours in a result reveal which code was asked
      // for.
      getChatHours: async (code) => [{ scheduleDay: code, openTime: "Closed" }],
    },
  );
  const content = { hours, programs: [{ programId: "MHR", title: "Content", type: "custom" as const, ...entry }] };
  return { ...started, content, select: () => started.programsService.getSelectedProgram("MHR", content) };
}

// Rows two and three differ in the feature alone, and so do the last two, which shows that the
// feature decides between the titles.
test.each([
  ["Server", {}, [], "Content"],
  ["Server", { stateTitle: { MOMCD: "State" } }, [], "State"],
  ["Server", { stateTitle: { MOMCD: "State" } }, [EngagementFeatures.PROGRAMS_USE_DCS_TITLE], "Server"],
  ["Healthy Pregnancy Program", {}, [], "Healthy Pregnancy Program"],
  ["Server", { smartRewardsTitle: "Smart" }, [], "Content"],
  ["Server", { smartRewardsTitle: "Smart" }, [EngagementFeatures.SMART_REWARDS], "Smart"],
])("the title of %s with %j and %j is %s", async (displayProgramNm, entry, features, title) => {
  expect(await start({ displayProgramNm }, entry, features).select()).toMatchObject({ title });
});

// Of the four sections, the first has no limits and the second names MOMCD, so both stay. The
// third belongs to NEMCD and the fourth excludes MOMCD, so both go. The link's own address is
// empty, but not undefined, so the state's address is used.
test("a program's content is prepared for the member's state, and the document stays as it is", async () => {
  const { content, select } = start(
    {},
    {
      stateDescription: { MOMCD: "In Missouri" },
      smallImage: "s.png",
      details: [
        { title: "all" },
        { title: "here", stateLob: ["MOMCD"] },
        { stateLob: ["NEMCD"] },
        { excludeStateLob: ["MOMCD"] },
      ],
      ssoLinks: [
        {
          url: "",
          stateUrls: { MOMCD: "https://mo" },
          stateLinkText: { MOMCD: "Go" },
          additionalParams: { customImage: "c.png" },
        },
      ],
    },
  );
  // Taken before `select` runs, so a change made in place anywhere in the document would show up
  // in the comparison.
  const before = JSON.stringify(content);
  expect(await select()).toMatchObject({
    description: "In Missouri",
    images: { small: "image/s.png", large: "" },
    detail: [{ title: "all" }, { title: "here" }],
    link: { url: "https://mo", text: "Go", additionalParams: { customImage: "image/c.png" } },
    phoneHours: [],
    chatHours: undefined,
  });
  expect(JSON.stringify(content)).toBe(before);
});

test("smart rewards lead to their own address, and a chat has the host's hours", async () => {
  // "Monday" is the chat code here. The stub returns it as the day and "Closed" as the opening
  // time, which become "Mon:" and "Shut".
  const { select } = start(
    { isChatAvailable: true, channelInquiryProgramCd: "Monday" },
    { smartRewardsTitle: "Smart", ssoLinks: [{ url: "plain", additionalParams: { url: "smart" } }] },
    [EngagementFeatures.SMART_REWARDS],
  );
  expect(await select()).toMatchObject({ link: { url: "smart" }, chatHours: [{ lblDays: "Mon:", lblHours: "Shut" }] });
});

test("each query has its own order of parameters, and an answer with data is asked for once", async () => {
  const { programsService, content, context, sent } = start({}, {});
  // Must be set before the first call, because the state is written into the query text. The quote
  // in it tests the escaping.
  context.params.stateLob = 'M"O';
  expect((await programsService.getPrograms(content, { query: { op: "other" } })).displayPrograms).toHaveLength(1);
  // Sends nothing although it passes `false`, as the list of sent requests shows: the answer of
  // the call before is used again.
  await programsService.getPrograms(content, undefined, false);
  // The stubbed answer fills `programs` and not `programsv2`, so both calls reject. Both appear
  // among the sent requests, so a failed answer is not kept.
  await expect(programsService.getProgramsV2(undefined, false)).rejects.toThrow("The answer has no programs.");
  await expect(programsService.getProgramsV2()).rejects.toThrow();
  expect(sent.map(({ line }) => line.replace("POST api/member/secure/api/tcp/engage/graphql", ""))).toEqual([
    "?cached=true&op=programs",
    "?op=programsv2&cached=false",
    "?op=programsv2&cached=true",
  ]);
  expect(JSON.parse(sent[0].body!).query).toContain('programs(underwritingstateCd: "M\\"O")');
});
