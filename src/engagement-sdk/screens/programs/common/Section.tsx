/*
 * Gives program pages one block layout: heading, paragraph, then whatever the caller nests. An
 * empty title or description leaves no element behind.
 */
import type { ReactNode } from "react";
import { View } from "react-native";
import { BodyCopy, H2, H3, H5 } from "../../../../components";
import type { Style } from "../../../../components/theme/sheet";
import { useStyles } from "../../../core/hooks";

/**
 * The size picks the component, so "medium" gives an H3 and not just smaller text.
 */
const headings = { large: H2, medium: H3, small: H5 };

interface Props {
  children?: ReactNode;
  description?: string;
  size?: keyof typeof headings;
  styles?: { container?: Style; description?: Style; title?: Style };
  title?: string;
}

/** A heading, a paragraph and more, each only when it is given. */
export function Section({ children, description, size = "large", styles = {}, title }: Props) {
  const Heading = headings[size];
  const { title: look = {} } = styles;
  // The look goes under all three keys, so it applies whichever heading the size has picked.
  const headingStyles = { h2: look, h3: look, h5: look };
  return (
    <View style={[useStyles().programs.common.section, styles.container]}>
      {title ? (
        <Heading maxFontSizeMultiplier={1.5} styleOverrides={headingStyles}>
          {title}
        </Heading>
      ) : null}
      {description ? <BodyCopy style={styles.description}>{description}</BodyCopy> : null}
      {children}
    </View>
  );
}
