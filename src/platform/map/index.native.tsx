import { StyleSheet } from "react-native";
import NativeMap, { Marker } from "react-native-maps";
import type { MapViewProps } from "./types";

export type * from "./types";

export function MapView({ initialRegion, markers, onPress, style }: MapViewProps) {
  return (
    <NativeMap initialRegion={initialRegion} loadingEnabled onPress={onPress} style={style ?? StyleSheet.absoluteFill}>
      {markers.map(({ id, latitude, longitude, element, accessibilityLabel, onPress: onPressMarker }, index) => (
        <Marker
          key={id}
          accessibilityLabel={accessibilityLabel}
          coordinate={{ latitude, longitude }}
          onPress={(event) => {
            event.stopPropagation(); // else the map takes it as a press beside the markers
            onPressMarker?.();
          }}
          zIndex={index}
        >
          {element}
        </Marker>
      ))}
    </NativeMap>
  );
}
