/*
 * Lays out a sheet over a backdrop: the title on top, then a scrolling part with heading, body and
 * children, then the close button. Whether it shows is up to the caller. Closing only calls
 * `onClosePressed`, and the sheet stays until `showing` turns false.
 */
import type { ReactNode } from "react";
import { Text, View } from "react-native";
import { BottomInset } from "../../platform/overlay/BottomInset";
import { Overlay } from "../../platform/overlay/Overlay";
import { OverlayContent } from "../../platform/overlay/OverlayContent";
import { CloseButton } from "../shared/CloseButton";
import { PeloraLogo } from "../shared/pictures";
import { useColorScheme, useStyles } from "../theme/hooks";
import type { Themed } from "../theme/Themed";
import type { defaultBottomDrawerStyle } from "./overlays.style";

export interface BottomDrawerProps extends Themed<typeof defaultBottomDrawerStyle> {
  body?: string;
  /**
   * Placed after `heading` and `body`, and scrolls with them.
   */
  children?: ReactNode;
  /** A bold line between title and body. */
  heading?: string;
  /** Called by the close button, the backdrop, the phone's back button and the Escape key. */
  onClosePressed?: () => void;
  /**
   * Left out, it counts as false.
   */
  showing?: boolean;
  /** Puts the product's logo before a smaller title. */
  showPelora?: boolean;
  /**
   * Also the spoken name of the sheet. Without it the heading is used, and then the body, so a
   * sheet with only children has no name of its own.
   */
  title?: string;
}

/** A sheet at the bottom edge. What doesn't fit the screen scrolls under the title. */
export function BottomDrawer({
  body,
  children,
  heading,
  onClosePressed,
  showing = false,
  showPelora,
  styleOverrides,
  title,
}: BottomDrawerProps) {
  // `container` styles the backdrop and `dialog` the sheet itself.
  const styles = useStyles(({ bottomDrawer }) => bottomDrawer, styleOverrides);
  const { primary } = useColorScheme();
  // `BottomInset` stands outside `OverlayContent`, so it keeps its place while the content
  // scrolls. The close button comes last, so it is drawn over the title's row and read after the
  // content. The heading's level of 3 puts it under the title's 2.
  return (
    <Overlay
      accessibilityLabel={title || heading || body}
      backdropStyle={styles.container}
      isVisible={showing}
      onBackdropPress={onClosePressed}
      overlayStyle={styles.dialog}
    >
      <View style={styles.titleContainer}>
        {showPelora && <PeloraLogo color={primary} />}
        {title ? (
          <Text
            accessibilityRole="header"
            aria-level={2}
            maxFontSizeMultiplier={1.5}
            style={showPelora ? styles.titleTextSmall : styles.titleText}
            testID="tooltip_title"
          >
            {title}
          </Text>
        ) : null}
      </View>
      <OverlayContent>
        {heading ? (
          <Text
            accessibilityRole="header"
            aria-level={3}
            maxFontSizeMultiplier={1.5}
            style={styles.tooltipHeader}
            testID="tooltip_header"
          >
            {heading}
          </Text>
        ) : null}
        {body ? (
          <Text accessibilityRole="text" maxFontSizeMultiplier={1.5} style={styles.tooltipBody} testID="tooltip_body">
            {body}
          </Text>
        ) : null}
        {children}
      </OverlayContent>
      <BottomInset />
      <CloseButton
        iconStyle={styles.closeIcon}
        onPress={onClosePressed}
        style={styles.closeButton}
        testID="tooltip_close_button"
      />
    </Overlay>
  );
}
