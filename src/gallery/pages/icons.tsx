/*
 * One exhibit that draws all icon roles of the app in a wrapping grid, each with its name beneath,
 * through getIcon of the brand theme.
 */
import { Text, View } from "react-native";
import { getIcon } from "../../brand/theme/getIcon";
import { IconNames } from "../../ui/theme/IconNames";
import type { Exhibits } from "../Exhibit";

/**
 * Enum values serve as keys, so two roles with one value would clash. FIND_CARE, for instance,
 * would read "find care".
 */
export const icons: Exhibits = {
  "Icon roles": () => (
    <View style={{ flexDirection: "row", flexWrap: "wrap" }}>
      {Object.values(IconNames).map((name) => (
        <View key={name} style={{ alignItems: "center", padding: 4, width: "25%" }}>
          <View style={{ height: 32 }}>{getIcon(name, { style: { color: "#133340", fontSize: 28 } })}</View>
          <Text style={{ fontSize: 8, textAlign: "center" }}>{name.replaceAll("_", " ").toLowerCase()}</Text>
        </View>
      ))}
    </View>
  ),
};
