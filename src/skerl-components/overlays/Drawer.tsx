import type { ReactNode } from "react";
import { BottomInset } from "../../platform/overlay/BottomInset";
import { Overlay } from "../../platform/overlay/Overlay";
import { OverlayContent } from "../../platform/overlay/OverlayContent";
import { type Themed, useStyles } from "../theme";
import { DrawerContainer } from "./DrawerContainer";
import { DrawerHeader, type DrawerHeaderProps } from "./DrawerHeader";

interface Props extends Themed<"drawer">, DrawerHeaderProps {
  children?: ReactNode;
  /** No title and no close button. The title still names the drawer for screen readers. */
  hideDrawerHeader?: boolean;
  onShow?: () => void;
  visible?: boolean;
}

/** A sheet at the bottom edge, whose children scroll when they don't fit. Only its owner closes it. */
export function Drawer({ children, hideDrawerHeader, onShow, styles: overrides, visible = true, ...header }: Props) {
  const styles = useStyles("drawer", overrides);
  return (
    <Overlay
      accessibilityLabel={header.title}
      backdropStyle={{ backgroundColor: styles.backdropColor }}
      hasBox={false}
      isVisible={visible}
      onBackdropPress={header.onRequestClose}
      onShow={onShow}
      overlayStyle={styles.container}
    >
      <DrawerContainer inverted={header.inverted} styles={styles.drawerContainer}>
        {!hideDrawerHeader && <DrawerHeader {...header} styles={styles.drawerHeader} />}
        <OverlayContent>{children}</OverlayContent>
        <BottomInset />
      </DrawerContainer>
    </Overlay>
  );
}
