import { useState } from "react";
import { Platform, StyleSheet, View } from "react-native";
import NativeMap, { Marker } from "react-native-maps";
import type { MapMarker, MapViewProps } from "./types";

export type * from "./types";

function Pin({ accessibilityLabel, element, latitude, longitude, onPress, zIndex }: MapMarker & { zIndex: number }) {
  const [{ height, width }, setSize] = useState({ height: 0, width: 0 });
  // There a marker grows with its content, but doesn't shrink again.
  const leastSize = Platform.OS === "ios" && { minHeight: height, minWidth: width };
  return (
    <Marker
      accessibilityLabel={accessibilityLabel}
      centerOffset={{ x: 0, y: -height / 2 }} // else an iPhone puts its middle on the place
      coordinate={{ latitude, longitude }}
      onPress={(event) => {
        event.stopPropagation(); // else the map takes it as a press beside the markers
        onPress?.();
      }}
      zIndex={zIndex}
    >
      {/* A marker is as large as the first view that it finds inside. */}
      <View
        collapsable={false}
        onLayout={({ nativeEvent }) => setSize(nativeEvent.layout)}
        style={[styles.content, leastSize]}
      >
        {element}
      </View>
    </Marker>
  );
}

export function MapView({ initialRegion, markers, onPress, style }: MapViewProps) {
  return (
    <NativeMap initialRegion={initialRegion} loadingEnabled onPress={onPress} style={style ?? StyleSheet.absoluteFill}>
      {markers.map((marker, index) => (
        <Pin {...marker} key={marker.id} zIndex={index} />
      ))}
    </NativeMap>
  );
}

const styles = StyleSheet.create({ content: { alignItems: "center", justifyContent: "flex-end" } });
