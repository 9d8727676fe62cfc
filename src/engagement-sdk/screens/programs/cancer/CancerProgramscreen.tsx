/*
 * Makes the cancer program's page scroll as a screen of its own.
 */
import { ScrollView } from "react-native";
import { CancerProgram } from "./CancerProgram";

export const CancerProgramscreen = () => (
  <ScrollView>
    <CancerProgram />
  </ScrollView>
);
