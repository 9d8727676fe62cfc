import { StatusBar as PlatformStatusBar, type StatusBarProps, type ViewStyle } from "react-native";
import { SafeAreaView } from "react-native-safe-area-context";
import { StyledComponent, type StyleFunction } from "../../app/base/StyledComponent";

interface StatusBarStyle {
  statusBar: ViewStyle;
  statusBarLight: ViewStyle;
}

const defaultStyle: StyleFunction<StatusBarStyle> = ({ colorSchema }) => ({
  statusBar: { backgroundColor: colorSchema.pageHeader.background },
  statusBarLight: { backgroundColor: colorSchema.pages.backgroundColor },
});

type Props = StatusBarProps & {
  isTransparent?: boolean;
  /** Whether the page's top is light, so that clock and signs must be dark. */
  lightBackground?: boolean;
};

/** The strip under the phone's status bar, in the colour of what follows. */
export class StatusBar extends StyledComponent<Props, StatusBarStyle> {
  static defaultProps = { isTransparent: false };
  name = "StatusBar";
  defaultStyle = defaultStyle;

  render() {
    const { className, isTransparent, lightBackground, style, ...props } = this.props;
    const { statusBar, statusBarLight } = this.style;
    return (
      <SafeAreaView
        edges={["top"]}
        style={isTransparent ? { backgroundColor: "transparent" } : lightBackground ? statusBarLight : statusBar}
      >
        <PlatformStatusBar barStyle={lightBackground ? "dark-content" : "light-content"} {...props} />
      </SafeAreaView>
    );
  }
}
