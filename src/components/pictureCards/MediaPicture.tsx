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
export function MediaPicture(props: Props) {
  // By address, since screens make a new source object at every render.
  return <OnePicture {...props} key={JSON.stringify(props.image)} />;
}

function OnePicture({ image, style }: Props) {
  const [status, setStatus] = useState<"failed" | "loaded" | "loading">("loading");
  return (
    <View style={[StyleSheet.absoluteFill, { overflow: "hidden" }, style]}>
      {status !== "loaded" && <MissingImage style={{ height: "100%", width: "100%" }} testID="missingImage" />}
      {status !== "failed" && (
        <FillImage
          onError={() => setStatus("failed")}
          onLoad={() => setStatus("loaded")}
          source={image}
          testID="mediaImage"
        />
      )}
    </View>
  );
}
