/*
 * Turns a colour schema into the styles of a login screen, one entry for each key of
 * `MedicaidLoginStyleSchema`. Colours and the horizontal padding come from the schema, while the
 * other sizes and gaps are fixed numbers. The return type ties the two together, so a key added to
 * the interface needs its style here.
 */
import type { ImageStyle, TextStyle, ViewStyle } from "react-native";
import type { StyleFunction } from "../../../app/base/StyledComponent";

export interface MedicaidLoginStyleSchema {
  bottomRow: ViewStyle;
  brandImage: ImageStyle;
  /**
   * `flexGrow` lets the content fill a tall screen and still grow beyond a short one.
   */
  contentContainer: ViewStyle;
  field: ViewStyle;
  findADoctorButton: ViewStyle;
  forgotLink: TextStyle;
  form: ViewStyle;
  infoIcon: TextStyle;
  /**
   * A box of 44 by 44 that centres the smaller icon both ways.
   */
  infoIconContainer: ViewStyle;
  registration: TextStyle;
  rootContainer: ViewStyle;
  separatorContainer: ViewStyle;
  separatorLong: ViewStyle;
  separatorMedium: ViewStyle;
  separatorShort: ViewStyle;
  titleContainer: ViewStyle;
}

export const defaultStyle: StyleFunction<MedicaidLoginStyleSchema> = ({ colorSchema }) => {
  const { pages } = colorSchema;
  // `links` is a colour here, used for the info icon.
  const { actionButtons, links } = pages.formColors;
  // Shared by the three bars, which add their own colour and halve in width: 56, 28, 14. A radius
  // of 2 on a height of 4 rounds the ends fully.
  const separator: ViewStyle = { borderRadius: 2, height: 4 };
  return {
    bottomRow: { alignItems: "center", flexDirection: "row", gap: 12 },
    brandImage: { height: 56, resizeMode: "contain", width: 240 },
    contentContainer: {
      flexGrow: 1,
      gap: 20,
      paddingBottom: 20,
      paddingHorizontal: pages.layout.paddingHorizontal,
    },
    field: { marginTop: 0 },
    findADoctorButton: { flex: 1 },
    forgotLink: { alignSelf: "flex-start" },
    form: { gap: 20 },
    infoIcon: { color: links, fontSize: 28 },
    infoIconContainer: { alignItems: "center", height: 44, justifyContent: "center", width: 44 },
    registration: { marginTop: 0, textAlign: "center" },
    rootContainer: { backgroundColor: pages.backgroundColor, flex: 1 },
    separatorContainer: { alignItems: "center", flexDirection: "row", gap: 6 },
    separatorLong: { ...separator, backgroundColor: actionButtons.backgroundColor, width: 56 },
    separatorMedium: { ...separator, backgroundColor: colorSchema.alerts.warningIcons, width: 28 },
    separatorShort: { ...separator, backgroundColor: colorSchema.alerts.confirmIcons, width: 14 },
    titleContainer: { alignItems: "center", gap: 16, paddingVertical: 28 },
  };
};
