/*
 * Shows the details of one prescription as labelled lines, followed by optional blocks. The lines
 * come from `getMedicaidDetailsData`; the cold pack band depends on a flag of the prescription.
 * `DetailSection` renders nothing for an empty text, so the directions and the pharmacy need no
 * check here.
 */
import { Text, type TextStyle, View, type ViewStyle } from "react-native";
import { StyledComponent, type StyleFunction } from "../../../app/base/StyledComponent";
import type { PrescriptionInfo } from "../../../types";
import { H5 } from "../../../ui";
import { HelperText } from "../../../ui/typography/HelperText";
import { ColdPackIndicator } from "./ColdPackIndicator";
import { DetailSection } from "./DetailSection";
import { getMedicaidDetailsData } from "./prescriptionLines";

interface MedicaidPrescriptionDetailsStyle {
  line: TextStyle;
  rootContainer: ViewStyle;
  value: TextStyle;
}

const defaultStyle: StyleFunction<MedicaidPrescriptionDetailsStyle> = ({ colorSchema }) => ({
  line: { marginTop: 4 },
  rootContainer: { paddingBottom: 16 },
  value: { fontFamily: colorSchema.typeFaceParagraphBold },
});

interface Props {
  hasFulfilledByField?: boolean;
  prescription: PrescriptionInfo;
}

/** What an opened row of the prescription lists adds. */
export class MedicaidPrescriptionDetails extends StyledComponent<Props, MedicaidPrescriptionDetailsStyle> {
  name = "PrescriptionDetails";
  defaultStyle = defaultStyle;

  render() {
    // Shown by default: a caller has to pass false to hide who fulfils the prescription.
    const { hasFulfilledByField = true, prescription } = this.props;
    const { prescriptionDetails: texts, prescriptions } = this.labels.pharmacy;
    const { style } = this;
    // `accessible` makes the whole block one element for a screen reader, so a button placed
    // inside couldn't be reached on its own. Titles serve as keys and must differ from each other;
    // each is trimmed, and exactly one space parts it from its value.
    return (
      <View accessible style={style.rootContainer}>
        <H5>{texts.title}</H5>
        {getMedicaidDetailsData(this.labels, prescription).map(({ title, value }) => (
          <HelperText key={title} style={{ helperText: style.line }}>
            {title.trim()} <Text style={style.value}>{value}</Text>
          </HelperText>
        ))}
        {prescription.shipsWithColdPack && <ColdPackIndicator text={prescriptions.coldPack} />}
        <DetailSection text={prescription.dosageDirections} title={texts.prescriptionDirections.title} />
        {hasFulfilledByField && <DetailSection text={prescription.fulfilledBy} title={texts.fulfilledBy.title} />}
      </View>
    );
  }
}
