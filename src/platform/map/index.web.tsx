import { Overlay, Map as TileMap } from "pigeon-maps";
import { useState } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import type { MapRegion, MapViewProps } from "./types";

export type * from "./types";

const TILE = 256;
const GRID = `<svg xmlns="http://www.w3.org/2000/svg" width="256" height="256"><path fill="#eaf1f3" d="M0 0h256v256H0z"/><path stroke="#fff" stroke-width="4" d="M0 64h256M0 192h256M64 0v256M192 0v256"/></svg>`;
const BLANK = `data:image/svg+xml,${encodeURIComponent(GRID)}`;

// An address with {x}, {y} and {z}. Without one the map has a drawn grid for ground and asks no foreign host.
const tiles = process.env.EXPO_PUBLIC_MAP_TILES;
const tile = (x: number, y: number, z: number) =>
  tiles ? tiles.replace("{x}", String(x)).replace("{y}", String(y)).replace("{z}", String(z)) : BLANK;

/** The highest zoom at which the whole region fits into the box. */
export function zoomFor({ latitude, latitudeDelta, longitudeDelta }: MapRegion, width: number, height: number): number {
  const wide = (width / TILE) * (360 / longitudeDelta);
  const high = (height / TILE) * ((360 * Math.cos((latitude * Math.PI) / 180)) / latitudeDelta);
  return Math.max(1, Math.min(18, Math.log2(Math.min(wide, high))));
}

export function MapView({ initialRegion, markers, onPress, style }: MapViewProps) {
  const [box, setBox] = useState<{ width: number; height: number }>();
  return (
    <View
      onLayout={({ nativeEvent: { layout } }) => setBox({ width: layout.width, height: layout.height })}
      style={[styles.ground, style ?? StyleSheet.absoluteFill]}
    >
      {box && box.width > 0 && box.height > 0 && (
        <TileMap
          attribution={false}
          attributionPrefix={false}
          defaultCenter={[initialRegion.latitude, initialRegion.longitude]}
          defaultZoom={zoomFor(initialRegion, box.width, box.height)}
          height={box.height}
          onClick={onPress}
          provider={tile}
          width={box.width}
        >
          {markers.map(({ id, latitude, longitude, element, accessibilityLabel, onPress: onPressMarker }) => (
            <Overlay
              anchor={[latitude, longitude]}
              className="pigeon-click-block" // a press on the marker is none on the map
              key={id}
              style={{ pointerEvents: "auto" }}
            >
              <Pressable
                accessibilityLabel={accessibilityLabel}
                accessibilityRole="button"
                onPress={onPressMarker}
                style={styles.marker}
              >
                {element}
              </Pressable>
            </Overlay>
          ))}
        </TileMap>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  ground: { backgroundColor: "#e8eef0", overflow: "hidden" },
  marker: { position: "absolute", bottom: 0, transform: [{ translateX: "-50%" }] },
});
