import { Children, type ComponentClass, isValidElement, type ReactNode } from "react";

interface InlineLink {
  text: string;
  press(): void;
}

interface LinkProps {
  children?: ReactNode;
  href?: string;
  isDisabled?: boolean;
  onPress?: () => void;
  customAccessibilityPress?: (props: object) => void;
}

const callOnPress = ({ onPress }: LinkProps) => onPress?.();

/** The links written into a text, in reading order. It looks at the elements as written, not at what they draw. */
export function collectLinks(content: ReactNode, pressLink: (props: LinkProps) => void = callOnPress): InlineLink[] {
  if (Array.isArray(content)) return content.flatMap((piece) => collectLinks(piece, pressLink));
  if (!isValidElement<LinkProps>(content)) return [];
  // An element as written lacks what its class adds by default.
  const props: LinkProps = { ...(content.type as ComponentClass).defaultProps, ...content.props };
  const { children, customAccessibilityPress, onPress } = props;
  const text = oneText(children);
  if (onPress && text !== undefined) return [{ text, press: () => pressLink(props) }];
  if (customAccessibilityPress) {
    return [{ text: plainText(children), press: () => customAccessibilityPress(props) }];
  }
  return text === undefined ? collectLinks(children, pressLink) : [];
}

const oneText = (content: ReactNode) => (typeof content === "string" ? content : undefined);

/** The texts of some content in one piece, without its elements. */
export const plainText = (content: ReactNode) =>
  Children.toArray(content)
    .filter((piece) => typeof piece === "string" || typeof piece === "number")
    .join("");

/** The texts of some content in one piece, those written inside its elements included. */
export const nestedText = (content: ReactNode): string =>
  Children.toArray(content)
    .map((piece) => (isValidElement<LinkProps>(piece) ? nestedText(piece.props.children) : plainText(piece)))
    .join("");
