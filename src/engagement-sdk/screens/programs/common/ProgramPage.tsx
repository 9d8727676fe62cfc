/*
 * Lays out a program page: an optional picture, then the title and the page's content in one
 * container. The picture stays outside that container, so rootContainer's styles don't affect it.
 */
import type { ReactNode } from "react";
import { View } from "react-native";
import { H1, HeaderImage } from "../../../../components";
import type { Style } from "../../../../components/theme/sheet";

interface Props {
  children: ReactNode;
  /** The address of the picture across the top. */
  image?: string;
  /**
   * A page may pass a larger group of styles, as long as it has these two.
   */
  styles: Record<"rootContainer" | "title", Style>;
  title: string;
}

export function ProgramPage({ children, image, styles, title }: Props) {
  return (
    <>
      {image ? <HeaderImage accessible={false} image={{ uri: image }} /> : null}
      <View style={styles.rootContainer}>
        <H1 maxFontSizeMultiplier={1.3} styleOverrides={{ h1: styles.title }}>
          {title}
        </H1>
        {children}
      </View>
    </>
  );
}
