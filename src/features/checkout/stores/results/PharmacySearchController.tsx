/*
 * Renders the heading of the results and, between two rules, a toolbar with a link for a new
 * search and a link that switches the display. It holds no state: the parent says which display is
 * on and whether the switch may be used, and a press only calls back.
 */
import { type TextStyle, View, type ViewStyle } from "react-native";
import { formatText } from "../../../../app/base/formatLabel";
import { StyledComponent, type StyleFunction } from "../../../../app/base/StyledComponent";
import { BodyCopy, H1, HorizontalRule, IconTextLink } from "../../../../ui";
import { IconNames } from "../../../../ui/theme";

interface PharmacySearchControllerStyle {
  header: ViewStyle;
  link: ViewStyle;
  linkText: ViewStyle;
  subheader: TextStyle;
  toolbar: ViewStyle;
}

const defaultStyle: StyleFunction<PharmacySearchControllerStyle> = ({ colorSchema }) => {
  // The header and the toolbar share the page's side padding so that their edges line up, while
  // the rules get none from here.
  const { paddingHorizontal } = colorSchema.pages.layout;
  // The two links share a row and wrap onto a second one when they don't fit, as with long labels;
  // maxWidth keeps a single link from running past the row.
  return {
    header: { paddingBottom: 16, paddingHorizontal, paddingTop: 30 },
    link: { maxWidth: "100%" },
    linkText: { flexGrow: 0 },
    subheader: { marginTop: 4 },
    toolbar: {
      columnGap: 16,
      flexDirection: "row",
      flexWrap: "wrap",
      justifyContent: "space-between",
      paddingHorizontal,
      paddingVertical: 2,
    },
  };
};

interface Props {
  distance?: string;
  isMapDisabled: boolean;
  isMapShown: boolean;
  /**
   * Without it the line under the title is left out, even when a distance is given.
   */
  location?: string;
  onPressSearchAgain: () => void;
  onPressToggleResultsDisplayType: () => void;
}

/** The block above the results: what was searched for, and the switch between list and map. */
export class PharmacySearchController extends StyledComponent<Props, PharmacySearchControllerStyle> {
  name = "PharmacySearchController";
  defaultStyle = defaultStyle;

  render() {
    const { distance, isMapDisabled, isMapShown, location } = this.props;
    const { pharmacySearchBar, searchAgain, subtitle, title } = this.labels.pharmacy.pharmacySearchController;
    // Both names tell the present display, but the texts name the other one: while the map is
    // shown, showingMap reads "Show List", and the icon is likewise that of the list.
    const { notShowingMap, showingMap } = pharmacySearchBar.toggleMap;
    const { header, link, linkText, subheader, toolbar } = this.style;
    return (
      <>
        <View style={header}>
          <H1>{title}</H1>
          {location ? (
            <BodyCopy style={{ bodyCopy: subheader }}>{formatText(subtitle, distance, location)}</BodyCopy>
          ) : null}
        </View>
        <HorizontalRule />
        <View style={toolbar}>
          <IconTextLink
            iconName={IconNames.INPUT_SEARCH_ICON}
            onPress={this.props.onPressSearchAgain}
            style={{ rootContainer: link, textContainer: linkText }}
          >
            {searchAgain}
          </IconTextLink>
          <IconTextLink
            iconName={
              isMapShown
                ? IconNames.REVIEW_ORDER_STORE_SEARCH_TOGGLE_LIST_VIEW
                : IconNames.PHARMACY_SEARCH_TOGGLE_MAPVIEW_ICON
            }
            isDisabled={isMapDisabled}
            onPress={this.props.onPressToggleResultsDisplayType}
            style={{ rootContainer: link, textContainer: linkText }}
          >
            {isMapShown ? showingMap : notShowingMap}
          </IconTextLink>
        </View>
        <HorizontalRule />
      </>
    );
  }
}
