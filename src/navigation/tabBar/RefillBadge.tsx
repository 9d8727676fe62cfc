import type { TextStyle, ViewStyle } from "react-native";
import { StyledComponent, type StyleFunction } from "../../app/base/StyledComponent";
import { Badge } from "../../ui/elements/Badge";

interface RefillBadgeStyle {
  badge: ViewStyle;
  badgeContainer: ViewStyle;
  badgeText: TextStyle;
}

const defaultStyle: StyleFunction<RefillBadgeStyle> = ({ colorSchema }) => ({
  badge: { backgroundColor: colorSchema.alerts.errorIcons, height: 14, minWidth: 14 },
  // At the icon's upper right corner. The icon stands in the middle of its tab.
  badgeContainer: { left: "50%", marginLeft: 3, pointerEvents: "none", position: "absolute" },
  badgeText: { fontFamily: colorSchema.typeFaceParagraph, fontSize: 10 },
});

/** The number on the Pharmacy tab. */
export class RefillBadge extends StyledComponent<{ count: number }, RefillBadgeStyle> {
  name = "RefillBadge";
  defaultStyle = defaultStyle;

  render() {
    const { badge, badgeContainer, badgeText } = this.style;
    return <Badge badgeStyle={badge} containerStyle={badgeContainer} textStyle={badgeText} value={this.props.count} />;
  }
}
