import { Platform, Pressable, type ViewStyle } from "react-native";
import { SafeAreaInsetsContext } from "react-native-safe-area-context";
import { StyledComponent, type StyleFunction } from "../../app/base/StyledComponent";
import { Image } from "../images/Image";
import { ImageNames } from "../theme/ImageNames";

interface ChatIconStyle {
  image: ViewStyle;
  rootContainer: ViewStyle;
}

const defaultStyle: StyleFunction<ChatIconStyle> = () => ({
  image: { height: 39, width: 47 },
  rootContainer: { alignItems: "center", justifyContent: "center", minHeight: 44, position: "absolute", right: 23 },
});

interface Props {
  isVisible: boolean;
  onPress?: () => void;
}

const within = (low: number, value: number, high: number) => Math.min(high, Math.max(low, value));

/** The floating button that opens the chat. It sinks a little while the page under it is scrolled down. */
export class ChatIcon extends StyledComponent<Props, ChatIconStyle, { yPosition: number }> {
  static bottomTabBarHeight = 50;
  static initialYPosition = ChatIcon.bottomTabBarHeight + 20;
  /** How far below the top of the tab bar the button may sink. */
  static peekingHeight = -10;
  static maxIncreasePerEvent = Platform.select({ ios: 2, default: 10 });
  static maxDecreasePerEvent = Platform.select({ ios: 3, default: 10 });
  /** The button on the screen. */
  static ref?: ChatIcon;

  /** Takes a page's scroll step; positive while the member scrolls down. Without a button nothing happens. */
  static changeYPosition(delta: number) {
    const step = within(-ChatIcon.maxDecreasePerEvent, delta, ChatIcon.maxIncreasePerEvent);
    const lowest = ChatIcon.bottomTabBarHeight + ChatIcon.peekingHeight;
    ChatIcon.ref?.setState(({ yPosition }) => ({
      yPosition: within(lowest, yPosition - step, ChatIcon.initialYPosition),
    }));
  }

  name = "ChatIcon";
  defaultStyle = defaultStyle;
  state = { yPosition: ChatIcon.initialYPosition };

  componentDidMount() {
    ChatIcon.ref = this;
  }

  componentWillUnmount() {
    if (ChatIcon.ref === this) ChatIcon.ref = undefined;
  }

  render() {
    if (!this.props.isVisible) return null;
    return (
      <SafeAreaInsetsContext.Consumer>
        {(insets) => (
          <Pressable
            accessibilityLabel={this.labels.pelora.accessibilityLabels.openPelora}
            accessibilityRole="button"
            onPress={this.props.onPress}
            style={[this.style.rootContainer, { bottom: this.state.yPosition + (insets?.bottom ?? 0) }]}
          >
            <Image name={ImageNames.APP_LOGO_DARK} style={this.style.image} />
          </Pressable>
        )}
      </SafeAreaInsetsContext.Consumer>
    );
  }
}
