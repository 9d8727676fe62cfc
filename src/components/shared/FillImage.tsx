import { Image, type ImageProps, type ImageSourcePropType, StyleSheet, View } from "react-native";

type Props = Omit<ImageProps, "source"> & { source?: ImageSourcePropType };

/** A picture behind the other children of its parent, as large as that grows: cropped, never distorted. */
export const FillImage = ({ source, style, ...props }: Props) =>
  source ? (
    <View style={StyleSheet.absoluteFill}>
      <Image resizeMode="cover" {...props} source={source} style={[styles.whole, style]} />
    </View>
  ) : null;

const styles = StyleSheet.create({ whole: { height: "100%", width: "100%" } });
