/*
 * Draws one prescription as a row of texts beside a delete button, with a cold-pack note below
 * where it applies. The row changes nothing itself: a press hands its prescription to the owner,
 * which asks for confirmation and updates the cart. Wording comes from the labels, and colors,
 * fonts and the icon size from the color schema.
 */
import { Text, type TextStyle, View, type ViewStyle } from "react-native";
import { formatText } from "../../../../app/base/formatLabel";
import { StyledComponent, type StyleFunction } from "../../../../app/base/StyledComponent";
import { formatCurrency, toTitleCaseWithSlashes } from "../../../../app/shared/texts";
import type { PrescriptionInfo } from "../../../../types";
import { BodyCopy } from "../../../../ui";
import { IconButton } from "../../../../ui/icons/IconButton";
import { IconNames } from "../../../../ui/theme";
import { ColdPackIndicator, getDrugName, getPrescriptionName } from "../../../common/prescriptions";
import { RenewalRequested } from "./RenewalRequested";

interface PrescriptionItemStyle {
  icon: TextStyle;
  /**
   * The negative right margin lets the button reach 10 units past the row's content edge.
   */
  iconContainer: ViewStyle;
  line: TextStyle;
  rootContainer: ViewStyle;
  row: ViewStyle;
  /**
   * Takes the width that the button leaves over, so a long name wraps instead of pushing the
   * button out.
   */
  texts: ViewStyle;
  title: TextStyle;
  value: TextStyle;
}

/**
 * A function of the color schema rather than a fixed object, so that the colors and sizes follow
 * the theme.
 */
const defaultStyle: StyleFunction<PrescriptionItemStyle> = ({ colorSchema }) => {
  const { links } = colorSchema.pages.formColors;
  return {
    icon: { color: links, fontSize: colorSchema.iconSizes.medium },
    iconContainer: { marginRight: -10 },
    line: { marginTop: 0 },
    rootContainer: { paddingVertical: 16 },
    row: { alignItems: "center", flexDirection: "row" },
    texts: { flex: 1 },
    title: { color: links, fontFamily: colorSchema.typeFaceParagraphBold, marginBottom: 4, marginTop: 0 },
    value: { fontFamily: colorSchema.typeFaceParagraphBold },
  };
};

interface Props {
  /**
   * Decided by the list's grouping; the row doesn't look at the eligibility itself.
   */
  isRenewal: boolean;
  onPressRemove: (prescription: PrescriptionInfo) => void;
  prescription: PrescriptionInfo;
}

/** A prescription of the order under review, with a button that removes it. */
export class MedicaidReviewOrderPrescriptionItem extends StyledComponent<Props, PrescriptionItemStyle> {
  name = "MedicaidReviewOrderPrescriptionItem";
  defaultStyle = defaultStyle;

  /**
   * Adds this row's prescription to the press, so one handler of the list can serve all its rows.
   */
  private onPressRemove = () => this.props.onPressRemove(this.props.prescription);

  /**
   * The value goes into the label as an element of its own, which makes the value bold and leaves
   * the words around it plain.
   */
  private renderLine(label: string, value: string) {
    const boldValue = (
      <Text key="value" style={this.style.value}>
        {value}
      </Text>
    );
    return <BodyCopy style={{ bodyCopy: this.style.line }}>{this.formatLabel(label, boldValue)}</BodyCopy>;
  }

  render() {
    const { isRenewal, prescription } = this.props;
    // The line for fulfilledBy is chosen with a ternary because an empty string left over from &&
    // would be bare text inside a View, which React Native doesn't allow.
    const { estimatedCopay, fulfilledBy, shipsWithColdPack } = prescription;
    const texts = this.labels.pharmacy.reviewOrder.reviewOrderPrescriptionItem;
    const { style } = this;
    // The texts are one accessible element, so a screen reader reads them together. The button
    // stays outside that element to remain reachable, and its label names the prescription in
    // lower case, as in "Tap to remove insulin".
    return (
      <View style={style.rootContainer}>
        <View style={style.row}>
          <View accessible style={style.texts}>
            <BodyCopy style={{ bodyCopy: style.title }}>{toTitleCaseWithSlashes(getDrugName(prescription))}</BodyCopy>
            {this.renderLine(texts.estimatedCopay, `${formatCurrency(estimatedCopay)}*`)}
            {fulfilledBy ? this.renderLine(texts.fulfilledBy, fulfilledBy) : null}
            {isRenewal && <RenewalRequested />}
          </View>
          <IconButton
            accessibilityLabel={formatText(
              texts.deleteIcon.accessibilityLabel,
              getPrescriptionName(prescription).toLowerCase(),
            )}
            containerStyle={style.iconContainer}
            iconStyle={style.icon}
            name={IconNames.DELETE_ICON}
            onPress={this.onPressRemove}
          />
        </View>
        {shipsWithColdPack && <ColdPackIndicator text={texts.shipsWithColdPack} />}
      </View>
    );
  }
}
