/*
 * Draws an order's store from props alone: it loads nothing and keeps no state. Without a pharmacy
 * it shows a title and, once the store is known to be unavailable, a message; with one it stacks
 * map, summary, hours, features and numbers in a scroll view. `renderBlock` and `renderSection`
 * are frames that the other parts fill with content. A press on the map's active marker and a
 * press on the address both end in `onPressAddress`, so the parent decides how a map opens.
 */
import type { ReactNode } from "react";
import { ScrollView, View } from "react-native";
import { formatText } from "../../../app/base/formatLabel";
import { StyledComponent } from "../../../app/base/StyledComponent";
import { formatPhoneNumber } from "../../../app/shared/phoneNumbers";
import { TextScrollView } from "../../../platform/accessibility/TextScrollView";
import { isMapAvailable } from "../../../platform/map/isMapAvailable";
import type { PharmacyInfo } from "../../../types";
import { BodyCopy, FinePrint, H1, H4, PhoneLink, TextLink } from "../../../ui";
import { MenuSectionHeader } from "../../../ui/menuPages/MenuSectionHeader";
import { IconNames } from "../../../ui/theme";
import { propsFromShippingAddress } from "../../common/addresses";
import { LabelledValue } from "../../common/orderCards";
import { mapPharmacyToMapItem, OpeningHours, PharmacySearchResultsMap } from "../../common/stores";
import { FeatureList } from "./FeatureList";
import { getFeatureLines } from "./getFeatureLines";
import { MedicaidStoreDetailsStyle, type MedicaidStoreDetailsStyleSchema } from "./MedicaidStoreDetails.style";

interface Props {
  /**
   * Read only while there is no `pharmacy`: false leaves the title alone on the screen during
   * loading, true adds the message below it.
   */
  isUnavailable: boolean;
  /** From the member's position. */
  miles?: number;
  onPressAddress: () => void;
  pharmacy?: PharmacyInfo;
}

export class MedicaidStoreDetailsView extends StyledComponent<Props, MedicaidStoreDetailsStyleSchema> {
  name = "MedicaidStoreDetails";
  defaultStyle = MedicaidStoreDetailsStyle;

  /**
   * The texts take the width that the icon leaves (`flex: 1`), so a long address wraps beside the
   * icon and not below it.
   */
  private renderBlock(icon: IconNames, title: string, content: ReactNode) {
    const { block, blockIcon, blockTexts } = this.style;
    return (
      <View style={block}>
        {this.getIcon(icon, { style: blockIcon })}
        <View style={blockTexts}>
          <H4 isBold>{title}</H4>
          {content}
        </View>
      </View>
    );
  }

  /**
   * The header stands outside the padded `section` view, so that padding applies to the content
   * alone.
   */
  private renderSection(title: string, content: ReactNode) {
    return (
      <>
        <MenuSectionHeader text={title} />
        <View style={this.style.section}>{content}</View>
      </>
    );
  }

  /**
   * Works on a copy, which leaves the record in the props as it was. The one item is both the
   * centre and the sole marker, so the map is centred on the store.
   */
  private renderMap(pharmacy: PharmacyInfo) {
    // The record's distance is from the centre of the search, not from the member.
    const item = mapPharmacyToMapItem({ ...pharmacy, distance: undefined });
    // Null leaves out the whole strip, its minimum height of 200 included, and the summary moves
    // to the top.
    if (!item || !isMapAvailable()) return null;
    return (
      <View style={this.style.map}>
        <PharmacySearchResultsMap
          centerPoint={item}
          mapItems={[item]}
          markerIcon={IconNames.REVIEW_ORDER_STORE_SEARCH}
          onPressActiveMarker={this.props.onPressAddress}
        />
      </View>
    );
  }

  /**
   * The address goes in without its `storeName`, as the heading already shows the name. An
   * undefined `miles` draws no distance and neither does 0; the ternary turns that 0 into null,
   * because a bare number in a `View` is text outside a `Text`, which React Native rejects.
   */
  private renderSummary({ address, name, phoneNumber }: PharmacyInfo) {
    const { miles, onPressAddress } = this.props;
    const { addressInfo, phoneInfo } = this.labels.profile.pcpInfo;
    const { distance } = this.labels.pharmacy.orderDetails.storeDetails;
    const { link, summary } = this.style;
    return (
      <View style={summary}>
        <H1>{name}</H1>
        {this.renderBlock(
          IconNames.PCP_MAP_MARKER_ICON,
          addressInfo.header,
          <>
            <TextLink isUnderlined onPress={onPressAddress} style={{ textLink: link }}>
              {propsFromShippingAddress({ ...address, storeName: undefined })?.join("\n")}
            </TextLink>
            {miles ? <FinePrint>{formatText(distance, miles)}</FinePrint> : null}
          </>,
        )}
        {phoneNumber
          ? this.renderBlock(
              IconNames.PHONE_ICON,
              phoneInfo.header,
              <PhoneLink isUnderlined>{formatPhoneNumber(phoneNumber)}</PhoneLink>,
            )
          : null}
      </View>
    );
  }

  render() {
    const { isUnavailable, pharmacy } = this.props;
    const { orderDetails, pharmacyDetails } = this.labels.pharmacy;
    const { errorModal, pharmacyFeatures, title } = orderDetails.storeDetails;
    const { hoursOpen, moreDetails } = pharmacyDetails;
    const { rootContainer, summary } = this.style;
    // Must return before the code below, which reads fields of the record without further checks.
    if (!pharmacy) {
      return (
        <TextScrollView contentContainerStyle={summary} style={rootContainer}>
          <H1>{title}</H1>
          {isUnavailable && <BodyCopy>{errorModal.body}</BodyCopy>}
        </TextScrollView>
      );
    }
    // Missing hours drop their section together with its header. The section with the store's
    // numbers is drawn for each pharmacy.
    const { hoursOfOperation: hours, id, npi, stateLicenseNumber } = pharmacy;
    // Empty for a record with no long hours, known codes or languages. The check below compares
    // the length with 0, since `features.length &&` would hand a bare 0 to the scroll view.
    const features = getFeatureLines(this.labels, pharmacy);
    return (
      <ScrollView showsVerticalScrollIndicator={false} style={rootContainer}>
        {this.renderMap(pharmacy)}
        {this.renderSummary(pharmacy)}
        {hours && this.renderSection(hoursOpen.title, <OpeningHours firstDay="sunday" hours={hours} />)}
        {features.length > 0 && this.renderSection(pharmacyFeatures, <FeatureList lines={features} />)}
        {this.renderSection(
          moreDetails.title,
          <>
            <LabelledValue label={moreDetails.storeNumber} value={id} />
            <LabelledValue label={`${moreDetails.npi} `} value={npi} />
            <LabelledValue label={moreDetails.stateLicenseNumber} value={stateLicenseNumber} />
          </>,
        )}
      </ScrollView>
    );
  }
}
