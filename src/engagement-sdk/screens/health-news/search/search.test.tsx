/*
 * Runs both search screens against canned answers, and checks what they show, which requests they
 * send and where they navigate.
 */
import { fireEvent, screen } from "@testing-library/react-native";
import { EngagementRoutes as Routes } from "../../../core/navigation/EngagementRoutes";
import { inTurn, lateAnswer, lostConnection, openEngagementScreen } from "../../../testing/openEngagementScreen";
import { press, queries, settle } from "../testing/stories";
import { HealthNewsSearchResultsScreen } from "./HealthNewsSearchResultsScreen";
import { HealthNewsSearchScreen } from "./HealthNewsSearchScreen";

/**
 * Builds a server answer in which an id is also its title. The count can exceed the ids given,
 * which makes more pages seem available.
 */
const hits = (ids: string[], count = ids.length, locale = "en-US") => ({
  items: ids.map((id) => ({ data: { id, title: { consumer: { [locale]: id } }, type: "video" } })),
  pagination: { count },
});

const openResults = (answers: Record<string, object>) =>
  openEngagementScreen(<HealthNewsSearchResultsScreen />, { answers, params: { query: "a" } });

test("the search page sends a query that isn't blank, and opens a category", async () => {
  const { moves } = openEngagementScreen(<HealthNewsSearchScreen />);
  const field = screen.getByPlaceholderText("Articles, Recipes, Videos");
  // The blank text is submitted first and must leave no move, so the expected list starts with the
  // trimmed words.
  for (const text of [" ", " sore back "]) {
    fireEvent.changeText(field, text);
    fireEvent(field, "submitEditing");
  }
  await press("Sleep");
  expect(field.props.value).toBe("");
  expect(moves.map(({ params }) => params)).toEqual([
    { query: "sore back" },
    { categoryId: "SLEEP", categoryName: "Sleep" },
  ]);
});

test("more hits follow a failure, and a page without any ends the offer", async () => {
  // The first page holds one of 5 hits. The next request fails, its reload asks again with skip 1
  // and brings A2, and the last one, with skip 2, comes back empty. The total then drops from 5 to
  // the 2 hits held, which ends the offer.
  const { sentTo } = openResults({ "/search": inTurn(hits(["A1"], 5), lostConnection, hits(["A2"], 5), hits([], 5)) });
  await screen.findByText("5 Results");
  for (const text of ["Load More", "Reload", "Load More"]) await press(text);
  await screen.findByText("2 Results");
  expect(["A1", "A2", "Load More"].filter((text) => screen.queryByText(text))).toEqual(["A1", "A2"]);
  expect(queries(sentTo("/search"))).toEqual([0, 1, 1, 2].map((skip) => `q=a&top=10&skip=${skip}`));
});

test("a query is searched again after one that found nothing or is still under way, but not while it is held", async () => {
  const late = lateAnswer(hits(["C1"]));
  const { comeBack, sentTo } = openResults({ "q=a": hits(["A1"]), "q=b": hits([]), "q=c": late });
  await screen.findByText("1 Result");
  // Focusing the screen again with the query still held must not send a second request.
  comeBack();
  expect(sentTo("q=a")).toHaveLength(1);

  // A query that finds nothing replaces the held one, so "a" is no longer held when it is asked
  // for later.
  comeBack({ query: "b" });
  await screen.findByText("Suggestions:");
  screen.getByText("Explore by Category");
  comeBack({ query: "c" });
  // Asked for while "c" is still unanswered.
  comeBack({ query: "a" });
  await screen.findByText("A1");
  // The answer for "c" arrives after that for "a" and must not replace it.
  await settle(late.arrive);
  expect(screen.queryByText("C1")).toBeNull();
});

// The language is left at its default, so the Spanish title appears only through the fallback in
// titleOf.
test("a hit with only a Spanish title shows that, and opens without the header's actions", async () => {
  const { moves } = openResults({ "/search": hits(["Hola"], 1, "es-US") });
  await press("Hola");
  const params = { author: "healthwise", hideActions: true, topicId: "Hola" };
  expect(moves).toEqual([{ params, routeName: Routes.HEALTH_NEWS_DETAIL_VIDEO, type: "navigate" }]);
});
