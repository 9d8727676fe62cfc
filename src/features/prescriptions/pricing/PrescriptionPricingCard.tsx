/*
 * Shows a drug's price, an alternative's price or a notice that there is none, inside the shared
 * `Card`. `render` picks the case from the props, the functions in `prices` choose the price
 * record and turn it into texts, and `renderCard` puts the result in the common frame. The
 * component keeps no state: presses go straight to the handlers in the props. Links and the
 * request footer belong to the drug case only.
 */
import type { ReactNode } from "react";
import { View } from "react-native";
import { StyledComponent } from "../../../app/base/StyledComponent";
import type { DrugAlternative, DrugDetails } from "../../../types";
import { Card, DisclaimerCopy, H1, H2, IconTextLink, InlineAlert, P, PrimaryButton } from "../../../ui";
import type { CardProps } from "../../../ui/cards/Card";
import { Icon } from "../../../ui/icons/Icon";
import { IconNames } from "../../../ui/theme";
import { PrescriptionPricingCardStyle, type PrescriptionPricingCardStyleSchema } from "./PrescriptionPricingCard.style";
import {
  type CostTexts,
  getAlternativeCost,
  getAlternativePricingDetails,
  getDrugCost,
  getSelectedPriceDetails,
} from "./prices";

/** The card's own properties go to the `Card`. */
interface Props extends Omit<CardProps, "children"> {
  /**
   * Takes precedence over `theraputicDetails`, but only when it has a name.
   */
  drugDetails?: DrugDetails;
  /** Whether the card without a price says brand or generic; true unless given. */
  isBrandDrug?: boolean;
  /** Offers to request a new prescription for `drugDetails`. */
  isFooterVisible?: boolean;
  /** Leaves out the warning of `requestANewPrescriptionSuppressed`. */
  isPriceAMed?: boolean;
  /** For mail order, the specialty pharmacy's price. */
  isSpecialtyPricing?: boolean;
  /** Mail-order prices unless false, then retail prices. */
  mailPrice?: boolean;
  /** Request a New Prescription. */
  onPrimaryButtonPress?: () => void;
  /** Be Advised. */
  onPrimaryTextLinkPress?: () => void;
  /** Cost Details. */
  onSecondaryTextLinkPress?: () => void;
  /** The footer warns that no request can be made in the app. */
  requestANewPrescriptionSuppressed?: boolean;
  /** With neither record, says that there is no price. */
  showDrugNotFoundCard?: boolean;
  /** An alternative, shown when there is no `drugDetails`. */
  theraputicDetails?: DrugAlternative;
}

/** What a drug, or an alternative to it, costs the member. */
export class PrescriptionPricingCard extends StyledComponent<Props, PrescriptionPricingCardStyleSchema> {
  name = "PrescriptionPricingCard";
  defaultStyle = PrescriptionPricingCardStyle;

  private get texts() {
    return this.labels.prescriptionPricingCard;
  }

  private get isMail() {
    // Only a missing value counts as mail order; an explicit false stays false and selects retail.
    return this.props.mailPrice ?? true;
  }

  /**
   * The frame common to all three cases. `footer` gets its own bordered box above the card's
   * action row; a false or null footer leaves out the box and its border too.
   */
  private renderCard(isBrand: boolean | undefined, content: ReactNode, footer?: ReactNode) {
    const { brandPrescriptionType, genericPrescriptionType } = this.texts;
    // `style` is held back and the other props go on to `Card`, which is how an owner's footer
    // text and action reach it.
    const { style: _, ...cardProps } = this.props;
    return (
      <Card {...cardProps}>
        {({ CardAction, Footer, MainContent }, { iconStyle, rootContainer }) => (
          <View style={rootContainer}>
            <MainContent>
              <View style={this.style.content}>
                <P>{isBrand ? brandPrescriptionType : genericPrescriptionType}</P>
                {content}
              </View>
            </MainContent>
            {footer ? <View style={this.style.footer}>{footer}</View> : null}
            <Footer>
              <CardAction actionText={cardProps.footerText} />
              <Icon name={cardProps.footerIconName} style={{ rootItem: iconStyle }} />
            </Footer>
          </View>
        )}
      </Card>
    );
  }

  /**
   * Without a cost the title stays and "No price available" takes the amount's place. "$0.00" is a
   * text like any other, so a free drug shows its price.
   */
  private renderCost(drugName: string, { cost, coverage }: CostTexts) {
    const { memberCostTitle, standardDrugPricingUnavaliable } = this.texts.pricing;
    return (
      <>
        <H2>{drugName}</H2>
        <View style={this.style.costTitle}>
          <P>{memberCostTitle}</P>
        </View>
        <View style={this.style.costRow}>
          <H1 accessibilityRole="text">{cost ?? standardDrugPricingUnavaliable}</H1>
          {coverage ? <DisclaimerCopy>{coverage}</DisclaimerCopy> : null}
        </View>
      </>
    );
  }

  private renderLink(text: string, isEnabled: boolean, onPress?: () => void) {
    return (
      <IconTextLink
        accessibilityLabel={text}
        iconName={IconNames.LIST_ITEM_NAVIGATE_ICON}
        isDisabled={!isEnabled}
        isIconRight
        onPress={onPress}
        style={{ icon: this.style.linkIcon, rootContainer: this.style.link }}
      >
        {text}
      </IconTextLink>
    );
  }

  /**
   * Returns null when requests are suppressed and `isPriceAMed` is set, so `renderCard` draws no
   * footer at all.
   */
  private renderFooter() {
    const { isPriceAMed, onPrimaryButtonPress, requestANewPrescriptionSuppressed } = this.props;
    const { requestANewPrescriptionAlert, requestPrescriptionButton } = this.texts;
    if (!requestANewPrescriptionSuppressed) {
      return <PrimaryButton onPress={onPrimaryButtonPress} title={requestPrescriptionButton} />;
    }
    return isPriceAMed ? null : <InlineAlert alertType="warning">{requestANewPrescriptionAlert}</InlineAlert>;
  }

  /**
   * Price, coverage and both links come from one price record, so they can't mix mail and retail.
   * With no cost "Cost Details" is disabled, and with no rejection messages "Be Advised" is; a
   * cost of "$0.00" still enables the first.
   */
  private renderDrug(drug: DrugDetails) {
    const { isFooterVisible, isSpecialtyPricing, onPrimaryTextLinkPress, onSecondaryTextLinkPress } = this.props;
    const { beAdvisedTextLink, costDetailsTextLink } = this.texts.prescriptionLinks;
    const price = getSelectedPriceDetails(drug, this.isMail, isSpecialtyPricing);
    const costTexts = getDrugCost(this.texts, price);
    const content = (
      <>
        {this.renderCost(`${drug.name} ${drug.strength ?? ""}`, costTexts)}
        <View style={this.style.linksContainer}>
          {this.renderLink(costDetailsTextLink, Boolean(costTexts.cost), onSecondaryTextLinkPress)}
          <DisclaimerCopy aria-hidden>|</DisclaimerCopy>
          {this.renderLink(beAdvisedTextLink, Boolean(price?.rejectionMessages?.length), onPrimaryTextLinkPress)}
        </View>
      </>
    );
    return this.renderCard(drug.isBrandName, content, isFooterVisible && this.renderFooter());
  }

  /**
   * The order matters: a named drug wins over an alternative, and an alternative over the notice.
   * A record without a name counts as absent, so `drugDetails: {}` falls through to the next case.
   * With nothing to show it renders null.
   */
  render() {
    const { drugDetails, isBrandDrug = true, showDrugNotFoundCard, theraputicDetails } = this.props;
    if (drugDetails?.name) return this.renderDrug(drugDetails);
    const { alternativeMedication, pricingDetails = [] } = theraputicDetails ?? {};
    if (alternativeMedication?.name) {
      // The logger is passed on because entries without a pharmacy type are reported while the
      // price is chosen.
      const pricing = getAlternativePricingDetails(pricingDetails, this.isMail, this.logger);
      const cost = getAlternativeCost(this.texts, pricing);
      // An alternative is labelled generic, whatever `isBrandDrug` says.
      return this.renderCard(false, this.renderCost(alternativeMedication.name, cost));
    }
    return showDrugNotFoundCard ? this.renderCard(isBrandDrug, <H1>{this.texts.drugNotAvailable}</H1>) : null;
  }
}
