/*
 * Checks the finished style tree by building it under a pretended window size and platform. Each
 * test starts in a window of 360 by 800, and the mocks are undone after it. Size and platform must
 * be set before the build whose values are checked, since a tree already built keeps its numbers.
 */
import { Dimensions, Platform } from "react-native";
import { createColorScheme, createStyles, defaultSdkColors, defaultStyles } from ".";

const build = () => defaultStyles(defaultSdkColors);
/**
 * May be called again within a test: spying on a method that is already spied on gives the same
 * mock, so only the returned size changes.
 */
const turnTo = (width: number, height: number) =>
  jest.spyOn(Dimensions, "get").mockReturnValue({ fontScale: 1, height, scale: 2, width });

beforeEach(() => turnTo(360, 800));
afterEach(() => jest.restoreAllMocks());

test("the host's colours reach the styles made from the scheme, not those made from the palette", () => {
  const colors = createColorScheme({
    dashboard: { scrollToTopBackgroundColor: "#511284" },
    dateRangeSelectorMode: { enabledCaret: { color: "#511284" } },
  });
  const { dashboardHeader, dateRangeSelector, healthNews, rootContainer, scrollToTop } = createStyles(colors);
  expect(scrollToTop.innerContainer.backgroundColor).toBe("#511284");
  expect(rootContainer.scrollToTopInnerContainer.backgroundColor).toBe("#511284");
  expect(dateRangeSelector.light.enabledCaret.color).toBe("#511284");
  expect(dateRangeSelector.dark.enabledCaret.color).toBe("white");
  expect(healthNews.feed.scrollToTopContainer.backgroundColor).toBe("#0475ba");
  expect(dashboardHeader.headerContainer.backgroundColor).toBe("#007ea8");
});

test("a style override changes one property of one style, and of this tree alone", () => {
  const { change, select } = createStyles(defaultSdkColors, {
    actionPlans: { change: { title: { color: "red" } } },
  }).actionPlans;
  // `change` and `select` have equal defaults, so `select` serves as the untouched copy. The two
  // checks after this one would fail if the override were written into shared objects.
  expect(change).toEqual({ ...select, title: { ...select.title, color: "red" } });
  expect(select.title.color).toBeUndefined();
  expect(createStyles(defaultSdkColors)).toEqual(build());
});

test("a text colour is darkened only where it is too pale to read", () => {
  const titleIn = (title: string) =>
    createStyles(createColorScheme({ rewards: { rewardItem: { title } } })).earnRewards.rewardItem.title.color;
  // The pale colour is #29a06a, or 41, 160, 106. Each channel times 0.8, rounded, gives 33, 128,
  // 85.
  expect(titleIn("#003389")).toBe("#003389");
  expect(titleIn("#29a06a")).toBe("rgb(33, 128, 85)");
});

test("after a rotation, widths of the screen follow it and those of the first window stay", () => {
  const widths = () => {
    const { actionPlans, healthNews, interestSelection } = build();
    return {
      screen: [actionPlans.challenge.daySectionImage.width, healthNews.feed.loadMoreButtonContainer.marginLeft],
      window: [interestSelection.headerContainer.paddingLeft],
    };
  };
  // The margins centre a width of 182: 360 - 2 * 89 and 800 - 2 * 309 both leave it.
  expect(widths()).toEqual({ screen: [360, 89], window: [28] });
  turnTo(800, 360);
  expect(widths()).toEqual({ screen: [800, 309], window: [28] });
});

test.each([
  [800, 360, "auto"],
  [600, 960, "50%"],
])("on a screen of %d by %d the appointment card's text is %s wide", (width, height, textWidth) => {
  // Builds once at 360 by 800 before the turn. The two cases expect different widths, so one kept
  // from this build couldn't satisfy both.
  build();
  turnTo(width, height);
  expect(build().cpccCardStyles.cpccCardText.width).toBe(textWidth);
});

test.each([
  ["android", 35, { fontSize: 18, fontWeight: "normal" }],
  ["ios", 20, { fontSize: 16, fontWeight: "bold" }],
] as const)("%s has its own margins and type", (os, paddingTop, toggleText) => {
  jest.replaceProperty(Platform, "OS", os);
  expect(build()).toMatchObject({
    earnRewards: { larkRewardItem: { rewardAmount: { paddingTop } }, rewardItem: { rewardAmount: { paddingTop } } },
    questionDetail: { toggleTextSelected: toggleText },
  });
});
