/*
 * Feeds start-up answers to the content store and checks how they settle: links, paths and errors
 * by language, supported versions in one list for both. Each test builds its own store around a
 * language that can be switched, and links and paths are read for the language selected at that
 * moment. Malformed fields must leave earlier content as it was.
 */
import { type AppData, Languages } from "../../types";
import { defaultEndpointPaths } from "../endpoints";
import { AppContent } from "./AppContent";

function create() {
  const appContext = { state: { selectedLanguage: Languages.EN } };
  const content = new AppContent(appContext);
  const take = (language: Languages) => ({ next: (record: AppData) => content.takeIn(record, language) });
  return { appContext, content, english: take(Languages.EN), spanish: take(Languages.ES) };
}

test("each language keeps its own content over the built-in one; the supported versions are shared", () => {
  const { appContext, english, spanish, content } = create();
  // The array of codes files one record per code: 500 replaces the built-in English record and
  // new.1 is added.
  english.next({
    deeplinks: { planSpecificLinks: { STAR: "https://a.example", VODU: "https://b.example" } },
    endpoints: { LOGOUT: "bye", NEW: "new" },
    errors: [{ errorCode: ["500", "new.1"], errorTitle: "New" }],
    supportedVersions: ["1.4.1"],
  });
  // Nested maps merge key by key, so STAR gets the new address while VODU keeps its own.
  english.next({ deeplinks: { planSpecificLinks: { STAR: "https://c.example" } } });
  spanish.next({ supportedVersions: [] });

  expect(content.deeplinks).toEqual({ planSpecificLinks: { STAR: "https://c.example", VODU: "https://b.example" } });
  expect(content.languagesWithoutLinks).toEqual(["ES"]);
  expect(content.endpoints).toEqual({ ...defaultEndpointPaths, LOGOUT: "bye", NEW: "new" });
  expect(content.exceptions.EN.get("new.1")).toEqual({ errorCode: "new.1", errorTitle: "New" });
  expect(content.exceptions.EN.get("500")?.errorTitle).toBe("New");
  expect(content.exceptions.ES.get("500")?.errorTitle).toBe("Lo sentimos, parece que hay un problema");
  appContext.state.selectedLanguage = Languages.ES;
  // The empty list from the Spanish answer has replaced 1.4.1 for both languages.
  expect([content.deeplinks, content.endpoints, content.supportedVersions]).toEqual([{}, defaultEndpointPaths, []]);
});

test("errors that arrive after the first failure count too", () => {
  const { english, content } = create();
  // This read loads the built-in catalogue and empties the waiting list. Without it the test would
  // cover just the first filing, not adding to a table already built.
  expect(content.exceptions.EN.has("late.1")).toBe(false);
  english.next({ errors: [{ errorCode: "late.1" }] });
  expect(content.exceptions.EN.has("late.1")).toBe(true);
});

test("malformed content changes nothing", () => {
  const { english, content } = create();
  english.next({ deeplinks: { findDoctor: "https://a.example" }, supportedVersions: ["1"] });
  // JSON.parse is needed for the last entry: it makes __proto__ an own key, while an object
  // literal would set the prototype instead.
  const malformed: unknown[] = [
    null,
    "text",
    { deeplinks: null, endpoints: ["x"], errors: {}, supportedVersions: null },
    { deeplinks: { findDoctor: null, playStore: 7, programs: ["x"] }, supportedVersions: ["1", null] },
    { deeplinks: [1], endpoints: { LOGOUT: { a: 1 }, LOGIN: null }, errors: [null, 7, {}, { errorCode: 5 }] },
    JSON.parse('{"deeplinks":{"__proto__":{"findPharmacy":"x"}},"endpoints":{"__proto__":{"LOGIN":"x"}}}'),
  ];
  for (const record of malformed) english.next(record as AppData);
  expect(content.deeplinks).toEqual({ findDoctor: "https://a.example" });
  // A plain read also finds inherited values, so this fails if one of the __proto__ maps became a
  // prototype.
  expect([content.deeplinks.findPharmacy, content.endpoints.LOGIN]).toEqual([undefined, undefined]);
  expect(content.endpoints).toEqual(defaultEndpointPaths);
  expect(content.exceptions.EN.size).toBe(create().content.exceptions.EN.size);
  expect(content.supportedVersions).toEqual(["1"]);
});
