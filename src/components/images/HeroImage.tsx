/*
 * Lays out a screen on top of a picture: a row with a Back button and a title, then the children
 * in the space that is left. The picture is moved up by the height of the status bar, and the
 * minimum height is cut by the same amount, so that the two together fill the window. Taller
 * content stretches the picture with it.
 */
import { type ReactNode, useContext } from "react";
import { type ImageSourcePropType, Platform, StatusBar, View } from "react-native";
import { SafeAreaInsetsContext } from "react-native-safe-area-context";
import { ScreenHeading } from "../../platform/accessibility/ScreenHeading";
import { Touchable } from "../../platform/interaction/Touchable";
import { Icon } from "../icon/Icon";
import { IconNames } from "../icon/IconNames";
import { useWords } from "../language/useWords";
import { FillImage } from "../shared/FillImage";
import { useStyles } from "../theme/hooks";
import type { Themed } from "../theme/Themed";
import { BodyCopy } from "../typography/BodyCopy";
import type { heroImageStyles } from "./images.style";

interface Props extends Themed<typeof heroImageStyles> {
  children?: ReactNode;
  headerText?: string;
  image?: ImageSourcePropType;
  /** The Back button. */
  onPressHeaderIcon?: () => void;
}

/** A picture as high as the window and up under the status bar, with a header and the screen's content on it. */
export function HeroImage({ children, headerText, image, onPressHeaderIcon, styleOverrides }: Props) {
  const styles = useStyles(({ heroImage }) => heroImage, styleOverrides);
  const words = useWords();
  const offerHeading = useContext(ScreenHeading);
  // Read from the context, since the library's hook throws where there is no provider. Here the
  // height falls back to 0.
  const insets = useContext(SafeAreaInsetsContext);
  const statusBarHeight = (Platform.OS === "android" ? StatusBar.currentHeight : insets?.top) ?? 0;
  // The height is taken out because the picture gets its size from its four edges instead. Left
  // in, it would stop the picture from growing with the content.
  const { height, ...pictureStyle } = styles.imageBackgroundImageStyle;
  // With a window of 800 and a status bar of 24 this gives 776, and the picture starts at -24, so
  // it covers 800. An override may set a height such as "100%", which can't be reduced and is used
  // as it is.
  const minHeight = typeof height === "number" ? height - statusBarHeight : height;
  // The picture comes first, so the header and children are painted over it. The empty view on the
  // right is as wide as the Back button's column, which keeps the title in the middle.
  return (
    <View style={[styles.rootContainer, { minHeight }]}>
      <View style={styles.imageBackgroundStyle}>
        <View style={[pictureStyle, { bottom: 0, left: 0, right: 0, top: -statusBarHeight }]}>
          <FillImage source={image} />
        </View>
        <View style={styles.headerContainer}>
          <View style={styles.headerContainerLeft}>
            <Touchable accessibilityLabel={words.back} accessibilityRole="button" isSmall onPress={onPressHeaderIcon}>
              <Icon name={IconNames.LEFT_ARROW} style={styles.headerIcon} />
            </Touchable>
          </View>
          <View style={styles.headerContainerCenter}>
            <BodyCopy accessibilityRole="header" accessibleReference={offerHeading} style={styles.headerText}>
              {headerText}
            </BodyCopy>
          </View>
          <View style={styles.headerContainerRight} />
        </View>
        <View style={{ flexGrow: 1 }}>{children}</View>
      </View>
    </View>
  );
}
