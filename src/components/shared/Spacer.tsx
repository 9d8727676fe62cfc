import { View } from "react-native";

/** Takes the free space of its row or column. */
export const Spacer = () => <View style={{ flex: 1 }} />;
