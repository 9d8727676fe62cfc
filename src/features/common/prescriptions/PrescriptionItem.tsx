/*
 * Shows a prescription as a title with lines of text, and the caller's children below. Title and
 * lines have defaults derived from the prescription, and a caller can replace either one. The
 * texts form a single element for screen readers, while the children stay outside it, so that
 * switches among them can be reached.
 */
import type { ReactNode } from "react";
import { Text, type TextStyle, View, type ViewStyle } from "react-native";
import { StyledComponent, type StyleFunction } from "../../../app/base/StyledComponent";
import type { PrescriptionInfo } from "../../../types";
import { H2 } from "../../../ui";
import { getPrescriptionName } from "./eligibility";
import { getSummaryLines } from "./prescriptionLines";

interface PrescriptionItemStyle {
  rootContainer: ViewStyle;
  subText: TextStyle;
  title: TextStyle;
}

const defaultStyle: StyleFunction<PrescriptionItemStyle> = ({ colorSchema }) => ({
  rootContainer: { paddingVertical: 16 },
  subText: {
    color: colorSchema.pages.text.paragraph,
    fontFamily: colorSchema.typeFaceParagraph,
    fontSize: 14,
    lineHeight: 20,
  },
  title: { fontFamily: colorSchema.typeFaceBold, fontSize: 18, lineHeight: 24, marginBottom: 4 },
});

interface Props {
  /** Rendered under the texts, such as switches and alerts. */
  children?: ReactNode;
  isFulfilledBy?: boolean;
  prescription: PrescriptionInfo;
  /** In place of the lines on member, cost and pharmacy. */
  subText?: string[];
  /** The drug's name unless given. */
  title?: string;
}

/** A prescription as a heading over a few lines. */
export class PrescriptionItem extends StyledComponent<Props, PrescriptionItemStyle> {
  name = "PrescriptionItem";
  defaultStyle = defaultStyle;

  render() {
    const { children, isFulfilledBy, prescription, title = getPrescriptionName(prescription) } = this.props;
    // The default is computed only when `subText` is undefined; an empty array is kept and shows
    // no lines. `isFulfilledBy` matters for the default lines alone.
    const { subText = getSummaryLines(this.labels, prescription, isFulfilledBy) } = this.props;
    const { style } = this;
    // Each line is its own key, so the lines of one prescription have to differ; React warns about
    // equal keys and may mix up such rows.
    return (
      <View style={style.rootContainer}>
        <View accessible>
          <H2 style={{ h2: style.title }}>{title}</H2>
          {subText.map((line) => (
            <Text key={line} style={style.subText}>
              {line}
            </Text>
          ))}
        </View>
        {children}
      </View>
    );
  }
}
