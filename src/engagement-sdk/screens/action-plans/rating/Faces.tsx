/*
 * Draws two touchable faces as a radio group and reports the one pressed. It holds no state: the
 * caller passes the current rating back in, and that alone decides which face looks chosen.
 */
import { View } from "react-native";
import { BodyCopy } from "../../../../components";
import { useColorScheme } from "../../../../components/theme/hooks";
import { Touchable } from "../../../../platform/interaction/Touchable";
import { useContent, useStyles, useSvgs } from "../../../core/hooks";
import { readable } from "../../../styles/mixins";
import { ActivityRating } from "../../../view-models/action-plans/ActivityRateViewModel";

interface Props {
  /**
   * Also called when the face already chosen is pressed again; a choice can be changed but not
   * cleared from here.
   */
  onChoose: (rating: ActivityRating) => void;
  question: string;
  /**
   * While this is undefined neither face is checked.
   */
  rating?: ActivityRating;
}

/** Yes and No, as a smiling and a sad face. */
export function Faces({ onChoose, question, rating }: Props) {
  const { no, yes } = useContent().dashboard.activity.content.rate;
  const styles = useStyles().activity.rate;
  const { FaceFrown, FaceFrownSelected, FaceSmile, FaceSmileSelected } = useSvgs();
  const { primary } = useColorScheme();
  // The sizes live in the style sheet, but the SVG components take them as props, so they are
  // converted to numbers here.
  const [height, width] = [Number(styles.face.height), Number(styles.face.width)];
  // The order is the order on the page. Each choice carries both drawings, because the chosen one
  // is a different picture and not just a recoloured one.
  const choices = [
    { Chosen: FaceSmileSelected, label: yes, Plain: FaceSmile, value: ActivityRating.Good },
    { Chosen: FaceFrownSelected, label: no, Plain: FaceFrown, value: ActivityRating.Bad },
  ];
  // The question labels the group, so a screen reader gives "Yes" and "No" their context. The
  // chosen label's colour goes through readable, unlike the face, which takes the primary colour
  // as it is.
  return (
    <View accessibilityLabel={question} accessibilityRole="radiogroup" style={styles.faceContainer}>
      {choices.map(({ Chosen, label, Plain, value }) => (
        <Touchable
          accessibilityLabel={label}
          accessibilityRole="radio"
          aria-checked={value === rating}
          key={value}
          onPress={() => onChoose(value)}
          style={styles.faceWrapper}
        >
          {value === rating ? (
            <Chosen height={height} width={width} color={primary} />
          ) : (
            <Plain height={height} width={width} />
          )}
          <BodyCopy style={[styles.faceLabel, value === rating && { color: readable(primary) }]}>{label}</BodyCopy>
        </Touchable>
      ))}
    </View>
  );
}
