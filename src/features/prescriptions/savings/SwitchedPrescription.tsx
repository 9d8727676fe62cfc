/*
 * Shows one prescription under a title and between two rules, the same way before and after an
 * order. It reads no state: the caller passes both the prescription and the title.
 */
import { View } from "react-native";
import type { PrescriptionInfo } from "../../../types";
import { H2, HorizontalRule } from "../../../ui";
import { PrescriptionItem } from "../../common/prescriptions";

const titleStyle = { h2: { marginBottom: 12, marginTop: 8 } };

/** The prescription that a review or a confirmation is about. */
export const SwitchedPrescription = ({ prescription, title }: { prescription: PrescriptionInfo; title: string }) => (
  <View>
    <H2 style={titleStyle}>{title}</H2>
    <HorizontalRule />
    <PrescriptionItem isFulfilledBy={false} prescription={prescription} />
    <HorizontalRule />
  </View>
);
