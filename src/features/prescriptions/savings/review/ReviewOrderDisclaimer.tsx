/*
 * Writes the small print under a review: a paragraph on costs, then a second one that depends on
 * the member and the prescription. For a Medicare member the second paragraph is the Medicare
 * text, with the phone link and the refill note set into it. For others it is the refill note
 * alone, and it is missing if the prescription isn't eligible.
 */
import { Text, type TextStyle, View } from "react-native";
import { StyledComponent, type StyleFunction } from "../../../../app/base/StyledComponent";
import { formatPhoneNumber } from "../../../../app/shared/phoneNumbers";
import { BodyCopy, PhoneLink, TextLink } from "../../../../ui";

type DisclaimerStyle = Record<"disclaimerText" | "disclaimerTextLink", TextStyle>;

const defaultStyle: StyleFunction<DisclaimerStyle> = ({ colorSchema }) => {
  const size = { fontSize: 13, lineHeight: 18 };
  return {
    disclaimerText: { ...size, color: colorSchema.pages.text.disclaimerCopy, marginTop: 8 },
    disclaimerTextLink: size,
  };
};

interface Props {
  costDisclaimerText: string;
  disclaimerLinkText: string;
  isRefillRenewEligible: boolean;
  /** "%1" stands for the phone number, "%2" for the note on automatic refills. */
  medicareDisclaimerText: string;
  /**
   * Given unformatted; it is formatted here for the link.
   */
  memberServicesNumber: string;
  onPressDisclaimerLink: () => void;
  refillRenewEligibleContent: string;
}

/** The small print of a review. It is `BodyCopy`, which lets screen readers reach the links inside a text. */
export class ReviewOrderDisclaimer extends StyledComponent<Props, DisclaimerStyle> {
  name = "ReviewOrderDisclaimer";
  defaultStyle = defaultStyle;

  render() {
    const { props } = this;
    const textStyle = { bodyCopy: this.style.disclaimerText };
    const linkStyle = { textLink: this.style.disclaimerTextLink };
    const phoneLink = (
      <PhoneLink isUnderlined key="number" style={linkStyle}>
        {formatPhoneNumber(props.memberServicesNumber)}
      </PhoneLink>
    );
    // The `Text` exists even when the prescription isn't eligible. It is then empty, so "%2" still
    // has an element to take its place in the Medicare text.
    const refillRenewSection = (
      <Text key="refillRenew">
        {props.isRefillRenewEligible && (
          <>
            {props.refillRenewEligibleContent}
            <TextLink isUnderlined onPress={props.onPressDisclaimerLink} style={linkStyle}>
              {props.disclaimerLinkText}
            </TextLink>
          </>
        )}
      </Text>
    );
    // Undefined until the member's details are known, which counts as not Medicare. The paragraph
    // can therefore appear after the first render.
    const isMedicare = this.appState.memberContext.memberInfo?.isMedicare;
    // A Medicare member without an eligible prescription sees two paragraphs, the second without
    // the refill note. With neither condition only the costs remain.
    return (
      <View>
        <BodyCopy style={textStyle}>{props.costDisclaimerText}</BodyCopy>
        {(isMedicare || props.isRefillRenewEligible) && (
          <BodyCopy style={textStyle}>
            {isMedicare
              ? this.formatLabel(props.medicareDisclaimerText, phoneLink, refillRenewSection)
              : refillRenewSection}
          </BodyCopy>
        )}
      </View>
    );
  }
}
