/*
 * Draws the landing page of the terms of use from top to bottom: a title loaded by content id, the
 * menu of sections and a closing disclaimer. The sections come from `getTermsMenu`, which gets the
 * features and the label texts, while the disclaimer is an ordinary label.
 */
import { type TextStyle, View, type ViewStyle } from "react-native";
import { StyledComponent, type StyleFunction } from "../../../app/base/StyledComponent";
import { DisclaimerCopy } from "../../../ui";
import { MenuPages } from "../../../ui/menuPages";
import { StaticContent } from "../../common/staticContent";
import { getTermsMenu } from "./getTermsMenu";

interface TermsOfUseStyleSchema {
  footer: ViewStyle;
  footerText: TextStyle;
  headerContent: ViewStyle;
  subtitle: TextStyle;
}

/**
 * The footer takes its side margins from the page layout of the color schema, so it follows a
 * theme that changes them.
 */
const defaultStyle: StyleFunction<TermsOfUseStyleSchema> = ({ colorSchema: { pages } }) => ({
  footer: { marginHorizontal: pages.layout.paddingHorizontal, marginTop: 30 },
  footerText: {},
  headerContent: { marginBottom: 10 },
  subtitle: { lineHeight: 18 },
});

/** Leads to the sections of the terms of use, below a title of the content service. */
export class TermsOfUse extends StyledComponent<object, TermsOfUseStyleSchema> {
  name = "TermsOfUse";
  defaultStyle = defaultStyle;

  /**
   * `MenuPages` hands `Menu` to its child function, so the menu has to be drawn inside it. The
   * title comes from `StaticContent`, which is why `Menu` is told to draw no header.
   */
  render() {
    const { menuItems, varnelApplication } = this.labels.termsOfUse.landingPage;
    const { footer, footerText, headerContent, subtitle } = this.style;
    return (
      <MenuPages hasFullLineDivider={false}>
        {({ Menu }) => (
          <>
            <StaticContent
              contentId="terms.termsTitle"
              isSection
              style={{ contentContainer: headerContent, paragraph: subtitle }}
            />
            <Menu hasHeader={false} menuItems={getTermsMenu(this.features, menuItems)} />
            <View style={footer}>
              <DisclaimerCopy style={{ disclaimerCopy: footerText }}>{varnelApplication}</DisclaimerCopy>
            </View>
          </>
        )}
      </MenuPages>
    );
  }
}
