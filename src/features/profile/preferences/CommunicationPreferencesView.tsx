/*
 * Lays out the preference menu, one titled block per section, and passes the action of a pressed
 * row to the owner.
 */
import { View } from "react-native";
import { BaseComponent } from "../../../app/base/BaseComponent";
import type { NavigationActionName } from "../../../navigation/actions";
import { MenuPagesView, MenuSectionHeader } from "../../../ui/menuPages";
import type { MenuSection } from "../../common/renderedItems";
import { PageIntro } from "../PageIntro";

interface Props {
  /**
   * The action is optional because a row may have none, so the handler has to accept undefined.
   */
  onPressRow: (action?: NavigationActionName) => void;
  /**
   * Empty sections must be removed beforehand, since the footer goes to the last entry. Titles
   * serve as keys and must differ.
   */
  sections: MenuSection[];
}

export class CommunicationPreferencesView extends BaseComponent<Props> {
  render() {
    const { onPressRow, sections } = this.props;
    const { header } = this.labels.profile.communicationPreferences;
    return (
      <MenuPagesView hasFullLineDivider={false} onMenuItemPress={onPressRow}>
        {({ Menu }) => (
          <>
            <PageIntro title={header} />
            {sections.map(({ items, title }, index) => (
              <View key={title}>
                <MenuSectionHeader text={title} />
                <Menu hasFooter={index === sections.length - 1} hasHeader={false} menuItems={items} />
              </View>
            ))}
          </>
        )}
      </MenuPagesView>
    );
  }
}
