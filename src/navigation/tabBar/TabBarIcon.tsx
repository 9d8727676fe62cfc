import { type TextStyle, View, type ViewStyle } from "react-native";
import { StyledComponent, type StyleFunction } from "../../app/base/StyledComponent";
import { isEligibleForRefillOrRenew } from "../../features/common/prescriptions/eligibility";
import { Badge } from "../../ui/elements/Badge";
import { Icon } from "../../ui/icons/Icon";
import type { IconNames } from "../../ui/theme/IconNames";

interface TabBarIconStyle {
  active: TextStyle;
  badge: ViewStyle;
  badgeContainer: ViewStyle;
  badgeText: TextStyle;
  inactive: TextStyle;
  rootItem: TextStyle;
}

const defaultStyle: StyleFunction<TabBarIconStyle> = ({ colorSchema }) => ({
  active: { color: colorSchema.bottomNavigation.active },
  badge: { backgroundColor: colorSchema.alerts.errorIcons, borderWidth: 0, height: 14, minWidth: 14 },
  badgeContainer: { paddingBottom: 10, paddingLeft: 15, position: "absolute" },
  badgeText: { fontFamily: colorSchema.typeFaceParagraph, fontSize: 10 },
  inactive: { color: colorSchema.bottomNavigation.inactive },
  rootItem: { fontSize: colorSchema.iconSizes.medium, marginTop: 6 },
});

interface Props {
  iconName: IconNames;
  isActive: boolean;
  /** Counts the prescriptions to refill or renew until the member has seen them. */
  showBadge?: boolean;
}

export class TabBarIcon extends StyledComponent<Props, TabBarIconStyle> {
  name = "TabBarIcon";
  defaultStyle = defaultStyle;

  private get refillCount() {
    if (!this.props.showBadge || this.appState.isRapidRefillViewed) return 0;
    return this.appState.actionablePrescriptions?.filter(isEligibleForRefillOrRenew).length;
  }

  render() {
    const { iconName, isActive } = this.props;
    const { active, badge, badgeContainer, badgeText, inactive, rootItem } = this.style;
    const count = this.refillCount;
    return (
      <View>
        <Icon name={iconName} style={{ rootItem: { ...rootItem, ...(isActive ? active : inactive) } }} />
        {count ? (
          <Badge badgeStyle={badge} containerStyle={badgeContainer} textStyle={badgeText} value={count} />
        ) : null}
      </View>
    );
  }
}
