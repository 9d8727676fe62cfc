import type { ReactNode } from "react";
import { View } from "react-native";

/** Empty under its header: a brand that turns on `PROFILE_TEXT_NUMBERS` passes the content. */
export const ContactInfoTextNumbers = ({ children }: { children?: ReactNode }) => (
  <View style={{ flex: 1 }}>{children}</View>
);
