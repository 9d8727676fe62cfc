import { View } from "react-native";
import { StyledComponent } from "../../app/base/StyledComponent";
import { EnvironmentConfig } from "../../app/config/EnvironmentConfig";
import { BodyCopy } from "../../ui";
import { GradientHeader } from "../../ui/headers";
import { MenuPages, MenuSectionHeader } from "../../ui/menuPages";
import type { MenuSection } from "../common/renderedItems";
import { type MoreMenuStyleSchema, MoreMenuStyles } from "./MoreMenu.style";

interface Props {
  /** The page's name in analytics. */
  adobeFeatureName?: string;
  sections: MenuSection[];
  showAppVersion?: boolean;
  /** Text of the banner above the menu; without one there is no banner. */
  title?: string;
}

/** The look of both More menus: their sections and the version of the app. */
export class MoreMenu extends StyledComponent<Props, MoreMenuStyleSchema> {
  name = "MoreMenu";
  defaultStyle = MoreMenuStyles;

  render() {
    const { adobeFeatureName, sections, showAppVersion = true, title } = this.props;
    const { appVersionText, rootContainer } = this.style;
    return (
      <View style={rootContainer}>
        {title ? <GradientHeader title={title} /> : null}
        <MenuPages adobeFeatureName={adobeFeatureName}>
          {({ Menu }) => (
            <>
              {sections.map(({ items, title: sectionTitle }, index) => (
                // biome-ignore lint/suspicious/noArrayIndexKey: its items keep the focus through a change of the language.
                <View key={index}>
                  <MenuSectionHeader text={sectionTitle} />
                  <Menu hasHeader={false} menuItems={items} />
                </View>
              ))}
              {showAppVersion && (
                <BodyCopy style={{ bodyCopy: appVersionText }}>
                  {this.labels.moreMenuCold.appVersion} {EnvironmentConfig.uver}
                </BodyCopy>
              )}
            </>
          )}
        </MenuPages>
      </View>
    );
  }
}
