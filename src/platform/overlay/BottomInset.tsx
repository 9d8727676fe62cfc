import { useContext } from "react";
import { View } from "react-native";
import { SafeAreaInsetsContext } from "react-native-safe-area-context";

/** Keeps what stands above it clear of the phone's own bar at the bottom. */
export const BottomInset = () => <View style={{ height: useContext(SafeAreaInsetsContext)?.bottom }} />;
