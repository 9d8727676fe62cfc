/*
 * Default look of the renewal page, computed from the colour schema and from whether the text is
 * large. `RenewalBenefitsView` takes it as its `defaultStyle` and hands the entries on to the ui
 * parts it draws.
 */
import type { TextStyle, ViewStyle } from "react-native";
import type { StyleFunction } from "../../../app/base/StyledComponent";

/**
 * The view reads these keys by name. An entry that adds nothing by default is still required and
 * is given as an empty object.
 */
export interface RenewalBenefitsStyleSchema {
  cardContainer: ViewStyle;
  changeInfoTitle: TextStyle;
  contactUsContainer: ViewStyle;
  contentText: TextStyle;
  header: TextStyle;
  horizontalRuleContainer: ViewStyle;
  howToRenewOption: TextStyle;
  howToRenewOptionContainer: ViewStyle;
  howToRenewOptionIcon: TextStyle;
  howToRenewTitle: TextStyle;
  renewalDate: TextStyle;
  renewalDateContainer: ViewStyle;
  renewalDateContent: TextStyle;
  renewalDateTitle: TextStyle;
  rootContainer: ViewStyle;
  subheader: TextStyle;
}

export const defaultStyle: StyleFunction<RenewalBenefitsStyleSchema> = ({ colorSchema, isTextLarge }) => {
  const { pages, renewalDateTitle, typeFaceParagraph, typeFaceParagraphBold, typeFaceTitle } = colorSchema;
  // The bullet is a glyph of size 8 in a line of 24. Its top margin of 10 equals that of the text
  // beside it, and large text needs 22 to keep the bullet level with the taller first line.
  return {
    cardContainer: { marginTop: 20 },
    changeInfoTitle: {},
    contactUsContainer: { marginTop: 30 },
    contentText: { marginTop: 10, minWidth: 0 },
    header: { marginTop: 24 },
    horizontalRuleContainer: { marginVertical: 20 },
    howToRenewOption: { fontFamily: typeFaceParagraph },
    howToRenewOptionContainer: { flexDirection: "row", gap: 10 },
    howToRenewOptionIcon: {
      color: pages.text.paragraph,
      fontSize: 8,
      lineHeight: 24,
      marginTop: isTextLarge ? 22 : 10,
    },
    howToRenewTitle: {},
    renewalDate: { fontFamily: typeFaceParagraphBold, fontSize: 20, marginTop: 0 },
    renewalDateContainer: { gap: 6, marginTop: 24 },
    renewalDateContent: {},
    renewalDateTitle: { color: renewalDateTitle.color, fontFamily: typeFaceTitle, fontSize: 18, lineHeight: 24 },
    rootContainer: { paddingBottom: 30, paddingHorizontal: pages.layout.paddingHorizontal },
    subheader: { marginTop: 10 },
  };
};
