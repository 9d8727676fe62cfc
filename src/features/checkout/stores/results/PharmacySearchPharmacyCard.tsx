/*
 * Renders a store as a row with a radio button, its texts and its distance. The row and the radio
 * button share a handler, which hands the whole store object back to the parent, and the selection
 * comes in as a prop. A screen reader gets one label on the radio button, built from the title and
 * address lines that are also shown, and the visible texts are hidden from it.
 */
import { Pressable, type TextStyle, View, type ViewStyle } from "react-native";
import { formatText } from "../../../../app/base/formatLabel";
import { StyledComponent, type StyleFunction } from "../../../../app/base/StyledComponent";
import { formatPharmacyName, toTitleCase } from "../../../../app/shared/texts";
import type { Address, PharmacyInfo } from "../../../../types";
import { BodyCopy, FinePrint, H4, RadioButton } from "../../../../ui";

interface PharmacyCardStyle {
  body: ViewStyle;
  line: TextStyle;
  rootContainer: ViewStyle;
  texts: ViewStyle;
}

/**
 * With large text the distance moves below the address. The texts then stretch across the column,
 * since flex: 1 would act on their height there instead of their width.
 */
const defaultStyle: StyleFunction<PharmacyCardStyle> = ({ isTextLarge }) => ({
  body: { alignItems: "flex-start", columnGap: 10, flex: 1, flexDirection: isTextLarge ? "column" : "row" },
  line: { marginTop: 0 },
  rootContainer: { alignItems: "center", columnGap: 16, flexDirection: "row", paddingVertical: 16 },
  texts: isTextLarge ? { alignSelf: "stretch" } : { flex: 1 },
});

/**
 * Gives at most two lines and leaves out empty parts along with their separators: 1 MAIN ST, SAN
 * MARCO, CA and 94103 become "1 Main St" and "San Marco CA, 94103". An undefined address gives no
 * lines.
 */
function getAddressLines({ city = "", state, streetAddress1, streetAddress2, zipCode }: Address = {}) {
  const street = toTitleCase([streetAddress1, streetAddress2].filter(Boolean).join(" "));
  const town = [toTitleCase(city), state].filter(Boolean).join(" ");
  return [street, [town, zipCode].filter(Boolean).join(", ")].filter(Boolean);
}

interface Props {
  onPressPharmacy: (pharmacy: PharmacyInfo) => void;
  pharmacy: PharmacyInfo;
  selected: boolean;
}

/** One store to choose: its name, address and distance. */
export class PharmacySearchPharmacyCard extends StyledComponent<Props, PharmacyCardStyle> {
  name = "PharmacySearchPharmacyCard";
  defaultStyle = defaultStyle;

  private onPress = () => this.props.onPressPharmacy(this.props.pharmacy);

  render() {
    const { address, distance, name = "" } = this.props.pharmacy;
    const { pharmacySearchResultsList, reviewOrder } = this.labels.pharmacy;
    const { style } = this;
    const title = formatPharmacyName(name);
    const lines = getAddressLines(address);
    // Stays empty when the store has no distance, and the label's filter then drops it.
    const spokenDistance = distance && `${distance} ${pharmacySearchResultsList.storeContent.miles}`;
    return (
      // The whole row takes the press, the radio button speaks for it.
      <Pressable accessible={false} onPress={this.onPress} style={style.rootContainer} tabIndex={-1}>
        <RadioButton
          accessibilityLabel={[title, ...lines, spokenDistance].filter(Boolean).join(", ")}
          onPress={this.onPress}
          selected={this.props.selected}
        />
        <View aria-hidden style={style.body}>
          <View style={style.texts}>
            <H4 isBold>{title}</H4>
            <BodyCopy style={{ bodyCopy: style.line }}>{lines.join("\n")}</BodyCopy>
          </View>
          {distance ? (
            <FinePrint>{formatText(reviewOrder.pharmacySearchResultsList.distance, distance)}</FinePrint>
          ) : null}
        </View>
      </Pressable>
    );
  }
}
