import type { ReactElement } from "react";
import type { StyleProp, ViewStyle } from "react-native";

export interface MapRegion {
  latitude: number;
  longitude: number;
  latitudeDelta: number;
  longitudeDelta: number;
}

export interface MapMarker {
  id: string;
  latitude: number;
  longitude: number;
  /**
   * Drawn with the middle of its lower edge on the place. Android shows a change of it only when its size changes too.
   */
  element: ReactElement;
  accessibilityLabel: string;
  onPress?: () => void;
}

/** A map that fills its box: the member can move it, so `initialRegion` only counts at the first draw. */
export interface MapViewProps {
  initialRegion: MapRegion;
  /** Later ones cover earlier ones. */
  markers: MapMarker[];
  /** A press beside the markers. */
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
}
