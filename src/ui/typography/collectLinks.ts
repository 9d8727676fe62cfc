import { Children, isValidElement, type ReactNode } from "react";

export interface InlineLink {
  text: string;
  press(): void;
}

interface LinkProps {
  children?: ReactNode;
  onPress?: () => void;
  customAccessibilityPress?: (props: object) => void;
}

/** The links written into a text, in reading order. It looks at the elements as written, not at what they draw. */
export function collectLinks(content: ReactNode): InlineLink[] {
  if (Array.isArray(content)) return content.flatMap(collectLinks);
  if (!isValidElement<LinkProps>(content)) return [];
  const { children, customAccessibilityPress, onPress } = content.props;
  const text = oneText(children);
  if (onPress && text !== undefined) return [{ text, press: () => onPress() }];
  if (customAccessibilityPress) {
    return [{ text: plainText(children), press: () => customAccessibilityPress(content.props) }];
  }
  return text === undefined ? collectLinks(children) : [];
}

const oneText = (content: ReactNode) => (typeof content === "string" ? content : undefined);

/** The texts of some content in one piece, without its elements. */
export const plainText = (content: ReactNode) =>
  Children.toArray(content)
    .filter((piece) => typeof piece === "string" || typeof piece === "number")
    .join("");
