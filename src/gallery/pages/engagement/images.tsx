import type { ReactNode } from "react";
import { Image, Text, View } from "react-native";
import { defaultImages, fixedImages } from "../../../engagement-sdk/images";
import type { Exhibits } from "../../Exhibit";

const white = new Set(["ExclamationPoint", "Watch", "backArrow"]);
const size = { height: 150, width: 150 };

function Shelf<Item>({ draw, items }: { draw: (item: Item) => ReactNode; items: Record<string, Item> }) {
  return (
    <View style={styles.shelf}>
      {Object.entries(items).map(([name, item]) => (
        <View key={name}>
          <View style={[styles.frame, white.has(name) && styles.dark]}>{draw(item)}</View>
          <Text style={styles.name}>{name}</Text>
        </View>
      ))}
    </View>
  );
}

export const engagementImages: Exhibits = {
  Drawings: () => (
    <Shelf
      draw={(Drawing) => (
        <>
          <Drawing height={100} width={100} />
          <Drawing height={35} width={35} />
        </>
      )}
      items={defaultImages.svg}
    />
  ),
  Pictures: () => (
    <Shelf
      draw={(source) => <Image resizeMode="contain" source={source} style={size} />}
      items={{ ...defaultImages.png, ...fixedImages }}
    />
  ),
};

const styles = {
  dark: { backgroundColor: "#133340" },
  frame: { ...size, alignItems: "center", backgroundColor: "#f7f7f7", justifyContent: "space-evenly" },
  name: { fontSize: 11, width: size.width },
  shelf: { flexDirection: "row", flexWrap: "wrap", gap: 12 },
} as const;
