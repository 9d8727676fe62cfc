/*
 * Draws five stars as a radio group and reports the number of the one pressed. The rating comes
 * from the caller, so the stars fill once it has been passed back in.
 */
import { Image, View } from "react-native";
import { Touchable } from "../../../../platform/interaction/Touchable";
import { sprintf } from "../../../content";
import { useContent, useImages, useStyles } from "../../../core/hooks";

interface Props {
  /** Names the group for screen readers. */
  question: string;
  rating?: number;
  starPressed: (rating: number) => void;
}

/**
 * A missing rating counts as 0, which no star reaches, so all five are hollow.
 */
export function Stars({ question, rating = 0, starPressed }: Props) {
  const { stars } = useContent().actionPlans.accData;
  const styles = useStyles().actionPlans.rate;
  const { fullStar, hollowStar } = useImages().png;
  // Filling and checking differ: with a rating of 3, stars 1 to 3 are full, but only the third is
  // the checked radio.
  return (
    <View accessibilityLabel={question} accessibilityRole="radiogroup" style={styles.starContainer}>
      {[1, 2, 3, 4, 5].map((value) => (
        <Touchable
          accessibilityLabel={sprintf(stars, value)}
          accessibilityRole="radio"
          aria-checked={value === rating}
          key={value}
          onPress={() => starPressed(value)}
          style={styles.starWrapper}
        >
          <Image source={value <= rating ? fullStar : hollowStar} style={styles.star} />
        </Touchable>
      ))}
    </View>
  );
}
