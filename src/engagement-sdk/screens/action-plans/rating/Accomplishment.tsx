/*
 * Lays out a picture, a title and up to two lines of text, in styles handed in by the caller, so
 * the plan's and the activity's rating can share it.
 */
import type { ReactNode } from "react";
import { View } from "react-native";
import { H1, H3 } from "../../../../components";
import type { SdkStyles } from "../../../styles";

interface Props {
  /** The picture. */
  children?: ReactNode;
  /** "You completed" */
  intro: string;
  name: string;
  styles: SdkStyles["actionPlans"]["rate"] | SdkStyles["activity"]["rate"];
  title: string;
}

/** The praise at the top of a rating. */
export function Accomplishment({ children, intro, name, styles, title }: Props) {
  // Empty texts are filtered out and leave no blank heading. The text is also the React key, so
  // intro and name must differ.
  return (
    <View style={styles.accomplishmentContainer}>
      <View style={styles.imageContainer}>{children}</View>
      <H1 maxFontSizeMultiplier={1.4} styleOverrides={{ h1: styles.accomplishmentHeader }}>
        {title}
      </H1>
      {[intro, name].filter(Boolean).map((text) => (
        <H3 key={text} maxFontSizeMultiplier={1.4} styleOverrides={{ h3: styles.accomplishmentText }}>
          {text}
        </H3>
      ))}
    </View>
  );
}
