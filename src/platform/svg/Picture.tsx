import type { ReactNode } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { Svg } from ".";

export interface PictureProps {
  accessibilityLabel?: string;
  resizeMode?: "contain" | "cover" | "stretch";
  style?: StyleProp<ViewStyle>;
  testID?: string;
  /** Scales the picture to this width. */
  width?: number;
}

interface Props extends PictureProps {
  children: ReactNode;
  /** Width and height that the drawing is made for; it takes them unless the style says otherwise. */
  size: [width: number, height: number];
}

const fits = { contain: "xMidYMid meet", cover: "xMidYMid slice", stretch: "none" };

/** The frame of every drawn picture. Screen readers skip a picture without a label. */
export function Picture({ accessibilityLabel, children, resizeMode = "contain", size, style, testID, width }: Props) {
  const [fullWidth, fullHeight] = size;
  const scale = (width ?? fullWidth) / fullWidth;
  return (
    <View
      accessibilityLabel={accessibilityLabel}
      accessibilityRole={accessibilityLabel ? "image" : undefined}
      accessible={Boolean(accessibilityLabel)}
      aria-hidden={!accessibilityLabel || undefined}
      importantForAccessibility={accessibilityLabel ? "yes" : "no-hide-descendants"}
      style={[{ height: fullHeight * scale, width: fullWidth * scale }, style]}
      testID={testID}
    >
      <Svg height="100%" preserveAspectRatio={fits[resizeMode]} viewBox={`0 0 ${fullWidth} ${fullHeight}`} width="100%">
        {children}
      </Svg>
    </View>
  );
}
