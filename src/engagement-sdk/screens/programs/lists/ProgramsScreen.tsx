/*
 * Puts the programs dashboard in a scroll view.
 */
import { ScrollView } from "react-native";
import { ProgramsDashboard } from "./ProgramsDashboard";

export const ProgramsScreen = () => (
  <ScrollView>
    <ProgramsDashboard />
  </ScrollView>
);
