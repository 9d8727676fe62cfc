import { useState } from "react";
import { type ImageSourcePropType, StyleSheet, View } from "react-native";
import { FillImage } from "../shared/FillImage";
import { MissingImage } from "../shared/pictures";
import type { Style } from "../theme/sheet";

interface Props {
  image?: ImageSourcePropType;
  style: Style;
}

/** Fills its parent with a picture, or with the placeholder while that loads or when it can't be had. */
export function MediaPicture({ image, style }: Props) {
  // By address, since screens make a new source object at every render.
  const address = JSON.stringify(image);
  const [failedAddress, setFailedAddress] = useState<string>();
  const [loadedAddress, setLoadedAddress] = useState<string>();
  return (
    <View style={[StyleSheet.absoluteFill, { overflow: "hidden" }, style]}>
      {(!image || loadedAddress !== address) && (
        <MissingImage style={{ height: "100%", width: "100%" }} testID="missingImage" />
      )}
      {failedAddress !== address && (
        <FillImage
          onError={() => setFailedAddress(address)}
          onLoad={() => setLoadedAddress(address)}
          source={image}
          testID="mediaImage"
        />
      )}
    </View>
  );
}
