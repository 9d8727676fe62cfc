/*
 * Puts the chooser in a scroll view, shown once PhgDocument has the content.
 */
import { ScrollView } from "react-native";
import { PhgDocument } from "./PhgDocument";
import { PhgProgram } from "./PhgProgram";

export const PhgProgramscreen = () => (
  <ScrollView>
    <PhgDocument>{(content) => <PhgProgram content={content} />}</PhgDocument>
  </ScrollView>
);
