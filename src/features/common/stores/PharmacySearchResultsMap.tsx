import type { ReactNode } from "react";
import { Pressable, View } from "react-native";
import { StyledComponent } from "../../../app/base/StyledComponent";
import { formatPharmacyName } from "../../../app/shared/texts";
import { type MapMarker, type MapRegion, MapView } from "../../../platform/map";
import { BodyCopy, H4 } from "../../../ui";
import { IconNames } from "../../../ui/theme";
import { getOneLineAddress } from "../addresses/addressLines";
import type { MapItem } from "./MapItem";
import { type CenterPoint, getMapRegion } from "./mapRegion";
import { defaultMapStyle, type MapStyleSchema } from "./PharmacySearchResultsMap.style";

interface Props {
  /** Shown when there are no items. */
  centerPoint: CenterPoint;
  /** The region fits the items of the first render. Later items cover earlier ones. */
  mapItems: MapItem[];
  markerIcon?: IconNames;
  /** A press on the built-in card. */
  onPressActiveMarker?: (item: MapItem) => void;
  /** Every press on a marker, also on the selected one. */
  onPressInactiveMarker?: (index: number) => void;
  /** Selects a marker whenever it changes; what is no index of the list selects none. */
  selectedMarkerIndexOverride?: number;
  /** Replaces the built-in card, whatever is selected; null shows none. */
  selectionItem?: ReactNode;
  transparentDot?: boolean;
}

interface State {
  activeMapMarkerIndex?: number;
}

/** A map of pharmacies with one selected marker and a card over its lower edge. It fills its parent. */
export class PharmacySearchResultsMap extends StyledComponent<Props, MapStyleSchema, State> {
  name = "PharmacySearchResultsMap";
  defaultStyle = defaultMapStyle;
  state: State = { activeMapMarkerIndex: this.props.selectedMarkerIndexOverride };
  private initialRegion?: MapRegion;

  componentDidUpdate(before: Props) {
    const { selectedMarkerIndexOverride: index } = this.props;
    if (index !== before.selectedMarkerIndexOverride) this.setState({ activeMapMarkerIndex: index });
  }

  private onPressMap = () => this.setState({ activeMapMarkerIndex: undefined });

  private onPressMapMarker(index: number) {
    this.setState({ activeMapMarkerIndex: index });
    this.props.onPressInactiveMarker?.(index);
  }

  private toMarker = ({ address, id, latitude, longitude, marker, name = "" }: MapItem, index: number): MapMarker => {
    const { markerIcon = IconNames.MAP_MARKER_ICON, transparentDot = true } = this.props;
    const { mapMarker, mapMarkerActive, mapMarkerDefault, mapMarkerDot } = this.style;
    const isActive = index === this.state.activeMapMarkerIndex;
    return {
      accessibilityLabel: [formatPharmacyName(name), address?.streetAddress1].filter(Boolean).join(", "),
      element: (
        <View style={mapMarker}>
          {!transparentDot && <View style={mapMarkerDot} />}
          {marker ?? this.getIcon(markerIcon, { style: isActive ? mapMarkerActive : mapMarkerDefault })}
        </View>
      ),
      // The gateway gives many stores the same id.
      id: `${index} ${id}`,
      latitude,
      longitude,
      onPress: () => this.onPressMapMarker(index),
    };
  };

  private renderCard() {
    const { activeMapMarkerIndex: index = -1 } = this.state;
    const item = this.props.mapItems[index];
    if (!item) return null;
    const { cardIcon, cardTexts, mapPharmacyInfoContainer, subText } = this.style;
    return (
      <Pressable
        accessibilityRole="button"
        onPress={() => this.props.onPressActiveMarker?.(item)}
        style={mapPharmacyInfoContainer}
      >
        <View style={cardTexts}>
          <H4 accessibilityRole="text" isBold>{`${index + 1}. ${item.name ?? ""}`}</H4>
          <BodyCopy style={{ bodyCopy: subText }}>{getOneLineAddress(item.address)}</BodyCopy>
          {item.distance ? <BodyCopy style={{ bodyCopy: subText }}>{item.distance}</BodyCopy> : null}
        </View>
        {this.getIcon(IconNames.LIST_ITEM_NAVIGATE_ICON, { style: cardIcon })}
      </Pressable>
    );
  }

  private renderEmptyNotice() {
    const { noPharmacies, noPharmaciesHelperText } = this.labels.pharmacy.pharmacySearchResultsMap.listEmpty;
    return (
      <View style={this.style.mapEmpty}>
        <H4 isBold>{noPharmacies}</H4>
        <BodyCopy>{noPharmaciesHelperText}</BodyCopy>
      </View>
    );
  }

  render() {
    const { centerPoint, mapItems, selectionItem = this.renderCard() } = this.props;
    this.initialRegion ??= getMapRegion(mapItems, centerPoint);
    return (
      <>
        <MapView initialRegion={this.initialRegion} markers={mapItems.map(this.toMarker)} onPress={this.onPressMap} />
        <View style={this.style.mapFloatingContentsContainer}>
          {!mapItems.length && this.renderEmptyNotice()}
          {selectionItem}
        </View>
      </>
    );
  }
}
