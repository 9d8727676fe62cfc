/*
 * Draws the icon of one tab in the colour for its state. Which icon it is and whether the tab is
 * active come in as props, so the parent decides both and this component holds no state.
 */
import type { TextStyle } from "react-native";
import { StyledComponent, type StyleFunction } from "../../app/base/StyledComponent";
import { Icon } from "../../ui/icons/Icon";
import type { IconNames } from "../../ui/theme/IconNames";

interface TabBarIconStyle {
  active: TextStyle;
  inactive: TextStyle;
  rootItem: TextStyle;
}

const defaultStyle: StyleFunction<TabBarIconStyle> = ({ colorSchema }) => ({
  active: { color: colorSchema.bottomNavigation.active },
  inactive: { color: colorSchema.bottomNavigation.inactive },
  rootItem: { fontSize: colorSchema.iconSizes.medium, marginTop: 6 },
});

interface Props {
  iconName: IconNames;
  isActive: boolean;
}

export class TabBarIcon extends StyledComponent<Props, TabBarIconStyle> {
  name = "TabBarIcon";
  defaultStyle = defaultStyle;

  render() {
    const { iconName, isActive } = this.props;
    const { active, inactive, rootItem } = this.style;
    // The shared size and margin merge with just one of the two colours into a single object under
    // `rootItem`.
    return <Icon name={iconName} style={{ rootItem: { ...rootItem, ...(isActive ? active : inactive) } }} />;
  }
}
