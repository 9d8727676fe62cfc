import { createRef, type ReactNode } from "react";
import { ScrollView, Text, type TextStyle, View, type ViewStyle } from "react-native";
import { StyledComponent, type StyleFunction } from "../../app/base/StyledComponent";
import { setAccessibilityFocus } from "../../app/shared/setAccessibilityFocus";
import { BottomInset } from "../../platform/overlay/BottomInset";
import { Overlay, type OverlayProps } from "../../platform/overlay/Overlay";
import { getHeadingScale } from "../typography/getHeadingScale";

interface ModalStyleSchema {
  backdrop: ViewStyle;
  contentContainer: ViewStyle;
  rootContainer: ViewStyle;
  rootContainerFixedBottom: ViewStyle;
  titleContainer: ViewStyle;
  titleText: TextStyle;
}

const defaultStyle: StyleFunction<ModalStyleSchema> = ({ colorSchema }) => {
  const { actionButtons } = colorSchema.pages.formColors;
  return {
    backdrop: { backgroundColor: colorSchema.modals.backdrop },
    contentContainer: { flexShrink: 1 },
    rootContainer: { borderRadius: 10, height: "auto", padding: 20, width: "auto" },
    rootContainerFixedBottom: {
      borderRadius: 0,
      bottom: 0,
      height: "auto",
      left: 0,
      padding: 0,
      paddingBottom: 0,
      position: "absolute",
      right: 0,
      width: "100%",
    },
    titleContainer: { backgroundColor: actionButtons.backgroundColor, paddingVertical: 14 },
    titleText: { color: actionButtons.foregroundColor, fontSize: 16, textAlign: "center" },
  };
};

/** What a browser draws around the focused button must not be cut off. */
const FOCUS_RING = 4;
/** The margins and the padding of the box. */
const BESIDE_TITLE = 96;

export interface ModalProps extends Partial<Omit<OverlayProps, "children" | "onBackdropPress" | "overlayStyle">> {
  children?: ReactNode;
  /** A sheet along the bottom in place of a box in the middle. */
  isFixedBottom?: boolean;
  onClose?: () => void;
  /** Whether a modal that becomes visible later moves the screen reader into itself. */
  setAccessibilityFocus?: boolean;
  title?: string;
}

/** The box or sheet that dialogs, pickers and notices are drawn in. */
export class Modal<P extends ModalProps = ModalProps> extends StyledComponent<P, ModalStyleSchema> {
  static defaultProps = { isFixedBottom: false, isVisible: true, onClose: () => {}, setAccessibilityFocus: true };
  name = "Modal";
  defaultStyle = defaultStyle;
  content = createRef<View>();
  hasMovedFocus = false;
  private opening?: ReturnType<typeof setTimeout>;

  componentDidMount() {
    if (this.props.isVisible) this.moveFocusSoon();
  }

  componentDidUpdate(before: Readonly<P>) {
    const { isVisible, setAccessibilityFocus: mayMoveFocus } = this.props;
    if (isVisible && !before.isVisible && mayMoveFocus) this.moveFocusSoon();
    if (isVisible || !before.isVisible) return;
    clearTimeout(this.opening);
    this.hasMovedFocus = false;
  }

  componentWillUnmount() {
    clearTimeout(this.opening);
  }

  /**
   * Screen readers only find the content once the new window has settled, and a browser's busy overlay that closes for a
   * message takes the focus from it once more.
   */
  private moveFocusSoon() {
    this.opening = setTimeout(this.moveFocus, 100);
  }

  private moveFocus = () => {
    if (!this.hasMovedFocus && this.content.current) setAccessibilityFocus(this.content.current);
    this.hasMovedFocus = true;
  };

  ModalHeader(): ReactNode {
    return (
      <View style={this.style.titleContainer}>
        <Text
          accessibilityRole="header"
          aria-level={2}
          maxFontSizeMultiplier={getHeadingScale(this.props.title, this.style.titleText, BESIDE_TITLE)}
          style={this.style.titleText}
        >
          {this.props.title}
        </Text>
      </View>
    );
  }

  render() {
    const {
      children,
      className,
      isFixedBottom,
      isVisible,
      onClose,
      setAccessibilityFocus: _,
      style,
      title,
      ...props
    } = this.props;
    if (!isVisible) return null;
    const { backdrop, contentContainer, rootContainer, rootContainerFixedBottom } = this.style;
    return (
      <Overlay
        accessibilityLabel={title}
        {...props}
        backdropStyle={backdrop}
        isVisible
        onBackdropPress={onClose}
        overlayStyle={[rootContainer, isFixedBottom && rootContainerFixedBottom]}
      >
        <View style={contentContainer}>
          {/* large text on a small phone needs more than the window */}
          <ScrollView
            contentContainerStyle={{ padding: FOCUS_RING }}
            keyboardShouldPersistTaps="handled"
            persistentScrollbar
            style={{ flexGrow: 0, margin: -FOCUS_RING }}
          >
            <View collapsable={false} ref={this.content}>
              {title ? this.ModalHeader() : null}
              {children}
            </View>
          </ScrollView>
          {isFixedBottom && <BottomInset />}
        </View>
      </Overlay>
    );
  }
}
