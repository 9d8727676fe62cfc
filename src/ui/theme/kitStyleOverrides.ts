/*
 * Turns a colour schema into a table of partial styles for the kit's controls, keyed by component
 * and then by slot. Widths for dialogs and the calendar are worked out once when the module loads,
 * whereas colours, typefaces and icon sizes are read from the schema at each call. A call builds a
 * fresh table, so two schemas can be used side by side without sharing entries. Component and slot
 * names are plain strings to the compiler, so a misspelt one raises no type error.
 */
import { Platform } from "react-native";
import { MAX_COLUMN_WIDTH } from "../../platform/column";
import { DEVICE_WIDTH, GREY_DARK, RED_OPAQUE, WHITE } from "./colors";
import type { StyleOverrides } from "./OverrideTable";

/** Dialogs stay as wide as on a phone. */
const dialogSpace = Math.min(DEVICE_WIDTH, MAX_COLUMN_WIDTH);
/**
 * A column of 375 points, if within the maximum, leaves 375 - 80 = 295 for the calendar. On wider
 * screens the maximum takes the column's place, so the calendar stops growing. The value is fixed
 * on load, and a window resized later keeps the old width.
 */
const calendarWidth = dialogSpace - 80;
/**
 * Seven equal columns: 295 / 7 is about 42.1 points for a day. The day's text takes this as its
 * line height as well as its width, which gives a square with the number in the middle of its
 * height. The fraction is kept on purpose of fit: rounded up to 43, seven days would need 301
 * points and no longer fit into 295.
 */
const dayWidth = calendarWidth / 7;

/** The Medicaid look of the kit's controls. */
export const kitStyleOverrides: StyleOverrides = (colorSchema) => {
  // Sizes and faces come from the schema, so a schema with other fonts changes the kit without
  // edits here. The line heights below are fixed numbers, however, and do not grow with iconSizes
  // or with a taller typeface; check them when either changes. H1, for example, sets 33 point text
  // on a 36 point line, which leaves only 3 points to spare.
  const { iconSizes, menus, pages, typeFace, typeFaceBold, typeFaceParagraph, typeFaceTitle } = colorSchema;
  // Roles are reused across controls: inputBorders also draws the calendar's grid, and the action
  // button's background marks the selected day. A few colours bypass the schema and stay the same
  // for each brand: RED_OPAQUE behind an input with an error, WHITE and GREY_DARK in the top tabs,
  // GREY_DARK for the inactive switch track, and the literal grey of the calendar's day text.
  const { actionButtons, formField, links, paragraphs, validation } = pages.formColors;
  // Spread first into the styles of TextLink and IconTextLink, so properties written after it win.
  // Keep it free of sizes and faces, which those two set for themselves. The underline has its own
  // colour property, so both colours are taken from links to keep them equal.
  const underlinedLink = { color: links, textDecorationColor: links, textDecorationLine: "underline" };

  // Null and 0 differ here: null drops the component's own value, while 0 sets one. Bold faces
  // come with a null fontWeight so that no weight is added to a family that is already bold. Radio
  // buttons are circles because each radius is half the side, 8 of 16 and 12 of 24; the 2 point
  // border leaves 20 inside, so the 16 point filler has a gap of 2 all round. The scales of the
  // switch multiply: on iOS 0.75 x 0.9 gives 0.675 of the width and 0.75 of the height, elsewhere
  // 0.9 and 1.
  return {
    Card: {
      contentContainer: { padding: 20 },
      leftIcon: {
        alignSelf: "center",
        fontSize: iconSizes.medium,
        marginRight: 15,
        paddingHorizontal: null,
        paddingVertical: null,
      },
      leftImage: { alignSelf: "center", marginRight: 15 },
      rightIcon: { fontSize: iconSizes.small },
      rootContainer: { elevation: 3, marginVertical: null },
      text: { color: pages.text.paragraph, fontFamily: typeFaceParagraph, lineHeight: 18 },
      title: { color: pages.text.h1, fontFamily: typeFaceBold, fontSize: 18, fontWeight: null },
    },
    CheckBox: {
      checkboxTextLabel: { fontFamily: typeFaceParagraph, fontSize: 14, marginLeft: -5 },
      iconActiveStyle: { fontSize: iconSizes.medium, marginLeft: -4 },
      iconInactiveStyle: { fontSize: iconSizes.medium, marginLeft: -4 },
      rootContainer: { alignItems: "center", flex: null },
    },
    DatePicker: {
      calendarBodyContainer: { borderColor: formField.inputBorders, borderWidth: 0.5 },
      calendarContainer: { width: calendarWidth },
      calendarDayContainer: { borderColor: formField.inputBorders, width: dayWidth },
      calendarDayCurrentMonthContainer: { backgroundColor: pages.backgroundColor },
      calendarDayCurrentMonthText: { color: paragraphs },
      calendarDaySelectedContainer: { backgroundColor: actionButtons.backgroundColor },
      calendarDayText: { color: "#E0E0E0", lineHeight: dayWidth, width: dayWidth },
      calendarHeaderContainer: { borderBottomWidth: 0, borderWidth: 1, minHeight: 47 },
      calendarMonthYearTitleText: {
        fontFamily: colorSchema.typeFaceParagraphBold,
        fontSize: 16,
        lineHeight: 24,
        width: "100%",
      },
      calendarNavigationIcon: { fontSize: iconSizes.small },
      modelContentContainer: { padding: null, paddingBottom: null, width: "90%" },
    },
    DropDown: {
      iosDropDownContainer: { borderWidth: 0.5 },
      pickerAndroid: { borderRadius: 0, borderWidth: 0.5 },
      rightIcon: { fontSize: iconSizes.small },
    },
    ExpandableDropdown: {
      label: { fontFamily: typeFaceBold },
    },
    FinePrint: {
      finePrint: { lineHeight: 16 },
    },
    FormField: {
      containerStyle: { marginTop: 50 },
      formFieldLabel: { fontFamily: typeFaceBold, fontWeight: null },
      inputContainerStyle: {
        backgroundColor: pages.backgroundColor,
        borderColor: formField.inputBorders,
        borderRadius: 0,
      },
      inputContainerStyleHasError: { backgroundColor: RED_OPAQUE },
      inputStyle: { fontFamily: typeFaceParagraph, fontSize: 16, height: 38 },
    },
    H1: {
      h1: { fontFamily: typeFaceTitle, fontSize: 33, fontWeight: "300", lineHeight: 36 },
    },
    H2: {
      h2: { fontFamily: typeFaceTitle, fontSize: 26, fontWeight: null, lineHeight: 30 },
    },
    H3: {
      h3: { color: pages.text.h3, fontFamily: typeFaceTitle, fontSize: 20, fontWeight: null, lineHeight: 24 },
    },
    H4: {
      h4: { color: pages.text.h4, fontFamily: typeFace, fontSize: 16, fontWeight: null, lineHeight: 22 },
    },
    H5: {
      h5: { color: pages.text.paragraph, fontFamily: typeFaceBold, fontWeight: null, lineHeight: 20 },
    },
    HorizontalRule: {
      horizontalRule: { borderBottomWidth: 1, marginVertical: null },
    },
    IconTextLink: {
      icon: { alignSelf: "center", fontSize: iconSizes.medium },
      text: { ...underlinedLink, fontFamily: typeFaceParagraph, fontSize: 16, fontWeight: null, lineHeight: 26 },
      textContainer: { flexGrow: 1, flexShrink: 1, justifyContent: "center", marginLeft: 10 },
    },
    InlineAlert: {
      confirmIcon: { fontSize: iconSizes.small },
      errorMessage: { color: validation.invalid, fontFamily: typeFaceParagraph, lineHeight: 18 },
      iconContainer: { marginHorizontal: 0 },
      iconMiniSize: { fontSize: iconSizes.small },
      iconNormalSize: { fontSize: iconSizes.medium },
    },
    Input: {
      placeholderText: { color: formField.inputTexts },
      textInput: {
        borderRadius: 0,
        borderWidth: 1,
        fontFamily: typeFaceParagraph,
        fontSize: 16,
        height: 40,
        paddingLeft: 10,
      },
    },
    MenuItem: {
      iconLeft: { color: pages.text.paragraph, fontSize: iconSizes.medium },
      iconRight: { color: menus.menuItems.navigationIcons, fontSize: iconSizes.small, marginLeft: "auto" },
      rootContainer: { height: null },
      subtext: { fontSize: 14, lineHeight: 18 },
      title: { color: links, fontFamily: typeFace, fontSize: 18, fontWeight: "400", lineHeight: 20 },
    },
    MenuPages: {
      horizontalRule: { borderBottomWidth: 1 },
      horizontalRuleWithPadding: { borderBottomWidth: 1 },
      menuItemText: { fontFamily: typeFace, fontSize: 18, fontWeight: "400", lineHeight: 22 },
      rootContainer: { paddingBottom: 30 },
    },
    MenuSectionHeader: {
      headerText: {
        color: colorSchema.pageHeaderLabel.color,
        fontFamily: typeFaceBold,
        fontSize: 14,
        lineHeight: 18,
        textTransform: "uppercase",
      },
      rootContainer: {
        backgroundColor: colorSchema.table.stripes.backgroundColor,
        paddingBottom: 10,
        paddingHorizontal: 20,
        paddingTop: 28,
      },
    },
    Modal: {
      rootContainer: { borderRadius: 5, paddingBottom: 30, width: dialogSpace - 40 },
      titleContainer: { backgroundColor: pages.backgroundColor },
      titleText: { color: pages.text.h1, fontFamily: typeFace, fontSize: 24 },
    },
    Paragraph: {
      paragraph: { fontFamily: typeFaceParagraph, fontSize: 14, lineHeight: 23 },
    },
    PrimaryButton: {
      button: { borderRadius: 0 },
      text: { fontFamily: typeFaceBold, fontSize: 16 },
    },
    RadioButton: {
      radioButtonFiller: { borderRadius: 8, height: 16, width: 16 },
      radioButtonShape: { borderRadius: 12, borderWidth: 2, height: 24, width: 24 },
    },
    RadioButtonGroup: {
      rootContainer: { marginVertical: null },
    },
    ScreenLevelAlert: {
      dismissIcon: { fontSize: iconSizes.small },
      errorMessage: { color: pages.text.paragraph, fontSize: 16, lineHeight: 24 },
      iconNormalSize: { fontSize: iconSizes.medium },
      rootContainer: { padding: 20 },
    },
    SecondaryButton: {
      button: { borderRadius: 0 },
      buttonContainer: { flex: 1, width: null },
      buttonDisabled: { borderRadius: 0 },
      text: { fontFamily: typeFaceBold, fontSize: 16 },
    },
    StripesFlatList: {
      leftContentText: { marginTop: null },
      rightContentText: { marginTop: null, textAlign: "right" },
      row: { borderRadius: 0, justifyContent: "space-between", paddingVertical: 10 },
    },
    TextLink: {
      smallText: { lineHeight: 18 },
      textLink: { ...underlinedLink, fontFamily: typeFaceParagraph, fontSize: 16, lineHeight: 26 },
    },
    ToggleSwitch: {
      rootContainer: { height: 32, width: 52 },
      switchContainer: Platform.select({
        ios: { marginLeft: 7, transform: [{ scale: 0.75 }, { scaleX: 0.9 }] },
        default: { marginLeft: 12, transform: [{ scale: 1 }, { scaleX: 0.9 }] },
      }),
      trackColorInactive: { color: GREY_DARK },
    },
    TopTab: {
      activeTabContainer: { backgroundColor: WHITE },
      activeTabIndicator: { backgroundColor: WHITE },
      tabContainer: { backgroundColor: WHITE },
      tabIndicator: { borderLeftWidth: 0, borderRightWidth: 0, borderTopWidth: 5, width: "100%" },
      tabLabel: { color: GREY_DARK },
    },
  };
};
