/*
 * Opens a review with its paragraphs, followed by an optional notice on payment and an optional
 * link to the medical profile. The caller chooses the parts through its props; the wording of
 * notice and link comes from the labels.
 */
import { type TextStyle, View, type ViewStyle } from "react-native";
import { StyledComponent, type StyleFunction } from "../../../../app/base/StyledComponent";
import { BodyCopy, InlineAlert, TextLink } from "../../../../ui";

interface HeaderInfoStyle {
  headerText: TextStyle;
  infoText: TextStyle;
  link: ViewStyle;
  rootContainer: ViewStyle;
}

/**
 * `infoText` is laid over the alert's own message style, to give the notice the colour of info
 * icons and a bold typeface. `flex-start` keeps the link as wide as its text, not as wide as the
 * page.
 */
const defaultStyle: StyleFunction<HeaderInfoStyle> = ({ colorSchema }) => ({
  headerText: { marginTop: 0 },
  infoText: { color: colorSchema.alerts.infoIcons, fontFamily: colorSchema.typeFaceParagraphBold },
  link: { alignItems: "flex-start" },
  rootContainer: { rowGap: 10 },
});

interface Props {
  /**
   * Shows the notice when true; left out, there is none.
   */
  isPaidAtPharmacy?: boolean;
  /** With it there is a link to the medical profile. */
  onPressUpdateMedicalProfile?: () => void;
  /**
   * Each text is also its React key, so no two paragraphs of one review may be equal.
   */
  paragraphs: string[];
}

/** The introduction of a review. */
export class ReviewOrderHeaderInfo extends StyledComponent<Props, HeaderInfoStyle> {
  name = "ReviewOrderHeaderInfo";
  defaultStyle = defaultStyle;

  render() {
    const { isPaidAtPharmacy, onPressUpdateMedicalProfile, paragraphs } = this.props;
    const { infoMessage, updateMedicalProfile } = this.labels.pharmacy.reviewOrderHeader;
    const { style } = this;
    return (
      <View style={style.rootContainer}>
        {paragraphs.map((text) => (
          <BodyCopy key={text} style={{ bodyCopy: style.headerText }}>
            {text}
          </BodyCopy>
        ))}
        {isPaidAtPharmacy && (
          <InlineAlert alertType="info" style={{ errorMessage: style.infoText }}>
            {infoMessage}
          </InlineAlert>
        )}
        {onPressUpdateMedicalProfile && (
          <View style={style.link}>
            <TextLink isUnderlined onPress={onPressUpdateMedicalProfile}>
              {updateMedicalProfile}
            </TextLink>
          </View>
        )}
      </View>
    );
  }
}
