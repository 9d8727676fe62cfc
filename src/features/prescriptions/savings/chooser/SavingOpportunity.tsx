/*
 * Lets the member choose between home delivery, retail pickup and declining, as far as the
 * opportunity allows. `getOfferedChoices` decides what appears, and each press only navigates. The
 * page that opens finds the prescription in the app's state, not in its parameters. This page
 * therefore owns the selection and clears it when it goes away.
 */
import { View, type ViewStyle } from "react-native";
import { NavigableComponent } from "../../../../app/base/NavigableComponent";
import type { StyleFunction } from "../../../../app/base/StyledComponent";
import { PrescriptionsActions } from "../../../../navigation/actions";
import { BodyCopy, H1, H3, HorizontalRule, TextLink } from "../../../../ui";
import { FormPage } from "../../../common/forms";
import { NoPrescriptionSelected } from "../../NoPrescriptionSelected";
import { getOfferedChoices } from "./offeredChoices";
import { SavingButtonContainer } from "./SavingButtonContainer";

type SavingOpportunityStyle = Record<"choices" | "optOut", ViewStyle>;

const defaultStyle: StyleFunction<SavingOpportunityStyle> = () => ({
  choices: { marginTop: 24, rowGap: 24 },
  optOut: { rowGap: 12 },
});

/** Offers the ways to a 90-day supply of `savingOpportunityPrescription`. It stays beneath the pages that it opens. */
export class SavingOpportunity extends NavigableComponent<object, object, SavingOpportunityStyle> {
  name = "SavingOpportunity";
  defaultStyle = defaultStyle;

  /**
   * The clearing waits for the unmount because the opened pages read the same selection. Done on
   * leaving for home delivery, it would leave that page with nothing but `NoPrescriptionSelected`.
   */
  componentWillUnmount() {
    this.appStateActions.savingOpportunity.setSelectedPrescription(null);
  }

  private onPressHomeDelivery = () => this.navigate(PrescriptionsActions.SAVING_OPPORTUNITY_HOME_DELIVERY_PRESSED);

  private onPressOptOut = () => this.navigate(PrescriptionsActions.SAVING_OPPORTUNITY_OPTOUT_PRESSED);

  render() {
    const prescription = this.appState.savingOpportunityPrescription;
    if (!prescription) return <NoPrescriptionSelected />;
    // A "Choice" that was not filled at ZOD and may be declined shows all three ways with the
    // plain texts. "RXM90" shows home delivery and pickup, with texts of its own for the
    // description and the pickup. The pickup also passes `isRXM90` on, so that the search knows
    // which kind of store is meant.
    const { hasHomeDelivery, hasOptOut, hasRetailPickup, isRXM90 } = getOfferedChoices(prescription.opportunity);
    const { homeDelivery, optOutContainer, retailPickup, ...texts } = this.labels.pharmacy.savingOpportunity;
    return (
      <FormPage>
        <H1>{texts.title}</H1>
        <BodyCopy>{isRXM90 ? texts.rxm90Description : texts.description}</BodyCopy>
        <View style={this.style.choices}>
          {hasHomeDelivery && <SavingButtonContainer {...homeDelivery} onPressButton={this.onPressHomeDelivery} />}
          <HorizontalRule />
          {hasRetailPickup && (
            <SavingButtonContainer
              buttonLabel={isRXM90 ? retailPickup.rxm90ButtonLabel : retailPickup.buttonLabel}
              onPressButton={() =>
                this.navigate(PrescriptionsActions.SAVING_OPPORTUNITY_RETAIL_SEARCH_PRESSED, { isRXM90 })
              }
              paragraph={isRXM90 ? retailPickup.rxm90Paragraph : retailPickup.paragraph}
            />
          )}
          {hasOptOut && (
            <View style={this.style.optOut}>
              <H3>{optOutContainer.header}</H3>
              <TextLink isUnderlined onPress={this.onPressOptOut}>
                {optOutContainer.optOutLink}
              </TextLink>
            </View>
          )}
        </View>
      </FormPage>
    );
  }
}
