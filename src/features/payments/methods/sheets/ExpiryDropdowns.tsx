/*
 * Shows a card's expiry as two dropdowns and reports each choice as one combined "MM/YYYY" string.
 * It keeps no state of its own: the date comes in through the props, is split for display, and
 * goes back through onChange with the other part kept or emptied.
 */
import { View, type ViewStyle } from "react-native";
import { StyledComponent, type StyleFunction } from "../../../../app/base/StyledComponent";
import type { PaymentMethod } from "../../../../types";
import { ExpandableDropdown, H5 } from "../../../../ui";
import { getMonths, getYears, splitExpiry, withMonth } from "./expiry";

type Style = Record<"half" | "rootContainer" | "row", ViewStyle>;

const defaultStyle: StyleFunction<Style> = ({ isTextLarge }) => ({
  half: isTextLarge ? {} : { flex: 1 },
  rootContainer: { marginTop: 24 },
  row: { flexDirection: isTextLarge ? "column" : "row", gap: 16, marginTop: 6 },
});

interface Props {
  expirationDate?: string;
  /**
   * Receives an object with the expiry alone, so the owner has to merge it into its draft.
   */
  onChange: (change: PaymentMethod) => void;
}

/** The month and the year in which a card expires. */
export class ExpiryDropdowns extends StyledComponent<Props, Style> {
  name = "ExpiryDropdowns";
  defaultStyle = defaultStyle;

  /**
   * The name serves as the accessibility label only until something is selected. toDate turns the
   * chosen option into the whole date.
   */
  private renderDropdown(name: string, options: string[], selected: string, toDate: (option: string) => string) {
    return (
      <View style={this.style.half}>
        <ExpandableDropdown
          accessibilityLabel={selected ? undefined : name}
          dropDownAccessibilityLabel={name}
          items={options.map((option) => ({ label: option, value: option }))}
          onPressItem={({ value }) => this.props.onChange({ expirationDate: toDate(value) })}
          placeholder={name}
          selectedLabel={selected}
        />
      </View>
    );
  }

  render() {
    // Either part may be chosen first: the year 2031 without a month gives "/2031", which splits
    // into an empty month and "2031".
    const { month, year } = splitExpiry(this.props.expirationDate);
    const { expirationDate, monthLabel, yearLabel } = this.labels.pharmacy.addCreditCardForm;
    return (
      <View style={this.style.rootContainer}>
        <H5>{expirationDate}</H5>
        <View style={this.style.row}>
          {this.renderDropdown(monthLabel, getMonths(), month, (option) => withMonth(option, year))}
          {this.renderDropdown(yearLabel, getYears(month), year, (option) => `${month}/${option}`)}
        </View>
      </View>
    );
  }
}
