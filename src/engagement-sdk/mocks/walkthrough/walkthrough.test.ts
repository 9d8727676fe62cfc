/*
 * Runs the SDK's own services against the walkthrough's fetch function, so that requests, sample
 * answers and the services' parsing are tested together. `start` creates services for a language,
 * while the member's state lives in the walkthrough and outlasts them; that is why it is reset
 * before each test, and why new services still see what earlier ones changed. The tests follow a
 * member through plans, news, interests, rewards and trackers, and check that texts and pictures
 * resolve to bundled content.
 */
import { dayjs } from "../../../platform/dates";
import { Language } from "../../content/Language";
import type { ActionPlan } from "../../model/actionPlans/ActionPlan";
import { ActivityType } from "../../model/actionPlans/Activity";
import { MetricInterval } from "../../model/devices/LocalDateRange";
import { MetricType } from "../../model/devices/MetricType";
import { defaultServices } from "../../services/defaultServices";
import { testContext } from "../../services/testing/startServices";
import { getContentImage } from "../../utils/getContentImage";
import { linkSampleTracker, resetWalkthrough, sampleClip, samplePicture, walkthroughFetch } from ".";

// Makes the SDK's pauses return at once, so the tests don't spend real time on them. Jest lifts
// this call above the imports, so the services get the replacement.
jest.mock("../../utils/wait", () => ({ wait: async () => {} }));

const ME = "m1";
/**
 * A matcher, not a value: it stands inside expected arrays and objects and fits whichever bundled
 * drawing is there.
 */
const bundled = expect.stringMatching(/^data:image\/png;base64,/);

/** The SDK's own services, set up as the host of a sample build does it. */
function start(language = Language.EN) {
  // A name without a drawing becomes a web address, as it would in a host. Such an address fails
  // the `bundled` matcher, so a missing drawing shows up as a failed test.
  const picture = (name: string) => samplePicture(name) ?? `https://example.org/${name}`;
  return defaultServices(
    testContext(
      (url, request) =>
        walkthroughFetch(url, { ...request, headers: { "x-kwex-language": language, ...request?.headers } }),
      {
        language,
        pictures: { getImage: picture, getDamImage: picture, getSemImage: picture },
      },
    ),
  );
}

/**
 * The device services hand back an Error as a value. Throwing it makes the test fail with the real
 * cause and narrows the type for the lines that follow.
 */
function loaded<T>(outcome: T | Error): T {
  if (outcome instanceof Error) throw outcome;
  return outcome;
}

// The sample member is shared by all tests of the file, and without this a plan or save from one
// test would leak into the next.
beforeEach(resetWalkthrough);

describe("action plans", () => {
  // Starts new services on each call, so the result comes from the walkthrough's state and not
  // from something the services under test have kept.
  const activePlan = async () => (await start().actionPlansService.getActionPlanData()).activeActionPlan as ActionPlan;

  test("a member switches plans, works through one and earns a badge", async () => {
    // These services stay the same for the whole test, as they would during one visit of the app.
    const { actionPlansService: service, badgesService, badgesContentService } = start();
    expect(await activePlan()).toBeUndefined();
    await service.registerActionPlan("ap1eatkvovr1");
    // Leaves the first plan before the second is started. Both starts count towards the badges
    // checked at the end, although the first plan was never worked on.
    await service.unregisterActionPlan(ME, "ap1eatkvovr1");
    await service.registerActionPlan("ap6slekvovr1");
    const { actionPlanId, tasks } = await activePlan();
    // No task is done yet, so the rating must be refused and the plan must stay active for the
    // steps below.
    expect(await service.updateActionPlan(ME, { actionPlanId, ratingFeedback: 5 })).toMatchObject({ isSuccess: false });

    // The first two activities of the first task, in the form the service takes.
    const [first, second] = tasks[0].activities.map(({ activityId }) => ({
      actionPlanId,
      taskId: tasks[0].id,
      activityId,
    }));
    await service.registerActivity(ME, first);
    // Leaving the first activity has to remove its progress, or two activities would show as
    // active further down.
    await service.unregisterActivity(ME, actionPlanId, first.taskId, first.activityId);
    await service.registerActivity(ME, second);
    const started = await activePlan();
    expect(started).toMatchObject({
      planName: "Sleep Better",
      currentActivityId: second.activityId,
      tasksCompleted: 0,
    });
    // Checks all three activities: the one that was left is inactive again, the second is active
    // and the third was never touched.
    expect(started.tasks[0].activities.map(({ isActive }) => isActive)).toEqual([false, true, false]);
    // The start is dated back by the task's three days, so the member can go on at once. The
    // difference is in whole days and drops the extra hour.
    expect(dayjs().diff(started.tasks[0].activities[1].createdTime, "day")).toBe(3);

    // Completes the second activity of each task and nothing else, which shows that one activity
    // is enough. Beyond the first task these were never started, so completing has to work without
    // a start.
    for (const [index, { id, activities }] of tasks.entries()) {
      await service.updateActivity({ actionPlanId, taskId: id, activityId: activities[1].activityId, feedback: [] });
      // The count rises by one per round: after the first task it is 1, after the second 2.
      expect((await activePlan()).tasksCompleted).toBe(index + 1);
    }
    // The same call that was refused above now succeeds, as the last task is done. It is the first
    // completed plan, which earns the first badge.
    expect(await service.updateActionPlan(ME, { actionPlanId, ratingFeedback: 5 })).toEqual({
      isSuccess: true,
      earnedBadge: "BASIC",
      earnedPoints: 100,
    });

    const { actionPlans } = await service.getActionPlanData();
    // The finished plan is no longer active but keeps its mark, and the plan that was left must
    // not appear here.
    expect(actionPlans.filter(({ status }) => status !== "INACTIVE")).toMatchObject([
      { actionPlanId, status: "COMPLETED" },
    ]);
    const { achievements } = await badgesService.getBadges(await badgesContentService.getContent());
    // Two plans were started and one was completed: the first entry shows the 2 of 4, the second
    // the earned badge and the next one to reach.
    expect(achievements.slice(2, 4)).toMatchObject([
      { progressLabel: "2/4 action plans" },
      { earnedBadge: "BASIC", targetBadge: "NOVICE" },
    ]);
  });

  test.each([Language.EN, Language.ES])(
    "in %s every activity of every plan opens, with its links and pictures",
    async (language) => {
      const { actionPlansService: plans, activityContentService: content } = start(language);
      const { actionPlans, addDeviceScreen } = await plans.getActionPlanData();
      // Stands for the host's settings. With `mockData` off, pictures take the ordinary way
      // through the host's picture functions.
      const params = { imagePath: "https://example.org/", mockData: false };
      // The last argument plays the SDK's built-in pictures. The text "built in" makes it plain in
      // the expectations when one of them is used in place of a drawing.
      const shown = (key: string) => getContentImage(key, params, { actionPlanBg: { uri: "built in" } } as never);
      expect(actionPlans).toHaveLength(6);
      expect(shown(addDeviceScreen.image)).toEqual({ uri: bundled });

      // Plans are started one after the other without leaving the one before, so this relies on a
      // start replacing the active plan.
      for (const { actionPlanId, images, deviceRequired } of actionPlans) {
        // The order follows the keys of `images`. The fourth picture is the one that differs:
        // plans that need a device show the built-in background there.
        expect(Object.values(images).map(shown)).toEqual(
          [bundled, bundled, bundled, deviceRequired ? "built in" : bundled, bundled].map((uri) => ({ uri })),
        );
        await plans.registerActionPlan(actionPlanId);
        const activities = (await activePlan()).tasks.flatMap((task) => task.activities);
        // A set drops repeats, so a size of 15 means that the plan leads to fifteen different
        // contents.
        expect(new Set(activities.map(({ referenceId }) => referenceId)).size).toBe(15);

        for (const { activityType, referenceId: id, duration } of activities) {
          if (activityType === ActivityType.CHALLENGE) {
            const { days, image } = await content.getChallenge(id);
            // One picture for the challenge and one per day, so this also checks the number of
            // days: a duration of 5 expects six pictures.
            expect([image, ...days.map((day) => day.image)]).toEqual(Array(duration + 1).fill(bundled));
            // Follows the links of every day, and the opened article must carry the same fields as
            // its link. Videos are opened as articles too.
            for (const link of days.flatMap((day) => [...day.articles, ...day.videos]))
              expect(await content.getArticle(link.id)).toMatchObject(link);
          } else if (activityType === ActivityType.MEALPLAN) {
            const { levels, image } = await content.getMealPlan(id);
            // Takes the first recipe of the first day as a sample; the other slots are not opened.
            const [recipe] = levels[0].days[0].slots[0].uiElements;
            // The first level must have as many days as the activity lasts.
            expect([image, levels[0].days.length]).toEqual([bundled, duration]);
            expect(await content.getRecipe(recipe.id ?? "")).toMatchObject({
              title: recipe.title,
              images: [{ uri: bundled }],
            });
          } else {
            const { title, imagePath, sources } = await content.getArticle(id);
            const isVideo = activityType === ActivityType.VIDEO;
            // A video needs a clip, and its title has to be the same in the article and in the
            // plan's video component. For other activities both the clip and the video must be
            // absent.
            expect([imagePath, sources?.mp4, (await plans.getVideo(id))?.title]).toEqual(
              isVideo ? [bundled, sampleClip, title] : [bundled, undefined, undefined],
            );
          }
        }
      }
    },
  );

  test("the in-app message fits the member's plan and ends once it is answered", async () => {
    // New services for each look, so the message is asked for again after every change.
    const message = () => start().inAppService.getActionPlanInAppData("queryMcid");
    const { actionPlansService } = start();
    // Without a plan the message invites the member to choose one; after the start below, the same
    // request brings the one about progress.
    expect(await message()).toMatchObject({ notificationIntent: "NGNA" });
    await actionPlansService.registerActionPlan("ap3getkvovr1");
    expect(await message()).toMatchObject({ notificationIntent: "NP" });
    // Sent straight to the walkthrough, without a service. A path without a host is enough to be
    // answered.
    await walkthroughFetch("api/message/notificationfeedback", { method: "POST" });
    expect(await message()).toBeUndefined();
  });
});

describe("health news", () => {
  test("every entry of the explore list has topics with pictures that this host's filters let through", async () => {
    const { healthNewsService: news, healthNewsContentService } = start(Language.ES);
    // Leaves out the entry for another site, whose topics carry that site as author and would fail
    // the author check below.
    const entries = (await healthNewsContentService.getExplore()).MHN_EXPLORE[0].Explore.filter(
      ({ exploreId }) => exploreId !== "Qurvane",
    );
    expect(entries).toHaveLength(9);
    for (const { exploreId, imagePath, title } of entries) {
      // Asks for one category at a time, so the answer holds a single entry, which is unpacked
      // here.
      const [{ topics, categoryName }] = (await news.getHealthNewsTopics("10", undefined, undefined, exploreId))
        .categories;
      // The name of the category and the title of the entry come from the same list, so they have
      // to be equal in Spanish too. More than one topic is required, so that no entry opens a
      // nearly empty list.
      expect([imagePath, categoryName, topics.length > 1]).toEqual([bundled, title, true]);
      for (const topic of topics)
        expect(topic).toMatchObject({ image: bundled, author: "Goodwell", title: expect.not.stringMatching(/covid/i) });
    }
    const { topics } = await news.getNewContentTopics();
    // Fixes the kinds of the first three items, and so the start of the library's order: changing
    // the order there breaks this on purpose-built lists as well.
    expect(topics.slice(0, 3)).toMatchObject([
      { contentType: "article" },
      { title: "Tacos de frijoles negros" },
      { contentType: "video" },
    ]);
  });

  test("a long list comes in pages", async () => {
    const { healthNewsService: news } = start();
    // Page and size go in as text, as they do in a query.
    const pages = [await news.getTrendingTopics("10"), await news.getTrendingTopics("10", "2")];
    expect(pages.map(({ pagination }) => pagination.nextPage)).toEqual([2, undefined]);
    // As many different topics as the total means that the two pages neither repeat a topic nor
    // skip one.
    expect(new Set(pages.flatMap(({ topics }) => topics.map(({ topicId }) => topicId))).size).toBe(
      pages[0].pagination.total,
    );
  });

  test("saves and thumbs show in the lists and in the item, until the member logs out", async () => {
    const { healthNewsService: news, contentHubService: hub, activityContentService: content } = start();
    const savedIds = async () => (await news.getSavedTopics()).topics.map(({ topicId }) => topicId);
    // The sample member starts with one saved item, which is kept here to compare the order later.
    const [atFirst] = await savedIds();
    const [{ topicId }] = (await news.getNewContentTopics()).topics;

    await hub.updateContentItem(ME, { contents: [{ topicId, isSaved: true }] });
    // Carries the thumb alone. The save from the call before must survive it, which the checks
    // below confirm.
    await hub.updateContentItem(ME, { contents: [{ topicId, thumbStatus: "UP" }] });
    // The latest save comes first.
    expect(await savedIds()).toEqual([topicId, atFirst]);
    expect((await news.getNewContentTopics()).topics[0].isSaved).toBe(true);
    expect(await content.getArticle(topicId)).toMatchObject({ isSaved: true, thumbStatus: "UP" });

    // Removes both saves in one call, which leaves the list empty.
    await hub.updateContentItem(ME, { contents: [topicId, atFirst].map((id) => ({ topicId: id, isSaved: false })) });
    // An empty list is answered with a 404 and not with an empty page, so the service rejects.
    await expect(savedIds()).rejects.toMatchObject({ status: 404 });

    // Started but not awaited, so that the reset below comes while the request is under way.
    const late = walkthroughFetch("api/contents", {
      method: "PUT",
      body: JSON.stringify({ contents: [{ topicId, isSaved: true }] }),
    });
    // The late request must not write to the member that exists after the reset; otherwise the
    // topic would show up among the saves of the next session.
    resetWalkthrough();
    await late;
    // Back to the one initial save, without the topic from the late request.
    expect(await savedIds()).toEqual([atFirst]);
  });

  test.each([
    ["Lentil soup", "0", 1, 1],
    ["CANELA avena", "0", 1, 1],
    ["sueno", "0", 4, 4],
    ["health", "10", 17, 7],
    ["zebra", "0", 0, 0],
  ])("a search for %s from hit %s counts %d and brings %d", async (words, skip, count, length) => {
    // The services run in English, yet the Spanish words find their items because search covers
    // both languages, whatever the case or accents. The row for "health" starts at hit 10 of 17,
    // so 7 remain.
    const { items, pagination } = await start().contentHubService.searchContentFeed(ME, words, "10", skip);
    expect([pagination?.count, items.length]).toEqual([count, length]);
    // The walkthrough sends the titles under regional codes, and the service turns them into plain
    // language codes.
    for (const { data } of items)
      expect([data.thumbnail, Object.keys(data.title.consumer)]).toEqual([bundled, ["en", "es"]]);
  });
});

test("chosen interests are kept", async () => {
  const { interestsService } = start();
  // Reads the interests back through the service and flattens them to the codes of the selected
  // ones.
  const chosen = async () =>
    (await interestsService.getInterests()).interestTypes.flatMap(({ interests }) =>
      interests.filter(({ isSelected }) => isSelected).map(({ code }) => code),
    );
  expect(await chosen()).toEqual([]);
  // The type is left blank, so the codes alone have to be enough to find the interests again.
  await interestsService.updateInterests({
    hasAnswered: true,
    interestTypes: [{ type: "", interests: [{ code: "P5" }, { code: "EC1" }] }],
  });
  expect(await chosen()).toEqual(["P5", "EC1"]);
});

test("a reported activity adds its dollars", async () => {
  const { bexService, rewardsContentService, selfReportingService } = start();
  // Loads the contents anew each time, so that the two readings differ by nothing but the report
  // between them.
  const incentives = async () =>
    bexService.getBexIncentives(await rewardsContentService.getContent(), undefined, undefined, true);
  const before = await incentives();
  // Two finished offers and one finished step: 25 + 10 + 10.
  expect(before.earnedDollarAmount).toBe(45);
  // The first program is the gatekeeper, and its sign-on action must have been turned into the
  // sub-type that opens the rewards site.
  expect(before.programs[0]).toMatchObject({
    isGatekeeper: true,
    rewardData: { amount: "$20", ssoConfig: { ssoSubType: "ZIZIDAVURIZ" } },
  });

  // The date has to be in the form month/day/year, or the report is answered with "failure" and
  // stores nothing.
  const report = {
    userIdentifier: ME,
    activityName: "",
    activityCode: "DENTALEXAM",
    activityCompletionDate: "03/05/2024",
    activityInfo: [],
  };
  expect(await selfReportingService.postSelfReporting(report)).toEqual({ status: "success" });
  const after = await incentives();
  // The dental exam is worth 20, so 45 becomes 65. It is the fourth offer, hence index 3; changing
  // the order of the offers changes this index.
  expect([after.earnedDollarAmount, after.programs[3].rewardData.statusText]).toEqual([65, "Completed 03/05/2024"]);
  // The three activities finished at the start and the one just reported.
  expect((await bexService.getBexActivities()).activities).toHaveLength(4);
});

test("programs, partners, badges and milestones have Spanish texts and bundled pictures", async () => {
  const services = start(Language.ES);
  const { displayPrograms, vendorPrograms } = await services.programsService.getPrograms(
    await services.programsContentService.getContent(),
  );
  const { categories = [] } = await services.badgesContentService.getContent();
  const { milestones } = await services.rewardsService.getRewardsMilestones(
    await services.rewardsContentService.getContent(),
  );

  // Begins at the second program, so this checks the order of the offers together with their
  // Spanish titles.
  expect(displayPrograms.slice(1, 4).map(({ title }) => title)).toEqual([
    "Asesor de bienestar",
    "Guías de salud preventiva",
    "Recursos sobre el cáncer",
  ]);
  // The pictures of programs, partners and milestones have already passed through the host's
  // functions in `start`. The badge contents give mere names, so these are resolved here.
  const pictures = [
    ...displayPrograms.flatMap(({ images }) => [images.small, images.large]),
    ...[...vendorPrograms, ...milestones].map(({ imageUrl }) => imageUrl),
    ...categories
      .flatMap((each) => [each.imageInactive, ...(each.badges ?? []).map(({ image }) => image)])
      .map((name) => samplePicture(name ?? "")),
  ];
  // Fifteen programs with a small and a large picture make 30; then come two partners, three
  // milestones and 35 badge pictures. A new program or badge changes the count.
  expect(pictures).toEqual(Array(30 + 2 + 3 + 35).fill(bundled));
});

test.each([
  [
    "https://example.org/public/images/../mobile/ENGAGE_BADGE-TAKE-ACTION-GOLD-ACTIVE_V1.png?v=2",
    samplePicture("RewardsBadgesTakeActionGold.png"),
  ],
  ["../mobile/ENGAGE_BADGE-STEP-UP-INACTIVE_V1.png", samplePicture("RewardsBadgesStepUpLocked.png")],
  ["sme_md_lg_CL9999999.jpg", bundled],
  ["metric", undefined],
  ["constructor", undefined],
])("the picture for %s", (name, expected) => {
  // The cases cover a path with a query, an inactive badge that equals the locked one, an unknown
  // article id that falls back to a general drawing, and two names that must stay without a
  // drawing. "constructor" exists on every plain object, so it guards the check for own keys.
  expect(samplePicture(name)).toEqual(expected);
});

test("a linked tracker competes for its metrics until the member has chosen, and charts end in today's value", async () => {
  const { deviceIntegrationService: devices } = start();
  // Linking goes through the walkthrough itself, in place of the sign-in at a tracker's own site.
  await linkSampleTracker("polar");
  const linked = loaded(await devices.loadConnectionData()).connections.filter(({ isConnected }) => isConnected);
  // Two trackers are linked from the start and the new one joins them, each with a bundled logo.
  expect(linked).toMatchObject(["fitbit", "nokia", "polar"].map((type) => ({ type, logoUrl: bundled })));
  // Only the newcomer is in conflict, as the metrics already had their devices before it was
  // linked.
  expect(loaded(await devices.loadSummaryAndAutoFixEdgeCase(true)).conflictedDeviceTypes).toMatchObject([
    { deviceType: "polar" },
  ]);

  // Chooses for one metric alone. That settles the conflict, and the steps stay with their earlier
  // device.
  await devices.setMetricDevices([[MetricType.Sleep, "polar"]]);
  const summary = loaded(await devices.loadSummary(true));
  expect(summary).toMatchObject({
    conflictedDeviceTypes: [],
    selectedDeviceTypes: { sleep: "polar", steps: "fitbit" },
  });

  // Asks for ten days, from six days ago to three days ahead. Future days can have no values, so
  // seven remain.
  const chart = loaded(
    await devices.getChartData(
      MetricType.Steps,
      MetricInterval.daily,
      dayjs().subtract(6, "day"),
      dayjs().add(3, "day"),
    ),
  );
  // The last value of the chart is today's and has to equal the one in the summary, so the two
  // screens don't contradict each other.
  expect([chart.data.size, [...chart.data.values()].pop()]).toEqual([7, summary.measurements.steps?.value]);

  // Also undoes the choice of devices, so sleep goes back to the tracker it had at the start.
  resetWalkthrough();
  expect(loaded(await devices.loadSummary(true)).selectedDeviceTypes.sleep).toBe("fitbit");
});
