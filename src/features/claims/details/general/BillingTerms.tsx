/*
 * Renders a fixed glossary: a heading, then a titled paragraph per key of the terms array, in a
 * scrolling page. The keys pick the texts from the labels, so the wording changes there and not
 * here. It takes no props and holds no state.
 */
import { ScrollView, View, type ViewStyle } from "react-native";
import { StyledComponent, type StyleFunction } from "../../../../app/base/StyledComponent";
import { H1, H5 } from "../../../../ui";
import { Line } from "../../../common/Line";

type BillingTermsStyle = Record<"rootContainer" | "term", ViewStyle>;

const defaultStyle: StyleFunction<BillingTermsStyle> = ({ colorSchema }) => ({
  rootContainer: { paddingHorizontal: colorSchema.pages.layout.paddingHorizontal, paddingVertical: 30, rowGap: 20 },
  term: { rowGap: 4 },
});

/**
 * The order here is the order on the page. The const assertion keeps the keys as literals, so the
 * compiler can check the lookups in the labels.
 */
const terms = ["retailPrice", "discountedPrice", "insurancePays", "yourResponsibility", "planSavings"] as const;

/** Explains the amounts of a pharmacy claim. */
export class BillingTerms extends StyledComponent<object, BillingTermsStyle> {
  name = "BillingTerms";
  defaultStyle = defaultStyle;

  render() {
    const texts = this.labels.claims.billingTerms;
    return (
      <ScrollView contentContainerStyle={this.style.rootContainer} showsVerticalScrollIndicator={false}>
        <H1>{texts.headerTitle}</H1>
        {terms.map((term) => (
          <View key={term} style={this.style.term}>
            <H5>{texts[term].title}</H5>
            <Line>{texts[term].text}</Line>
          </View>
        ))}
      </ScrollView>
    );
  }
}
