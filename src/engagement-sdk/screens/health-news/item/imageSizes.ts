import { Image, type ImageSourcePropType, type ImageURISource } from "react-native";

/** Width by height of a picture on the web. Rejects when its size can't be read. */
export const getImageAspectRatio = ({ uri }: { uri: string }) =>
  new Promise<number>((resolve, reject) => {
    const onSize = (width: number, height: number) =>
      width && height ? resolve(width / height) : reject(new Error("The picture has no size"));
    Image.getSize(uri, onSize, reject);
  });

/** The height at which a packaged picture keeps its shape at this width; a square's when it doesn't tell its size. */
export function getMaxHeight(source: ImageSourcePropType, width: number): number {
  // The bundler gives a phone a number, and a browser a record with the size.
  const size = typeof source === "number" ? Image.resolveAssetSource(source) : (source as ImageURISource);
  return size?.width && size.height ? (width * size.height) / size.width : width;
}
