/*
 * Draws the profile's landing page: a gradient header above one titled menu per section. Which
 * entries appear is settled in getProfileSections from the features and labels, and this page just
 * lays out the result.
 */
import { View } from "react-native";
import { StyledComponent, type StyleFunction, type StyleRecord } from "../../../app/base/StyledComponent";
import { GradientHeader } from "../../../ui/headers";
import { MenuPages, MenuSectionHeader } from "../../../ui/menuPages";
import { getProfileSections } from "./getProfileSections";

const defaultStyle: StyleFunction<StyleRecord> = ({ colorSchema }) => ({
  rootContainer: { backgroundColor: colorSchema.pages.backgroundColor, flex: 1 },
});

export class MedicaidProfileLandingPage extends StyledComponent {
  name = "ProfileLandingPage";
  defaultStyle = defaultStyle;

  render() {
    // Worked out at each render, so the menu follows the features and labels of that moment. The
    // section titles serve as React keys below and therefore have to differ from one another.
    const sections = getProfileSections(this.features, this.labels);
    return (
      <View style={this.style.rootContainer}>
        <GradientHeader title={this.labels.profile.landingPage.pageTitle} />
        <MenuPages>
          {({ Menu }) =>
            sections.map(({ items, title }) => (
              <View key={title}>
                <MenuSectionHeader text={title} />
                <Menu hasFooter={false} hasHeader={false} menuItems={items} />
              </View>
            ))
          }
        </MenuPages>
      </View>
    );
  }
}
