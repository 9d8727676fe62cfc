/*
 * Builds a menu page with one section for each pharmacy whose feature is on. The table of sections
 * supplies the action, the feature and the text key; `render` filters it and turns each entry left
 * into a header, a description and a menu with a single link.
 */
import { Fragment } from "react";
import { type TextStyle, View, type ViewStyle } from "react-native";
import { StyledComponent, type StyleFunction } from "../../../../app/base/StyledComponent";
import { ProfileActions } from "../../../../navigation/actions";
import { BodyCopy, H1 } from "../../../../ui";
import { MenuPages } from "../../../../ui/menuPages";
import { MenuSectionHeader } from "../../../../ui/menuPages/MenuSectionHeader";

interface Style {
  description: TextStyle;
  titleContainer: ViewStyle;
}

const defaultStyle: StyleFunction<Style> = ({ colorSchema: { pages } }) => ({
  description: { marginBottom: 10, marginHorizontal: pages.layout.paddingHorizontal },
  titleContainer: { marginHorizontal: pages.layout.paddingHorizontal, marginVertical: 30 },
});

/**
 * The order here is the order on the page. `key` must name an entry of the `paymentInformation`
 * texts, and `as const` keeps the exact strings, so the compiler can check that lookup.
 */
const sections = [
  { action: ProfileActions.PHARMACY_PAYMENT_METHODS_PRESSED, feature: "PHARMACY_PBM", key: "pharmacy" },
  { action: ProfileActions.SPECIALTY_PAYMENT_METHOD_PRESSED, feature: "PHARMACY_SPECIALTY", key: "specialty" },
] as const;

/** The profile's menu that leads to the payment methods of each pharmacy. */
export class MedicaidPaymentInformation extends StyledComponent<object, Style> {
  name = "MedicaidPaymentInformation";
  defaultStyle = defaultStyle;

  render() {
    const texts = this.labels.pharmacy.paymentInformation;
    const { description, titleContainer } = this.style;
    // With only `PHARMACY_SPECIALTY` rendered, one section is left; with neither feature, the page
    // shows just its title.
    const shown = sections.filter(({ feature }) => this.features.isRendered(feature));
    return (
      <MenuPages>
        {({ Menu }) => (
          <>
            <View style={titleContainer}>
              <H1>{texts.pageTitle}</H1>
            </View>
            {shown.map(({ action, key }) => (
              <Fragment key={key}>
                <MenuSectionHeader text={texts[key].title} />
                <BodyCopy style={{ bodyCopy: description }}>{texts[key].sectionDescription}</BodyCopy>
                <Menu hasHeader={false} menuItems={[{ action, text: texts[key].linkText }]} />
              </Fragment>
            ))}
          </>
        )}
      </MenuPages>
    );
  }
}
