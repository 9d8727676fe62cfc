import { useState } from "react";
import { Image, type ImageLoadEvent, type ImageSourcePropType, type ImageStyle } from "react-native";

/** A picture as high as its style says and as wide as its proportions ask. Square until it has loaded. */
export function ScaledImage({ source, style }: { source: ImageSourcePropType; style: ImageStyle }) {
  const [aspectRatio, setAspectRatio] = useState(1);
  const setSize = (width: number, height: number) => setAspectRatio(width / height || 1);

  const measure = ({ nativeEvent }: ImageLoadEvent) => {
    if (nativeEvent.source) return setSize(nativeEvent.source.width, nativeEvent.source.height);
    // A browser's event has no size, and there a bundled picture is its address.
    const address = typeof source === "object" && "uri" in source ? source.uri : source;
    if (typeof address === "string") Image.getSize(address, setSize);
  };

  return (
    <Image
      aria-hidden
      onLoad={measure}
      source={source}
      style={[style, { width: Number(style.height) * aspectRatio }]}
    />
  );
}
