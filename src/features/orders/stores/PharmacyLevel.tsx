/*
 * Marks a pharmacy with a word and, for a plain level, a digit in a circle, above a description.
 * `render` finds the label keys in `levels`, lets `preferred` overrule part of them, and reads the
 * texts from the labels.
 */
import { Text, type TextStyle, View, type ViewStyle } from "react-native";
import { StyledComponent, type StyleFunction } from "../../../app/base/StyledComponent";
import { type PharmacyInfo, PharmacyLevelIndicator } from "../../../types";
import { BodyCopy } from "../../../ui";

interface PharmacyLevelStyle {
  bold: TextStyle;
  circle: ViewStyle;
  description: TextStyle;
  marker: ViewStyle;
  text: TextStyle;
}

/**
 * At normal size the digit's line height of 18 plus two borders of 1 makes the circle 20 high,
 * equal to its minimum width, so it is round. Large text gets a minimum of 38.
 */
const defaultStyle: StyleFunction<PharmacyLevelStyle> = ({ colorSchema, isTextLarge }) => {
  const color = colorSchema.pages.text.paragraph;
  return {
    bold: { fontFamily: colorSchema.typeFaceParagraphBold },
    circle: {
      alignItems: "center",
      borderColor: color,
      borderRadius: 99,
      borderWidth: 1,
      minWidth: isTextLarge ? 38 : 20,
    },
    description: { marginTop: 4 },
    marker: { alignItems: "center", columnGap: 6, flexDirection: "row" },
    text: { color, fontFamily: colorSchema.typeFaceParagraph, fontSize: 14, lineHeight: 18 },
  };
};

/**
 * The values are keys into the labels, not texts to show. `as const` keeps them literal, so
 * TypeScript can check the lookups.
 */
const levels = {
  [PharmacyLevelIndicator.LEVEL_ONE]: { description: "level1", digit: "level_1" },
  [PharmacyLevelIndicator.LEVEL_TWO]: { description: "level2", digit: "level_2" },
} as const;

/** A pharmacy's level or preferred status, and what that means for the member's costs. */
export class PharmacyLevel extends StyledComponent<
  Pick<PharmacyInfo, "levelIndicator" | "preferred">,
  PharmacyLevelStyle
> {
  name = "PharmacyLevel";
  defaultStyle = defaultStyle;

  render() {
    const { levelIndicator, preferred } = this.props;
    const level = levelIndicator && levels[levelIndicator];
    // `preferred` wins for the description, the level for the marker's word. A level-one pharmacy
    // that is also preferred shows the word for a level, no digit, and the preferred description.
    const description = preferred ? "preferred" : level?.description;
    // Reached without a preferred flag when the level is missing or not in `levels`.
    if (!description) return null;
    const texts = this.labels.pharmacy.pharmacySearchResultsList;
    const { style } = this;
    return (
      <View>
        <View accessible style={style.marker}>
          <Text style={[style.text, level && style.bold]}>
            {level ? texts.listStoreLevelIndicators.level_indicator : texts.listStorePreferred.preferred}
          </Text>
          {level && !preferred && (
            <View style={style.circle}>
              <Text style={style.text}>{texts.pharmacyLevelIndicators[level.digit]}</Text>
            </View>
          )}
        </View>
        <BodyCopy style={{ bodyCopy: style.description }}>{texts.listDescription[description]}</BodyCopy>
      </View>
    );
  }
}
