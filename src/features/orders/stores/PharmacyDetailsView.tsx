/*
 * Draws one pharmacy from props and hands the presses for favourite, directions and store number
 * to the parent. `render` first turns away a record with neither name nor id, then puts the
 * summary above the accordions: hours and features when there are any, further details in each
 * case. Feature codes pass through `getFeatureLines` to become texts, which `FeatureList` draws.
 * The view stores nothing itself, so a press on the favourite link changes icon and wording only
 * when the parent passes a new `isFavorite`.
 */
import { ScrollView, type TextStyle, View, type ViewStyle } from "react-native";
import { formatText } from "../../../app/base/formatLabel";
import { StyledComponent, type StyleFunction } from "../../../app/base/StyledComponent";
import { formatPhoneNumber } from "../../../app/shared/phoneNumbers";
import type { PharmacyInfo } from "../../../types";
import {
  BodyCopy,
  DisclaimerCopy,
  H1,
  H2,
  HorizontalRule,
  IconTextLink,
  PhoneLink,
  PrimaryButton,
  TextLink,
} from "../../../ui";
import { IconNames } from "../../../ui/theme";
import { getOneLineAddress } from "../../common/addresses";
import { Accordion } from "../../common/medicalProfile";
import { OpeningHours } from "../../common/stores";
import { FeatureList } from "./FeatureList";
import { getFeatureLines } from "./getFeatureLines";
import { PharmacyLevel } from "./PharmacyLevel";

interface PharmacyDetailsStyle {
  line: TextStyle;
  rootContainer: ViewStyle;
  section: ViewStyle;
}

const defaultStyle: StyleFunction<PharmacyDetailsStyle> = ({ colorSchema: { pages } }) => ({
  line: { marginTop: 0 },
  rootContainer: { backgroundColor: pages.backgroundColor },
  section: { paddingHorizontal: pages.layout.paddingHorizontal, paddingVertical: 24, rowGap: 12 },
});

interface Props {
  /**
   * Chooses the icon and the wording of the link, not whether it can be pressed: `onPressFavorite`
   * runs in both states.
   */
  isFavorite: boolean;
  onPressFavorite: () => void;
  onPressGetDirections: () => void;
  onPressStoreNumber: () => void;
  pharmacy: PharmacyInfo;
}

export class PharmacyDetailsView extends StyledComponent<Props, PharmacyDetailsStyle> {
  name = "PharmacyDetails";
  defaultStyle = defaultStyle;

  /**
   * Parts depend on what the record holds: without an address there is no directions button,
   * without a number no phone link. The favourite link is drawn either way.
   */
  private renderSummary() {
    const { isFavorite, onPressFavorite, onPressGetDirections, pharmacy } = this.props;
    const { address, distance, levelIndicator, name, phoneNumber, preferred } = pharmacy;
    const { pharmacyDetails, pharmacySearchResultsList } = this.labels.pharmacy;
    const { county, getDirections, pharmacyDetailsFavorite: favorite } = pharmacyDetails;
    // Missing parts are falsy and fall out in `filter(Boolean)`, so they leave no blank line
    // between the others. With an address, no county and a distance of 2.5 the text has two lines,
    // the second being 2.5 and the word for miles. A numeric distance of 0 gives no line. The
    // county's label is joined without a space, so a space must be part of the label.
    const lines = [
      getOneLineAddress(address),
      address?.county && `${county}${address.county}`,
      distance && `${distance} ${pharmacySearchResultsList.storeContent.miles}`,
    ];
    return (
      <View style={this.style.section}>
        <H1>{name}</H1>
        <PharmacyLevel levelIndicator={levelIndicator} preferred={preferred} />
        <View>
          <BodyCopy style={{ bodyCopy: this.style.line }}>{lines.filter(Boolean).join("\n")}</BodyCopy>
          {phoneNumber ? <PhoneLink isUnderlined>{formatPhoneNumber(phoneNumber)}</PhoneLink> : null}
        </View>
        {address && <PrimaryButton onPress={onPressGetDirections} title={getDirections} />}
        <IconTextLink
          iconName={isFavorite ? IconNames.APP_MAIN_NAVIGATE_MISC_ICON_ACTIVE : IconNames.FORM_ADD_ITEM_ICON}
          onPress={onPressFavorite}
        >
          {isFavorite ? favorite.selected : favorite.unselected}
        </IconTextLink>
      </View>
    );
  }

  /**
   * The id becomes a link only with a `websiteUrl`, because the parent builds the link's target
   * from that field. The rows for NPI and licence stay when their values are missing and then show
   * the label alone.
   */
  private renderMoreDetails() {
    // The empty default for `npi` matters in the template string below, which would otherwise
    // print the word "undefined". The licence number gets the same treatment.
    const { dispenseTypeDescription, dispenseTypeName, id, npi = "", websiteUrl } = this.props.pharmacy;
    const { stateLicenseNumber = "" } = this.props.pharmacy;
    const texts = this.labels.pharmacy.pharmacyDetails.moreDetails;
    const style = { bodyCopy: this.style.line };
    return (
      <Accordion title={texts.title}>
        <BodyCopy style={style}>{formatText(texts.subTitle, dispenseTypeName)}</BodyCopy>
        <BodyCopy style={style}>{formatText(texts.pharmacyTypeDescription, dispenseTypeDescription)}</BodyCopy>
        <BodyCopy style={style}>
          {texts.storeNumber}
          {websiteUrl ? (
            <TextLink isUnderlined onPress={this.props.onPressStoreNumber}>
              {id}
            </TextLink>
          ) : (
            id
          )}
        </BodyCopy>
        <BodyCopy style={style}>{`${texts.npi} ${npi}`}</BodyCopy>
        <BodyCopy style={style}>{`${texts.stateLicenseNumber}${stateLicenseNumber}`}</BodyCopy>
      </Accordion>
    );
  }

  render() {
    const { pharmacy } = this.props;
    const { orderDetails, pharmacyDetails, pharmacySearchResultsList } = this.labels.pharmacy;
    const { adaAccessibility, features, hoursOpen } = pharmacyDetails;
    const { line, rootContainer, section } = this.style;
    // One of the two is enough: a record with just the id "12" gets the full page, an empty one
    // the message.
    if (!pharmacy.name && !pharmacy.id) {
      return (
        <View style={section}>
          <BodyCopy>{orderDetails.storeDetails.errorModal.body}</BodyCopy>
        </View>
      );
    }
    // Worked out before the JSX because the count decides on the accordion and its rule together.
    // Hours and features each share a fragment with the rule that follows, so a section left out
    // doesn't leave two rules in a row.
    const featureLines = getFeatureLines(this.labels, pharmacy);
    return (
      <ScrollView style={rootContainer}>
        {this.renderSummary()}
        <HorizontalRule />
        {pharmacy.hoursOfOperation && (
          <>
            <Accordion title={hoursOpen.title}>
              <OpeningHours firstDay="monday" hours={pharmacy.hoursOfOperation} />
            </Accordion>
            <HorizontalRule />
          </>
        )}
        {featureLines.length > 0 && (
          <>
            <Accordion title={features.title}>
              <FeatureList lines={featureLines} />
            </Accordion>
            <HorizontalRule />
          </>
        )}
        {this.renderMoreDetails()}
        <HorizontalRule />
        <View style={section}>
          <H2>{adaAccessibility.title}</H2>
          <BodyCopy style={{ bodyCopy: line }}>{adaAccessibility.subTitle}</BodyCopy>
          <DisclaimerCopy>{pharmacySearchResultsList.listFooter.servicesDisclaimer}</DisclaimerCopy>
        </View>
      </ScrollView>
    );
  }
}
