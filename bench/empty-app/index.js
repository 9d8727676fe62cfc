import { registerRootComponent } from "expo";
import { createElement } from "react";
import { TextInput } from "react-native";

registerRootComponent(() => createElement(TextInput, { accessibilityLabel: "Name" }));
