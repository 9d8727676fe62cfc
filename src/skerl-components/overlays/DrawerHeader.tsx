/*
 * Lays out the top of a drawer: an optional picture, an optional title and the close button, which
 * is there in every case. The same props serve the drawer around it, which uses the title as its
 * spoken name.
 */
import { type ImageSourcePropType, View } from "react-native";
import { Touchable } from "../../platform/interaction/Touchable";
import { Text } from "../text/Text";
import { type Themed, useVariants } from "../theme";
import { DrawerCloseButton } from "./DrawerCloseButton";
import { ScaledImage } from "./ScaledImage";

export interface DrawerHeaderProps {
  headerIcon?: ImageSourcePropType;
  /** What a press on the picture does, for screen readers. Without it, the title. */
  headerIconLabel?: string;
  /**
   * Makes the picture a button. Without `headerIcon` it has no effect.
   */
  headerIconPress?: () => void;
  inverted?: boolean;
  /**
   * Called by the cross, which hides nothing by itself.
   */
  onRequestClose?: () => void;
  title?: string;
}

export function DrawerHeader(props: DrawerHeaderProps & Themed<"drawerHeader">) {
  const { headerIcon, headerIconLabel, headerIconPress, inverted, onRequestClose, title } = props;
  const styles = useVariants("drawerHeader", props.styles, inverted && "inverted");
  // The picture is hidden from screen readers, so the button around it needs a label. An empty
  // `headerIconLabel` is kept; only a missing one gives way to the title.
  const picture = headerIcon ? <ScaledImage source={headerIcon} style={styles.headerIcon} /> : null;
  return (
    <View style={styles.container}>
      {picture && headerIconPress ? (
        <Touchable
          accessibilityLabel={headerIconLabel ?? title}
          accessibilityRole="button"
          isTiny
          onPress={headerIconPress}
        >
          {picture}
        </Touchable>
      ) : (
        picture
      )}
      {title ? (
        <Text h2 styles={styles.headerText}>
          {title}
        </Text>
      ) : null}
      {/* Keeps a lone cross at the right end. */}
      <View collapsable={false} />
      <DrawerCloseButton inverted={inverted} onPress={onRequestClose} />
    </View>
  );
}
