/*
 * Draws the found stores as markers on a map and lays the card of one store over it. Which card is
 * open and which store is selected are both held by the parent and come in as props. A marker
 * press or a dismissal only reports through onChangeCard, and the next render shows the result.
 */
import { View, type ViewStyle } from "react-native";
import { StyledComponent, type StyleFunction } from "../../../../app/base/StyledComponent";
import type { Coordinates } from "../../../../app/shared/location";
import type { PharmacyInfo } from "../../../../types";
import { IconNames } from "../../../../ui/theme";
import { mapPharmacyToMapItem, PharmacySearchResultsMap } from "../../../common/stores";
import { ApplyButtons } from "./ApplyButtons";
import { MapCard } from "./MapCard";
import { PharmacySearchPharmacyCard } from "./PharmacySearchPharmacyCard";
import type { StoreChoice } from "./StoreChoice";

type ResultsMapStyle = Record<"map", ViewStyle>;

const defaultStyle: StyleFunction<ResultsMapStyle> = () => ({
  map: { flexGrow: 1, minHeight: 320, overflow: "hidden" },
});

interface Props extends StoreChoice {
  centerPoint: Coordinates;
  /** Gets the store of a pressed marker, or nothing when the card is dismissed. */
  onChangeCard: (pharmacy?: PharmacyInfo) => void;
  pharmacyOnCard?: PharmacyInfo;
}

export class MedicaidPharmacySearchResultsMapView extends StyledComponent<Props, ResultsMapStyle> {
  name = "MedicaidPharmacySearchResultsMapView";
  defaultStyle = defaultStyle;

  private renderCard(pharmacy: PharmacyInfo) {
    const { onChangeCard, onPressApply, onPressCancel, onPressPharmacySelection, pharmacies } = this.props;
    // Opening a card doesn't select its store: Apply stays disabled until the card's own radio
    // button is pressed, unless the store was selected before.
    const selected = pharmacy === this.props.selectedPharmacy;
    return (
      <MapCard key={pharmacies.indexOf(pharmacy)} onDismiss={onChangeCard}>
        <PharmacySearchPharmacyCard
          onPressPharmacy={onPressPharmacySelection}
          pharmacy={pharmacy}
          selected={selected}
        />
        <ApplyButtons isApplyDisabled={!selected} onPressApply={onPressApply} onPressCancel={onPressCancel} />
      </MapCard>
    );
  }

  render() {
    const { centerPoint, onChangeCard, pharmacies, pharmacyOnCard } = this.props;
    // Marker indexes count only the stores that have a map item, so a press must be looked up here
    // and not in pharmacies. With stores A, B and C, where A has no map item, marker 0 is B,
    // though pharmacies[0] is A.
    const onMap = pharmacies.filter(mapPharmacyToMapItem);
    return (
      <View style={this.style.map}>
        <PharmacySearchResultsMap
          centerPoint={centerPoint}
          mapItems={onMap.flatMap((pharmacy) => mapPharmacyToMapItem(pharmacy) ?? [])}
          markerIcon={IconNames.REVIEW_ORDER_STORE_SEARCH}
          onPressInactiveMarker={(index) => onChangeCard(onMap[index])}
          selectedMarkerIndexOverride={pharmacyOnCard && onMap.indexOf(pharmacyOnCard)}
          selectionItem={pharmacyOnCard ? this.renderCard(pharmacyOnCard) : null}
          transparentDot={false}
        />
      </View>
    );
  }
}
