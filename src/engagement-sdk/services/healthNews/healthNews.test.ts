/*
 * Tests of the three health news services: the shape of topic lists, which texts are kept, the
 * choice of titles in search hits, and what a save does to kept content. The answers are prepared
 * for each test, and `sent` shows which reads went to the server. `inTurn` gives successive
 * answers, so a result also tells which request it came from.
 */
import { Language } from "../../content/Language";
import { inTurn, lateAnswer, startServices, withStatus } from "../testing/startServices";

test("a list of topics gets its name and pictures; without paging it is the last page", async () => {
  const { healthNewsService, warnings } = startServices({
    categories: {
      categories: [
        { categoryNm: "Exercise", topics: [{ topicId: "CL1", image: "other" }] },
        { pagination: { nextPage: null } },
      ],
    },
  });
  // `toEqual` passes over undefined properties, so `pagination: {}` allows an undefined `nextPage`
  // but would fail on the null that was sent.
  expect((await healthNewsService.getHealthNewsTopics()).categories).toEqual([
    {
      categoryName: "Exercise",
      pagination: {},
      topics: [{ topicId: "CL1", category: {}, image: "dam/sme_md_lg_CL1.jpg" }],
    },
    { pagination: {}, topics: [] },
  ]);
  // Only the second category comes without topics, hence a single warning.
  expect(warnings).toEqual(["dCSTopics undefined in HealthNewsTransformer"]);
});

test("documents come in the member's language and are kept, except the saved list's and a failure", async () => {
  const { healthNewsContentService: service, sent } = startServices(
    { VIDEO: inTurn(withStatus(500), {}), GET: {} },
    { language: Language.ES },
  );
  // The failure must not be kept: the first `readAll` below has to ask for the videos again.
  await expect(service.getVideos()).rejects.toMatchObject({ httpStatus: 500 });
  const readAll = () => Promise.all([service.getVideos(), service.getExplore(), service.getSavedList()]);
  await readAll();
  await readAll();
  // Seven reads make five requests: the videos twice because of the failure, the other kept
  // document once, and the saved list each time.
  expect(sent.map(({ line, headers }) => `${line} ${headers?.["Accept-Language"]}`)).toEqual(
    [
      "ENGAGE_SHARED_VIDEO_CONTENT",
      "ENGAGE_SHARED_VIDEO_CONTENT",
      "HN_EXPLORE_RN_V1",
      "HN_SAVEDLIST_RN_V1",
      "HN_SAVEDLIST_RN_V1",
    ].map((key) => `GET content/${key} ES`),
  );
});

test.each([
  [
    { "en-US": "A", "es-US": "B" },
    { en: "A", es: "B" },
  ],
  [{ fr: "X", de: "Y" }, { en: "Y" }],
  [
    { es: "B", fr: "X" },
    { es: "B", en: "X" },
  ],
  [{ "en-US": "A", fr: "X" }, { en: "A" }],
  [undefined, {}],
])("the titles %j of a hit", async (consumer, titles) => {
  const { contentHubService } = startServices({ search: { items: [{ data: { id: "1", title: { consumer } } }] } });
  const { items } = await contentHubService.searchContentFeed("m1", "salt", "10", "0");
  expect(items).toEqual([{ data: { id: "1", title: { consumer: titles } } }]);
});

test("a save drops what is kept, and what is still being read; a refused one drops nothing", async () => {
  const late = lateAnswer({ mcId: "old" });
  const { contentHubService: service, sent } = startServices({
    GET: inTurn(late, { mcId: "new" }, { mcId: "newer" }),
    PUT: inTurn({}, withStatus(409)),
  });
  const save = () =>
    service.updateContentItem("m1", {
      contents: [
        { topicId: "1", isSaved: true, contentType: "recipe" },
        { topicId: "2", contentType: "audio" },
      ],
    });
  // Begun before the save and answered after it. Its old content must not be what the next read
  // finds.
  const first = service.getContent("m1");
  await save();
  late.arrive();
  await first;
  expect(await service.getContent("m1")).toMatchObject({ mcId: "new" });
  await expect(save()).rejects.toMatchObject({ httpStatus: 409 });
  // A refused save that dropped the content would make this read fetch the third answer, `newer`.
  expect(await service.getContent("m1")).toMatchObject({ mcId: "new" });
  // The second item is sent without its type, as `audio` is none the server takes.
  expect(sent[1].body).toBe('{"contents":[{"contentType":"recipe","isSaved":true,"topicId":"1"},{"topicId":"2"}]}');
});
