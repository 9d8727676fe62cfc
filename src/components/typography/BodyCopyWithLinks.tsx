/*
 * Draws a text in which markers such as "tag:help" are replaced by pressable links. The text is
 * cut at its markers, each piece is drawn as a link or as plain text, and `BodyCopy` holds them
 * all.
 */
import { Text } from "react-native";
import { linkKeys } from "../../platform/interaction/linkKeys";
import { useStyles } from "../theme/hooks";
import type { Themed } from "../theme/Themed";
import { BodyCopy } from "./BodyCopy";
import type { defaultBodyCopyWithLinksStyles } from "./typography.style";

interface Props<LinkData> extends Themed<typeof defaultBodyCopyWithLinksStyles> {
  links?: { linkData: LinkData; tag: string; text: string }[];
  onPressLink?: (linkData: LinkData) => void;
  /** Each "tag:name" in it stands for the link with that tag. One without a link stays as it is. */
  text: string;
}

export function BodyCopyWithLinks<LinkData>({ links = [], onPressLink, styleOverrides, text }: Props<LinkData>) {
  const { bodyCopy, bodyLink } = useStyles(({ typography }) => typography.bodyCopyWithLinks, styleOverrides);

  const renderPiece = (piece: string, index: number) => {
    // The comparison heeds case although the split doesn't, so "TAG:help" is cut out but stays
    // plain text. Of two links with one tag, the first wins.
    const link = links.find(({ tag }) => piece === `tag:${tag}`);
    return link ? (
      <Text
        {...linkKeys}
        accessibilityLabel={link.text}
        accessibilityRole="link"
        key={index}
        onPress={() => onPressLink?.(link.linkData)}
        style={bodyLink}
        testID={`${link.text}_${index}`}
      >
        {link.text}
      </Text>
    ) : (
      <Text accessibilityRole="text" key={index} testID={`${piece}_${index}`}>
        {piece}
      </Text>
    );
  };

  // The group in the pattern keeps the markers among the pieces: "tag:help now" gives "",
  // "tag:help" and " now".
  return <BodyCopy styleOverrides={{ bodyCopy }}>{text.split(/(tag:[a-z0-9]*)/i).map(renderPiece)}</BodyCopy>;
}
