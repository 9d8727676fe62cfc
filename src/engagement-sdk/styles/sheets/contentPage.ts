/*
 * Styles content pages: a picture header with an icon panel, the next-step band, and text rendered
 * from HTML. The first two are built at load from fixed colours, while `htmlStyles` is a function
 * because its link colour comes from the theme.
 */
import { sheet } from "../../../components/theme/sheet";
import { colorNames } from "../colorNames";
import type { SdkColors } from "../defaultSdkColors";
import { fonts, GUTTER, noFlex, readable, row, spreadRow, text, whiteBand } from "../mixins";

/**
 * The panel is at least 40 high and moves up by 20, so at that height half of it overlaps what
 * lies above; its `zIndex` keeps it in front there.
 */
export const imageIconHeaderStyles = sheet({
  categoryText: { color: colorNames.graniteGray, marginBottom: 8 },
  contentContainer: { paddingHorizontal: GUTTER },
  contentHeader: { marginBottom: 12, marginTop: 16 },
  iconPanelContainer: {
    ...spreadRow,
    gap: 12,
    marginTop: -20,
    minHeight: 40,
    paddingHorizontal: GUTTER,
    zIndex: 150,
    width: "100%",
  },
  image: { height: "100%", width: "100%" },
  leftIconContainer: { ...row, flex: 1 },
  pictureArea: { backgroundColor: colorNames.cardgrey, overflow: "hidden" },
  rightIconContainer: { ...row, gap: 12 },
  rootContainer: { flexDirection: "column", width: "100%" },
});

export const nextStepStyles = sheet({ buttonStretchGuard: noFlex, rootContainer: whiteBand });

/**
 * The third argument to `text` grows with the size: `heading(22)` passes 22 and 28.
 */
const heading = (size: number) => ({
  ...text(fonts.semibold, size, size + 6),
  color: "#333333",
  marginBottom: 12,
  marginTop: 8,
});
const bold = { fontFamily: fonts.bold };
const italic = { fontStyle: "italic" } as const;
const struck = { textDecorationLine: "line-through" } as const;

/**
 * `marker` does not shrink and is at least 26 wide, of which 8 is padding, so markers of up to 18
 * leave the text beside them aligned.
 */
export const htmlStyles = (colors: SdkColors) => ({
  layout: sheet({
    marker: { flexShrink: 0, minWidth: 26, paddingHorizontal: 4 },
    row: { flexDirection: "row" },
    text: { flex: 1 },
  }),
  tags: sheet({
    a: { color: readable(colors.dashboard.descriptionLink), textDecorationLine: "underline" },
    b: bold,
    del: struck,
    em: italic,
    h1: heading(22),
    h2: heading(18),
    h3: heading(16),
    h4: heading(16),
    h5: heading(16),
    h6: heading(16),
    i: italic,
    li: { marginBottom: 12 },
    p: { marginBottom: GUTTER },
    s: struck,
    strong: bold,
    th: bold,
  }),
});
