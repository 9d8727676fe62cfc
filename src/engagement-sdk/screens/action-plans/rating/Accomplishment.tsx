import type { ReactNode } from "react";
import { View } from "react-native";
import { H1, H3 } from "../../../../components";
import { useStyles } from "../../../core/hooks";

interface Props {
  /** The picture. */
  children?: ReactNode;
  /** "You completed" */
  intro: string;
  name: string;
  title: string;
}

/** The praise at the top of a rating. */
export function Accomplishment({ children, intro, name, title }: Props) {
  const styles = useStyles().actionPlans.rate;
  return (
    <View style={styles.accomplishmentContainer}>
      {children}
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
