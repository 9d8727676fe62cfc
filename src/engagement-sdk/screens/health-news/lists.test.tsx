/*
 * Runs the dashboard's cards, the feed with its saved list, and a topic's page against scripted
 * answers, alone or side by side. Saving is the thread through most of them: a press shows at once
 * in the lists on the screen, the request follows, and a refusal turns the ribbons back. Answers
 * given in turn stand for successive loads, and held-back answers let a test look at the screen
 * while a request is still under way. Coming back to a screen gives it the focus again, which
 * reloads the dashboard and the feed but not a topic's page.
 */
import { screen } from "@testing-library/react-native";
import { DOUBLE_TAP_TIME } from "../../../platform/interaction/ignoreSecondTap";
import { Language } from "../../content/Language";
import { EngagementRoutes as Routes } from "../../core/navigation/EngagementRoutes";
import { EngagementFeatures as Features } from "../../model/EngagementFeatures";
import {
  inTurn,
  lateAnswer,
  lostConnection,
  openEngagementScreen,
  withStatus,
} from "../../testing/openEngagementScreen";
import { HealthNewsFeedScreen } from "./feed/HealthNewsFeedScreen";
import { HealthNewsCards } from "./HealthNewsCards";
import { TopicLandingPage } from "./TopicLandingPage";
import { APOLOGY, page, press, pressLabel, queries, records, settle, statesOf, topic } from "./testing/stories";

describe("the dashboard's cards", () => {
  // The odd casing of "CoViD" and "qurvane" is deliberate: both must be recognized whatever their
  // case.
  const topics = [topic("About CoViD"), topic("Web", { author: "qurvane" }), topic("A"), topic("B")];

  // Without features the first two topics are dropped, and with both features B is missing
  // although nothing bars it. So the cards stop at three, and the filter runs before that cut:
  // otherwise A alone would be left in the first row.
  test.each([
    [[], ["A", "B"]],
    [[Features.SHOW_COVID], ["About CoViD", "A", "B"]],
    [
      [Features.SHOW_COVID, Features.SHOW_QURVANE],
      ["About CoViD", "Web", "A"],
    ],
  ])("with the features %j are %j", async (features, titles) => {
    openEngagementScreen(<HealthNewsCards />, { answers: { newcontent: { topics } }, features });
    // A is shown in each of the rows, so its arrival tells that the list has loaded.
    await screen.findByText("A");
    expect(topics.map(({ title }) => title).filter((title) => screen.queryByText(title))).toEqual(titles);
  });

  test("offer a reload after a failure, and are gone when there are none", async () => {
    openEngagementScreen(<HealthNewsCards />, { answers: { newcontent: inTurn(lostConnection, page([])) } });
    expect(screen.queryByText(APOLOGY)).toBeNull();
    await press("Reload");
    await settle();
    // With no topics the cards render nothing at all, not even a title.
    expect(screen.toJSON()).toBeNull();
  });

  test("open each kind on its screen, and another site's page through the host", async () => {
    const url = "https://news.example/a";
    const topics = [
      topic("A", { contentType: "topic" }),
      topic("B", { contentType: "recipe" }),
      topic("C", { author: "Qurvane", url }),
    ];
    const { moves, opened } = openEngagementScreen(<HealthNewsCards />, {
      answers: { newcontent: { topics } },
      features: [Features.SHOW_QURVANE],
    });
    for (const title of ["A", "B", "C"]) await press(title);
    // Two moves for three presses: C has an address of its own, so it goes to the host and not to
    // a screen of the SDK.
    expect(moves).toMatchObject([
      { params: { topicId: "A" }, routeName: Routes.HEALTH_NEWS_DETAIL_ARTICLE },
      { params: { topicId: "B" }, routeName: Routes.HEALTH_NEWS_DETAIL_RECIPE },
    ]);
    expect(opened).toEqual([{ ssoSubType: "web", ssoType: "static-link", url }]);
  });

  test("ask before they remove, naming the kind in the member's language", async () => {
    const answers = {
      newcontent: page(["A"], 0, { contentType: "recipe", isSaved: true }),
      "/contents": {},
      savedlist: page([]),
    };
    const { sentTo } = openEngagementScreen(<HealthNewsCards />, { answers, language: Language.ES });
    // The item is already saved, so this press asks for its removal, and the question names the
    // recipe as "receta".
    await pressLabel("guardar");
    screen.getByText("¿Seguro que quiere quitar este contenido (receta)?");
    await press("No");
    expect(statesOf("guardar")).toEqual([true]);
    // Puts the clock past the double-tap time, so that the next press on the ribbon counts as a
    // new one and not as the second half of the first.
    jest.spyOn(performance, "now").mockReturnValue(performance.now() + DOUBLE_TAP_TIME);
    await pressLabel("guardar");
    await press("Sí");
    await settle();
    expect(statesOf("guardar")).toEqual([false]);
    expect(records(sentTo("PUT"))).toEqual([{ contents: [{ contentType: "recipe", isSaved: false, topicId: "A" }] }]);
  });
});

test("a save shows in every list at once, and in none when the server refuses", async () => {
  // Held back so that the first check sees the ribbons before the server has refused.
  const refusal = lateAnswer(new Response(null, { status: 500 }));
  const list = page(["A"]);
  const answers = { "/contents": refusal, "/categories": [list], newcontent: list, provider: list, savedlist: list };
  openEngagementScreen(
    <>
      <HealthNewsCards />
      <HealthNewsFeedScreen />
      <TopicLandingPage />
    </>,
    { answers, features: [Features.SHOW_AROUND_WEB], params: { categoryId: "SLEEP" } },
  );
  await screen.findByText("More Sleep");
  await pressLabel("save");
  // Five ribbons for the same topic: one on the dashboard, three in the feed (new content, a
  // category and around the web) and one on the topic's page.
  expect(statesOf("save")).toEqual(Array(5).fill(true));
  await settle(refusal.arrive);
  expect(statesOf("save")).toEqual(Array(5).fill(false));
});

test("a double tap on a card's ribbon saves, and doesn't ask to take it back", async () => {
  openEngagementScreen(<HealthNewsCards />, {
    answers: { "/contents": {}, newcontent: page(["A"]), savedlist: page([]) },
  });
  await pressLabel("save");
  await pressLabel("save");
  await settle();
  expect(statesOf("save")).toEqual([true]);
  // After the first tap the ribbon is on, so an unguarded second tap would ask for a removal and
  // open the popup.
  expect(screen.queryByText("Yes")).toBeNull();
});

test("a slow save still shows in a list that has loaded meanwhile", async () => {
  const stored = lateAnswer({});
  // The second list still has A as not saved, since the save hasn't been answered when it loads.
  // The finished save must win over that older state, and must leave B alone.
  const answers = { "/contents": stored, newcontent: inTurn(page(["A"]), page(["A", "B"])), savedlist: page([]) };
  const { comeBack } = openEngagementScreen(<HealthNewsCards />, { answers });
  await pressLabel("save");
  comeBack();
  await screen.findByText("B");
  await settle(stored.arrive);
  expect(statesOf("save")).toEqual([true, false]);
});

describe("the feed", () => {
  test("has a section for each category with topics, which stay when a later load fails", async () => {
    const categories = [
      { categoryId: "X", categoryNm: "Food", ...page(["F1", "F2"]) },
      { categoryNm: "Empty", ...page([]) },
    ];
    // The new content loads once and then loses its connection, while the other two sections can
    // be loaded again.
    const answers = {
      "/categories": categories,
      newcontent: inTurn(page(["N1", "N2", "N3", "N4"]), lostConnection),
      provider: page(["W"]),
    };
    const { comeBack, moves } = openEngagementScreen(<HealthNewsFeedScreen />, {
      answers,
      features: [Features.SHOW_AROUND_WEB],
    });
    await press("More Food");
    await press("More");
    expect(moves.map(({ params }) => params)).toEqual([
      { categoryId: "X", categoryName: "Food" },
      { author: "Qurvane", categoryName: "Around The Web" },
    ]);
    // The second load fails: the apology appears, and the topics of the first load must stay.
    comeBack();
    await screen.findByText(APOLOGY);
    // The new content stops at three topics and a category at one, so N4 and F2 are missing. The
    // category without topics doesn't get its title either.
    expect(["N3", "N4", "F1", "F2", "Empty"].filter((text) => screen.queryByText(text))).toEqual(["N3", "F1"]);
  });

  test.each([
    [Language.EN, "More Mind & body", "capitalize"],
    [Language.ES, "Más sobre Mind & body", "none"],
  ] as const)("capitalizes every word of a title in English only (%s)", async (language, link, textTransform) => {
    const answers = { "/categories": [{ categoryNm: "Mind & body", ...page(["A"]) }], newcontent: page([]) };
    openEngagementScreen(<HealthNewsFeedScreen />, { answers, language });
    // The capitals come from the style alone: the text itself stays "Mind & body" in both
    // languages.
    for (const text of [link, "Mind & body"]) expect(await screen.findByText(text)).toHaveStyle({ textTransform });
  });

  // Opens the feed and goes to its saved list. It waits for the feed's own title first, and a
  // test's answers replace the empty defaults.
  const openSaved = async (answers: Record<string, object>) => {
    const opened = openEngagementScreen(<HealthNewsFeedScreen />, {
      answers: { "/categories": [], newcontent: page([]), ...answers },
    });
    await screen.findByText("Recommended for You");
    await press("Saved");
    return opened;
  };

  test("keeps the saved items when a later page isn't found, and starts over on return", async () => {
    // The second argument of a page is the number of the next one. The pages lead from 1 to 2 to
    // 3, and the 404 for page 3 ends the list: A and B stay, and the button goes.
    const { comeBack, sentTo } = await openSaved({
      savedlist: inTurn(page(["A"], 2), page(["B"], 3), withStatus(404), page(["C"])),
    });
    await press("Load more");
    await press("Load more");
    await settle();
    expect(["A", "B", "Load more"].filter((text) => screen.queryByText(text))).toEqual(["A", "B"]);
    comeBack();
    await screen.findByText("C");
    expect(screen.queryByText("A")).toBeNull();
    // The first page is asked for without a query, both at the opening and on return.
    expect(queries(sentTo("savedlist"))).toEqual([undefined, "page=2", "page=3", undefined]);
  });

  test("shows after each removal what the server still has, and leads from the empty list to the articles", async () => {
    const saved = page(["A"], 0, { isSaved: true });
    // The three saved lists answer the opening and the reload after each removal. Both removals
    // lose their answer, so the reload decides: the first time A is still there and its ribbon can
    // be pressed again, the second time the 404 means an empty list.
    await openSaved({ "/contents": lostConnection, savedlist: inTurn(saved, saved, withStatus(404)) });
    for (const _attempt of ["lost", "stored, with a lost answer"]) {
      await pressLabel("save");
      await press("Yes");
      await settle();
    }
    await press("View Articles");
    screen.getByText("Recommended for You");
  });
});

describe("a topic's page", () => {
  // The category picks the path and wins over an author, as the last row shows. Only the provider
  // path names page 1 in its first request.
  test.each([
    [{ categoryId: "Trending" }, "trending", ["limit=10", "limit=10&page=2"]],
    [{ categoryId: "Qurvane" }, "provider", ["limit=10&page=1&author=Qurvane", "limit=10&page=2&author=Qurvane"]],
    [{ author: "Ann" }, "provider", ["limit=10&page=1&author=Ann", "limit=10&page=2&author=Ann"]],
    [{ author: "Ann", categoryId: "X" }, "/categories", ["limit=10&categoryId=X", "limit=10&page=2&categoryId=X"]],
  ])("for %j pages through %s, and asks nothing on return", async (params, path, sent) => {
    // The categories path answers with a list of sections, the other two with a single page, hence
    // the wrapping. "covid" is dropped because its feature is off.
    const pages = [page(["A", "covid"], 2), page(["B"])].map((each) => (path === "/categories" ? [each] : each));
    const { comeBack, sentTo } = openEngagementScreen(<TopicLandingPage />, {
      answers: { [path]: inTurn(...pages) },
      params,
    });
    await press("Load More");
    await screen.findByText("B");
    comeBack();
    await settle();
    // The second page names no next one, so the button goes, while A from the first page stays.
    expect(["A", "covid", "Load More"].filter((text) => screen.queryByText(text))).toEqual(["A"]);
    expect(queries(sentTo(path))).toEqual(sent);
  });

  test("drops the late answer of the category before", async () => {
    const late = lateAnswer([page(["Old"])]);
    // The answers are keyed by a part of the query, since both categories use the same path.
    const answers = { "categoryId=X": late, "categoryId=Y": [page([])] };
    const { show } = openEngagementScreen(<TopicLandingPage />, { answers, params: { categoryId: "X" } });
    show(<TopicLandingPage />, { categoryId: "Y" });
    await screen.findByText(/nothing here yet/);
    // The answer for X arrives when the page already shows Y as empty, and must not fill it.
    await settle(late.arrive);
    expect(screen.queryByText("Old")).toBeNull();
  });
});
