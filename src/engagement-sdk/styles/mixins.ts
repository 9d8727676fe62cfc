import { shadowStyles } from "../../components/theme/shadowStyles";
import { legible } from "../../platform/colors/legible";
import type { SdkColors } from "./defaultSdkColors";

/** Between the screen's edges and its content. */
export const GUTTER = 20;

export const fonts = {
  bold: "SFProText-Bold",
  light: "SFProText-Light",
  medium: "SFProText-Medium",
  regular: "SFProText-Regular",
  rounded: "Comfortaa",
  roundedBold: "Comfortaa-Bold",
  semibold: "SFProText-Semibold",
} as const;

/** A text colour, darkened if it is too pale for WCAG AA on the greyest of the pages. */
export const readable = (color: string) => legible(color, "#f7f7f7");

/** Adds nothing to the element's own look: the name is there for a host's overrides. */
export const asIs = {};

export const row = { alignItems: "center", flexDirection: "row" } as const;
export const spreadRow = { flexDirection: "row", justifyContent: "space-between" } as const;
export const centered = { alignItems: "center", justifyContent: "center" } as const;
export const whole = { height: "100%", width: "100%" } as const;
export const coverParent = { bottom: 0, left: 0, position: "absolute", right: 0, top: 0 } as const;

/** `flex: 0` alone leaves a box without height in a browser. */
export const noFlex = { flex: 0, flexBasis: "auto" } as const;

export const square = (size: number) => ({ height: size, width: size });
export const circle = (size: number) => ({ ...square(size), ...centered, borderRadius: size / 2 });
export const bottomBorder = (color: string, width = 1) => ({ borderBottomColor: color, borderBottomWidth: width });

export const text = <Face extends string>(fontFamily: Face, fontSize: number, lineHeight: number) => ({
  fontFamily,
  fontSize,
  lineHeight,
});

const shadow = (shadowOpacity: number, shadowRadius: number, down: number) => (shadowColor: string) => ({
  shadowColor,
  shadowOffset: { height: down, width: 0 },
  shadowOpacity,
  shadowRadius,
});

export const sectionShadow = shadow(0.26, 6, 2);
export const stepShadow = shadow(0.25, 2, 4);

/** The rounded corners and the shadow of the component library's cards. */
export const cardShadow = (colors: SdkColors) => shadowStyles(colors.common.shadowColorSchema);
export const fixedCardShadow = shadowStyles({ shadow: "#ccc" });

/** A step of an action plan or a goal of a care plan. */
export const stepCard = ({ actionPlans: { progress } }: SdkColors) => ({
  ...stepShadow(progress.stepCardShadowColor),
  backgroundColor: progress.stepCardBackgroundColor,
  borderRadius: 10,
  marginBottom: 16,
  marginHorizontal: GUTTER,
  padding: GUTTER,
});

/** A bar with a back button, which lies on a picture. */
export const pictureHeader = ({ actionPlans: { headerImage } }: SdkColors) =>
  ({
    headerContainer: row,
    headerContainerCenter: { flex: 1, textAlign: "center" },
    headerContainerLeft: { flexGrow: 0, flexShrink: 1 },
    headerContainerRight: { flexGrow: 0, flexShrink: 1 },
    headerIcon: { color: headerImage.headerIcon },
    headerText: { color: headerImage.headerText },
  }) as const;

export const pillButton = (width: `${number}%`, borderRadius = 25) => ({ borderRadius, width });

/** A video that covers the screen. */
export const videoLayer = {
  closeContainer: { ...centered, ...square(56), position: "absolute", right: 30, top: 50, zIndex: 1 },
  container: { ...centered, ...whole, left: 0, maxHeight: "100%", paddingHorizontal: 0, position: "absolute", top: 0 },
  player: { ...centered, ...whole, flex: 1 },
} as const;

/** The heading of a block of the dashboard. */
export const sectionTitle = (color = "#333333") => ({
  ...text(fonts.semibold, 18, 24),
  color,
  flexGrow: 3,
  flexShrink: 1,
  letterSpacing: 0.07,
});

/** Reaches past the gutters of its parent. */
export const whiteBand = { ...centered, backgroundColor: "#ffffff", marginHorizontal: -GUTTER, paddingVertical: 30 };
