/*
 * Shows a titled amount with an icon beside it that opens an explanation. The title also heads the
 * modal, so the text is recognizable there without the amount in view.
 */
import { StyleSheet, View } from "react-native";
import { InfoModal } from "../../../../ui/modals/InfoModal";
import { Line } from "../../../common/Line";
import { Amount } from "./Amount";
import { Section } from "./Section";

interface Props {
  title: string;
  /** What the amount leaves out; an icon beside it opens this text. */
  tooltip: string;
  /**
   * Passed to `Amount` unchanged, which formats numbers and strings alike.
   */
  value?: number | string;
}

export const AmountDue = ({ title, tooltip, value }: Props) => (
  <Section title={title}>
    <View style={styles.line}>
      <Amount value={value} />
      <InfoModal title={title}>
        <Line>{tooltip}</Line>
      </InfoModal>
    </View>
  </Section>
);

const styles = StyleSheet.create({ line: { alignItems: "center", columnGap: 14, flexDirection: "row" } });
