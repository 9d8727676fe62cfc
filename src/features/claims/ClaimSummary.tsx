/*
 * Lays out a claim's fill date, drug, price, pharmacy, patient and status from its props alone. It
 * loads nothing and keeps no state; the caller finds the patient and passes the translated texts.
 * The status is printed as it came, without the mapping that `ClaimStatus` does.
 */
import { StyleSheet, View } from "react-native";
import { formatText } from "../../app/base/formatLabel";
import { formatCurrency } from "../../app/shared/texts";
import type { LabelTree } from "../../labels/types";
import type { ClientMemberClaim, PersonInfo } from "../../types";
import { H3, H6 } from "../../ui";
import { DateLine } from "../common/DateLine";
import { Line } from "../common/Line";
import { getFullName } from "../common/prescriptions";

interface Props {
  claim: ClientMemberClaim;
  patient?: PersonInfo;
  texts: LabelTree["claims"]["claimDetails"]["claimsContainer"];
}

/** A household's pharmacy claim in short: a row of its list, and the top of its details. */
export function ClaimSummary({ claim, patient, texts }: Props) {
  // The fallback keeps a claim without a prescription from throwing. Absent parts leave no double
  // spaces: "Zetia", no dosage and "tablet" give "Zetia tablet".
  const { dosage, form, name } = claim.prescription?.drugInfo ?? {};
  return (
    <>
      <DateLine date={claim.fillDate} isBold />
      <H3 accessibilityRole="none">{[name, dosage, form].filter(Boolean).join(" ")}</H3>
      <Line>{`${texts.payAmount} ${formatCurrency(claim.payAmount)}`}</Line>
      {claim.pharmacy?.name ? <Line>{`${texts.providedBy} ${claim.pharmacy.name}`}</Line> : null}
      <View style={styles.columns}>
        <View style={styles.patient}>
          <Line>{formatText(texts.forName, getFullName(patient))}</Line>
          <DateLine date={patient?.dob} label={texts.dateOfBirth} />
        </View>
        <View>
          <Line>{texts.status}</Line>
          <H6>{claim.status}</H6>
        </View>
      </View>
    </>
  );
}

/**
 * Patient and status share a row and wrap below each other when it is too narrow.
 */
const styles = StyleSheet.create({
  columns: { columnGap: 10, flexDirection: "row", flexWrap: "wrap", justifyContent: "space-between" },
  patient: { flexShrink: 1 },
});
