import { useEffect, useState } from "react";
import { Image } from "react-native";

/** Width by height of a picture, once it has been read. */
export function useAspectRatio(uri: string) {
  const [ratio, setRatio] = useState<number>();
  useEffect(() => {
    let isWanted = true;
    Image.getSize(
      uri,
      (width, height) => isWanted && setRatio(width / height),
      () => {},
    );
    return () => {
      isWanted = false;
    };
  }, [uri]);
  return ratio;
}
