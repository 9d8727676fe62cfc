import type { ReactNode } from "react";
import { type ImageSourcePropType, type StyleProp, View, type ViewStyle } from "react-native";
import { FillImage } from "../../../../components/shared/FillImage";
import { useContent, useNavigateBack, useStyles } from "../../../core/hooks";
import { HeaderBar } from "../../../core/navigation/HeaderBar";

interface Props {
  /** Under the title, on the picture. */
  children?: ReactNode;
  /** "Action Plans" without it. */
  headerText?: string;
  /** Without it the ground has the brand's colour. */
  image?: ImageSourcePropType;
  style?: StyleProp<ViewStyle>;
}

/** The title and the way back of a screen that the stack gives no header. */
export function ActionPlanHeaderImage({ children, headerText, image, style }: Props) {
  const styles = useStyles().actionPlans.headerImage;
  const { header } = useContent().actionPlans.dashboard;
  const navigateBack = useNavigateBack();
  return (
    <View style={[styles.rootContainer, styles.imageBackgroundStyle, style]}>
      <FillImage source={image} style={styles.imageBackgroundImageStyle} />
      <HeaderBar onPressBack={() => navigateBack()} styles={styles} title={headerText || header} />
      {children}
    </View>
  );
}
