import { type ImageSourcePropType, View, type ViewProps } from "react-native";
import { useWords } from "../language/useWords";
import { FillImage } from "../shared/FillImage";
import { useStyles } from "../theme/hooks";
import type { Themed } from "../theme/Themed";
import type { headerImageStyles } from "./images.style";

interface Props extends Omit<ViewProps, "style">, Themed<typeof headerImageStyles> {
  image?: ImageSourcePropType;
}

/** The picture across the top of a page. With `accessible={false}` screen readers skip it. */
export function HeaderImage({ accessible = true, children, image, styleOverrides, ...props }: Props) {
  const styles = useStyles(({ headerImage }) => headerImage, styleOverrides);
  const words = useWords();
  // What lies on a picture that is announced would be out of a screen reader's reach.
  const isAnnounced = accessible && !children;
  return (
    <View
      {...(isAnnounced && { accessibilityLabel: words.headerImage, accessibilityRole: "image", accessible })}
      {...props}
      style={styles.headerImage}
    >
      <FillImage source={image} />
      {children}
    </View>
  );
}
