/*
 * Styles a prescription row and the button at its end, in two layouts chosen by `isTextLarge`.
 * With normal text the row runs sideways: the texts take the free width and the button is a column
 * 88 wide. With large text the row becomes a column, and the button sets its icon and label side
 * by side.
 */
import type { TextStyle, ViewStyle } from "react-native";
import type { StyleFunction } from "../../../app/base/StyledComponent";
import { TOUCH_HEIGHT } from "../../../platform/interaction/touchArea";

export interface MedicaidPrescriptionItemStyleSchema {
  actionButton: ViewStyle;
  actionIcon: TextStyle;
  actionText: TextStyle;
  bin: ViewStyle;
  copay: TextStyle;
  line: TextStyle;
  notEligibleText: TextStyle;
  requiresRenewalText: TextStyle;
  rootContainer: ViewStyle;
  specialtyIndicator: TextStyle;
  texts: ViewStyle;
  title: TextStyle;
}

export const MedicaidPrescriptionItemStyle: StyleFunction<MedicaidPrescriptionItemStyleSchema> = ({
  colorSchema,
  isTextLarge,
}) => {
  const { iconSizes, pages, typeFaceParagraph, typeFaceParagraphBold } = colorSchema;
  const { links } = pages.formColors;
  // The base of the row's texts: `actionText` and `title` spread it first and then override colour
  // and size, so a change here reaches both.
  const line: TextStyle = { color: pages.text.helper, fontFamily: typeFaceParagraph, fontSize: 14, lineHeight: 20 };
  // The empty entries change nothing by themselves, but components lay them over other styles, so
  // they have to stay defined.
  return {
    actionButton: {
      alignItems: "center",
      gap: isTextLarge ? 10 : 2,
      minHeight: TOUCH_HEIGHT,
      ...(isTextLarge ? { flexDirection: "row" } : { alignSelf: "flex-start", justifyContent: "center", width: 88 }),
    },
    actionIcon: { color: links, fontSize: iconSizes.medium },
    actionText: {
      ...line,
      color: links,
      flexShrink: 1,
      fontSize: 12,
      lineHeight: 16,
      textAlign: isTextLarge ? "left" : "center",
    },
    // Its icon ends at the right margin, the button a little later.
    bin: { width: TOUCH_HEIGHT, ...(isTextLarge ? {} : { marginRight: -10 }) },
    copay: { fontFamily: typeFaceParagraphBold },
    line,
    notEligibleText: {},
    requiresRenewalText: {},
    rootContainer: { flexDirection: isTextLarge ? "column" : "row", gap: 8, paddingVertical: 16 },
    specialtyIndicator: {},
    texts: isTextLarge ? {} : { flex: 1 },
    title: { ...line, color: links, fontSize: 16, lineHeight: 24, textTransform: "capitalize" },
  };
};
