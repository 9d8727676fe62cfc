/*
 * Mounts one native stack with a single screen, which holds nothing but a text field, using the
 * navigation and Expo libraries and no module of the project.
 */
import { NavigationContainer } from "@react-navigation/native";
import { createNativeStackNavigator } from "@react-navigation/native-stack";
import { registerRootComponent } from "expo";
import { createElement } from "react";
import { TextInput } from "react-native";

const Stack = createNativeStackNavigator();
const Home = () => createElement(TextInput, { accessibilityLabel: "Name" });

registerRootComponent(() =>
  createElement(
    NavigationContainer,
    null,
    createElement(Stack.Navigator, null, createElement(Stack.Screen, { name: "Home", component: Home })),
  ),
);
