/*
 * Holds the wrappers and bilingual texts that the neighboring pages share.
 */
import type { ReactNode } from "react";
import { View } from "react-native";
import { colors } from "../../../../skerl-components/theme";
import { say } from "../widgets/samples";

export const Dark = ({ children }: { children: ReactNode }) => (
  <View style={{ backgroundColor: colors.BLUE_113966, padding: 12 }}>{children}</View>
);

export const Row = ({ children }: { children: ReactNode }) => (
  <View style={{ alignItems: "center", flexDirection: "row", flexWrap: "wrap", gap: 12, marginBottom: 12 }}>
    {children}
  </View>
);

/**
 * Getters make say run on each read. Read them while rendering: destructuring at module level
 * would keep the text of that moment.
 */
export const call = {
  get body() {
    return say(
      "A pharmacist will call you to review your medicines.",
      "Un farmacéutico le llamará para revisar sus medicamentos.",
    );
  },
  get book() {
    return say("Set Appointment", "Programar cita");
  },
  get title() {
    return say("Your appointment", "Su cita");
  },
};

/**
 * Labels go through say but values stay constant, so a held "morning" still matches after a
 * language change.
 */
export const getTimesOfDay = () => [
  { label: say("Morning", "Mañana"), value: "morning" },
  { label: say("Afternoon", "Tarde"), value: "afternoon" },
  { label: say("Evening", "Noche"), value: "evening" },
];
