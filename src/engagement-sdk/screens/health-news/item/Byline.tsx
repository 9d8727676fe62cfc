/*
 * Shows the publisher's name and logo above a rule, or nothing when both are missing. The logo's
 * proportions are measured from its address after rendering and then applied to the image.
 */
import { useEffect, useState } from "react";
import { Image } from "react-native";
import { FootNote, HorizontalRule } from "../../../../components";
import type { Style } from "../../../../components/theme/sheet";
import { sprintf } from "../../../content";
import { useContent, useStyles } from "../../../core/hooks";
import type { RecipeBrand } from "../../../model/activityContent";
import { getImageAspectRatio } from "./imageSizes";

/** Who published an item, with their logo. */
export function Byline({ brand: { logo, name } = {}, style }: { brand?: RecipeBrand; style?: Style }) {
  const { byLine } = useContent().healthNews.details;
  const { article, details } = useStyles().healthNews;
  // The logo is laid out as a square until its real proportions are known.
  const [aspectRatio, setAspectRatio] = useState(1);

  useEffect(() => {
    // A failed measurement goes back to the square, so the ratio of an earlier logo isn't applied
    // to this one.
    if (logo) getImageAspectRatio({ uri: logo }).then(setAspectRatio, () => setAspectRatio(1));
  }, [logo]);

  if (!name && !logo) return null;
  return (
    <>
      {name ? <FootNote style={style}>{sprintf(byLine, name)}</FootNote> : null}
      {logo ? (
        <Image resizeMode="contain" source={{ uri: logo }} style={[article.authorImage, { aspectRatio }]} />
      ) : null}
      <HorizontalRule styleOverrides={{ horizontalRule: details.contentSeparator }} />
    </>
  );
}
