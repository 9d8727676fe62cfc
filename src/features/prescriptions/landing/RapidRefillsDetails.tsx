/*
 * Shows the opened refill panel as a prescription list with a header above it and a total below.
 * The header counts the prescriptions it is given and offers to add or remove them together. The
 * bar underneath reads the cart by itself, so the two meet in the app state and not through props.
 * The checkout press passes straight through to the parent.
 */
import { type TextStyle, View, type ViewStyle } from "react-native";
import { formatText } from "../../../app/base/formatLabel";
import { StyledComponent, type StyleFunction } from "../../../app/base/StyledComponent";
import { accessibility, type Focusable } from "../../../platform/accessibility";
import { ScreenHeading } from "../../../platform/accessibility/ScreenHeading";
import type { PrescriptionInfo } from "../../../types";
import { BodyCopy, H1 } from "../../../ui";
import { AddAllToCart } from "../list/AddAllToCart";
import { MedicaidPrescriptionListView } from "../list/MedicaidPrescriptionListView";
import { RapidRefillsTotal } from "./RapidRefillsTotal";

interface RapidRefillsDetailsStyle {
  primaryBodyCopy: TextStyle;
  secondaryBodyCopy: TextStyle;
  textContainer: ViewStyle;
}

const defaultStyle: StyleFunction<RapidRefillsDetailsStyle> = ({ colorSchema }) => ({
  primaryBodyCopy: { fontFamily: colorSchema.typeFaceParagraphBold, marginTop: 12 },
  secondaryBodyCopy: { marginTop: 0 },
  textContainer: { marginHorizontal: colorSchema.pages.layout.paddingHorizontal },
});

interface Props {
  onPressCheckout: () => void;
  prescriptions: PrescriptionInfo[];
}

/** The button that opened the panel is gone, so the focus needs a new place. */
function takeFocus(heading: Focusable) {
  // The argument may be empty, and then the focus stays where it is.
  if (heading) accessibility.focus(heading);
}

/** The opened quick refill: what can be ordered now, and the way to checkout. */
export class RapidRefillsDetails extends StyledComponent<Props, RapidRefillsDetailsStyle> {
  name = "RapidRefillsDetails";
  defaultStyle = defaultStyle;

  private renderHeader() {
    const { prescriptions } = this.props;
    const texts = this.labels.pharmacy.rapidRefill;
    const { primaryBodyCopy, secondaryBodyCopy, textContainer } = this.style;
    // The singular text is for exactly 1; any other count, 0 included, takes the plural one.
    const count = prescriptions.length;
    // The second text splits the same list in two. With 2 prescriptions of which 1 is specialty,
    // it gets 2 - 1 = 1 and 1: "1 pharmacy and 1 specialty prescriptions."
    const specialtyCount = prescriptions.filter(({ isSpecialty }) => isSpecialty).length;
    return (
      <>
        <View style={textContainer}>
          <ScreenHeading value={takeFocus}>
            <H1>{texts.title}</H1>
          </ScreenHeading>
          <BodyCopy style={{ bodyCopy: primaryBodyCopy }}>
            {formatText(count === 1 ? texts.primaryBodyCopySingle : texts.primaryBodyCopyMultiple, count)}
          </BodyCopy>
          <BodyCopy style={{ bodyCopy: secondaryBodyCopy }}>
            {formatText(texts.secondaryBodyCopy, count - specialtyCount, specialtyCount)}
          </BodyCopy>
        </View>
        <AddAllToCart
          addText={texts.details.addAllToCart}
          prescriptions={prescriptions}
          removeText={texts.details.removeAllFromCart}
        />
      </>
    );
  }

  /**
   * Header and bottom bar are handed to the list as elements, which leaves their placement around
   * the rows to `MedicaidPrescriptionListView`.
   */
  render() {
    const { onPressCheckout, prescriptions } = this.props;
    return (
      <MedicaidPrescriptionListView
        bottomBar={<RapidRefillsTotal onPressCheckout={onPressCheckout} />}
        header={this.renderHeader()}
        prescriptions={prescriptions}
        rapidDisplay
      />
    );
  }
}
