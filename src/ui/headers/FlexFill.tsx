import { View } from "react-native";

/** Pushes what follows it to the end of its container. */
export const FlexFill = () => <View style={{ flex: 1 }} />;
