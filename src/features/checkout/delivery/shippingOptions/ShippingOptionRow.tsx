/*
 * Shows one shipping option as a pressable row with its name, price and estimated days, next to a
 * radio button. The same option is turned into two sets of texts: visible ones, which are hidden
 * from screen readers, and a spoken label and value, which sit on the radio button. A press on
 * either the row or the button hands the option to the parent.
 */
import { Pressable, type TextStyle, View, type ViewStyle } from "react-native";
import { formatText } from "../../../../app/base/formatLabel";
import { StyledComponent, type StyleFunction } from "../../../../app/base/StyledComponent";
import { formatCurrency } from "../../../../app/shared/texts";
import { formatDate, readDay } from "../../../../platform/dates";
import type { ShippingOption } from "../../../../types";
import { BodyCopy, H4, HorizontalRule, RadioButton } from "../../../../ui";
import { shippingTypeNames } from "../../../common/orderCards";

interface ShippingOptionRowStyle {
  dates: TextStyle;
  row: ViewStyle;
  texts: ViewStyle;
}

const defaultStyle: StyleFunction<ShippingOptionRowStyle> = () => ({
  dates: { marginTop: 4 },
  row: { alignItems: "center", columnGap: 16, flexDirection: "row", paddingVertical: 20 },
  texts: { flex: 1 },
});

interface Props {
  isSelected: boolean;
  onPress: (option: ShippingOption) => void;
  option: ShippingOption;
}

export class ShippingOptionRow extends StyledComponent<Props, ShippingOptionRowStyle> {
  name = "ShippingOptionRow";
  defaultStyle = defaultStyle;

  /**
   * Passes on the very object received as a prop, so the parent can give the same callback to each
   * row.
   */
  private onPress = () => this.props.onPress(this.props.option);

  private formatDay(text?: string) {
    const day = readDay(text);
    return day && formatDate(day, "MMMM DD", this.appState.selectedLanguage);
  }

  render() {
    const { cost, endDate, shippingType, startDate } = this.props.option;
    const texts = this.labels.pharmacy.shippingOptions;
    // An option without a shipping type has no name. Its title is then the price alone, and the
    // spoken label has only the days.
    const name = shippingType && shippingTypeNames[shippingType];
    const price = formatCurrency(cost);
    // Each end of the range stands in for the other when that one is missing. With only an end
    // date of 2024-05-06 the row shows May 06 to May 06, and with neither date the line is left
    // out.
    const start = this.formatDay(startDate) ?? this.formatDay(endDate);
    const end = this.formatDay(endDate) ?? start;
    // Missing parts leave gaps in this array, which are filtered out before joining so that the
    // label gets no stray words or spaces.
    const spoken = [name && texts.accessibilityLabels[name].trim(), start && formatText(texts.spokenDays, start, end)];
    return (
      <>
        {/* The whole row takes the press, the radio button speaks for it. */}
        <Pressable accessible={false} onPress={this.onPress} style={this.style.row} tabIndex={-1}>
          <View aria-hidden style={this.style.texts}>
            <H4 accessibilityRole="text" isBold>
              {name ? formatText(texts[name], price) : price}
            </H4>
            {start && (
              <BodyCopy style={{ bodyCopy: this.style.dates }}>
                {formatText(texts.estimatedDelivery, start, end)}
              </BodyCopy>
            )}
          </View>
          <RadioButton
            accessibilityLabel={spoken.filter(Boolean).join(" ")}
            accessibilityValue={price}
            onPress={this.onPress}
            selected={this.props.isSelected}
          />
        </Pressable>
        <HorizontalRule />
      </>
    );
  }
}
