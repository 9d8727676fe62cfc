/*
 * Draws a header as a safe area around a gradient, with a row of back button, title and empty
 * block inside. The button and the screen reader's escape gesture share `onPressBack`, which calls
 * the owner's handler, so leaving the page is up to the owner. Most colours come through
 * `defaultStyle`, but the gradient takes its two as a prop, so `render` reads them from the colour
 * schema.
 */
import { type TextStyle, View, type ViewStyle } from "react-native";
import { SafeAreaView } from "react-native-safe-area-context";
import { StyledComponent, type StyleFunction } from "../../../app/base/StyledComponent";
import { LinearGradient } from "../../../platform/gradient";
import { TOUCH_HEIGHT } from "../../../platform/interaction/touchArea";
import { PageHeader } from "../../../ui";
import { IconButton } from "../../../ui/icons/IconButton";
import { IconNames } from "../../../ui/theme";

interface SmallHeaderStyle {
  backIcon: TextStyle;
  header: ViewStyle;
  pageHeader: ViewStyle;
  pageTitle: TextStyle;
  safeArea: ViewStyle;
  /**
   * Used at both ends of the row. Equal widths keep the title centred, so a change to one end has
   * to be made to the other.
   */
  side: ViewStyle;
}

/**
 * The transparent `pageHeader` lets the gradient show behind the title. `safeArea` colours the
 * insets, which lie outside the gradient.
 */
const defaultStyle: StyleFunction<SmallHeaderStyle> = ({ colorSchema }) => ({
  backIcon: { color: colorSchema.pageHeader.backIcon, fontSize: colorSchema.iconSizes.small },
  header: { alignItems: "center", flexDirection: "row", minHeight: 50 },
  pageHeader: { backgroundColor: "transparent" },
  pageTitle: { fontFamily: colorSchema.typeFaceBold, fontSize: 18, textAlign: "center" },
  safeArea: { backgroundColor: colorSchema.headerGradient.iOSSafeAreaColor },
  side: { width: TOUCH_HEIGHT },
});

interface Props {
  /**
   * True unless given. Hiding the button leaves its block in place, so the title doesn't move.
   */
  backButtonVisible?: boolean;
  /** Also the screen reader's way out, with or without the button. */
  onPressBackButton: () => void;
  title: string;
}

/** The header of a review page that has none from its stack. Its title takes the screen reader's focus once. */
export class SmallHeader extends StyledComponent<Props, SmallHeaderStyle> {
  name = "SmallHeader";
  defaultStyle = defaultStyle;

  /**
   * Looks the prop up at the time of the press, so a handler that the owner has replaced since is
   * the one that runs.
   */
  private onPressBack = () => this.props.onPressBackButton();

  render() {
    const { backButtonVisible = true, title } = this.props;
    // The blend runs from 20% to 80% of the gradient; before and after that the colours are plain.
    const { endColor, startColor } = this.appContext.colorSchema.headerGradient;
    const { backIcon, header, pageHeader, pageTitle, safeArea, side } = this.style;
    return (
      <SafeAreaView edges={["left", "right", "top"]} onAccessibilityEscape={this.onPressBack} style={safeArea}>
        <LinearGradient colors={[startColor, endColor]} locations={[0.2, 0.8]}>
          <View style={header}>
            <View style={side}>
              {backButtonVisible && (
                <IconButton
                  accessibilityLabel={this.labels.header.accessibilityLabels.back}
                  iconStyle={backIcon}
                  name={IconNames.APP_SUB_NAVIGATE_BACKWARD_ICON}
                  onPress={this.onPressBack}
                />
              )}
            </View>
            <PageHeader style={{ pageHeader, pageTitle }} title={title} />
            <View style={side} />
          </View>
        </LinearGradient>
      </SafeAreaView>
    );
  }
}
