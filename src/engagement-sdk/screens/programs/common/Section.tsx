import type { ReactNode } from "react";
import { View } from "react-native";
import { BodyCopy, H2, H3, H5 } from "../../../../components";
import { useStyles } from "../../../core/hooks";

const headings = { large: H2, medium: H3, small: H5 };

interface Props {
  children?: ReactNode;
  description?: string;
  size?: keyof typeof headings;
  title?: string;
}

/** A heading, a paragraph and more, each only when it is given. */
export function Section({ children, description, size = "large", title }: Props) {
  const Heading = headings[size];
  return (
    <View style={useStyles().programs.common.section}>
      {title ? <Heading maxFontSizeMultiplier={1.5}>{title}</Heading> : null}
      {description ? <BodyCopy>{description}</BodyCopy> : null}
      {children}
    </View>
  );
}
