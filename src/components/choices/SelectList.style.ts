/*
 * Holds the default look of the select list, for both of its forms: the box with a wheel below it
 * on iOS, and the picker with an arrow laid over it elsewhere. Names that end in Android apply to
 * every platform but iOS, so the web uses them too.
 */
import { Platform } from "react-native";
import { type Style, sheet } from "../theme/sheet";

/**
 * Shared by both boxes, so that they keep the same underline and height.
 */
const box: Style = {
  alignItems: "center",
  borderBottomColor: "#cccccc",
  borderBottomWidth: 1,
  flexDirection: "row",
  justifyContent: "space-between",
  minHeight: 44,
};

/** Android's picker loses its own arrow with its background, a browser's only when told. */
const withoutArrow: object =
  Platform.OS === "web"
    ? { appearance: "none", borderWidth: 0, fontFamily: "SFProText-Regular", fontSize: 16, paddingRight: 28 }
    : {};

/**
 * The arrow of expandIconAndroid lies on top of the picker, and without pointerEvents "none" it
 * would catch the presses meant for it. On the web paddingRight 28 keeps long text clear of that
 * arrow, which is 20 wide.
 */
export const defaultStyles = () =>
  sheet({
    dropDownContainer: { borderColor: "#dfdfdf", borderWidth: 1, height: 265 },
    dropDownHeader: {
      alignItems: "center",
      backgroundColor: "#fafafa",
      borderBottomColor: "#dfdfdf",
      borderBottomWidth: 1,
      flexDirection: "row",
    },
    dropDownHeaderClose: { color: "#026aea" },
    dropDownHeaderLeftIcon: { height: 20, width: 10 },
    dropDownHeaderRightIcon: { height: 20, width: 10 },
    expandIcon: { height: 10, width: 20 },
    expandIconAndroid: { height: 10, pointerEvents: "none", position: "absolute", right: 0, width: 20 },
    pickerAndroid: { ...withoutArrow, backgroundColor: "transparent", color: "#333", minHeight: 44, width: "100%" },
    pickerIos: { backgroundColor: "white", width: "100%" },
    placeholder: { color: "#666" },
    rootContainer: {},
    selectBoxContainer: { ...box, paddingVertical: 8 },
    selectBoxContainerAndroid: box,
    selectBoxContainerFocused: { borderBottomColor: "#0899ff" },
    selectBoxText: { color: "#333", lineHeight: 18 },
  });
