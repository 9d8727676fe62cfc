/*
 * Puts a claim's summary on top, a list of expandable sections under it and two disclaimers at the
 * end. The data comes from optional props, so a missing claim or missing amounts take their parts
 * off the page. The sections getter decides which sections exist, and renderSection draws one of
 * them, with its content while it is open.
 */
import type { ReactElement } from "react";
import { ScrollView, type TextStyle, View, type ViewStyle } from "react-native";
import { StyledComponent, type StyleFunction } from "../../../../app/base/StyledComponent";
import type { ClientClaim, ClientMemberClaim } from "../../../../types";
import { DisclaimerCopy, H2 } from "../../../../ui";
import { IconNames } from "../../../../ui/theme";
import { ListExpandable } from "../../../common/lists";
import { ClaimSummary } from "../../ClaimSummary";
import { type BilledAmounts, BilledDetailsExpanded } from "./BilledDetailsExpanded";
import { ClaimDetailsExpanded } from "./ClaimDetailsExpanded";
import { PrescriptionDetailsExpanded } from "./PrescriptionDetailsExpanded";

interface ClaimDetailsStyle {
  block: ViewStyle;
  section: ViewStyle;
  sectionTitle: TextStyle;
}

const defaultStyle: StyleFunction<ClaimDetailsStyle> = ({ colorSchema }) => {
  const margin = colorSchema.pages.layout.paddingHorizontal;
  return {
    block: { margin, rowGap: 4 },
    section: { marginRight: margin, marginVertical: 16, rowGap: 10 },
    sectionTitle: { fontSize: 20, lineHeight: 24 },
  };
};

interface Props {
  claim?: ClientMemberClaim;
  claimDetails?: BilledAmounts;
  patientDetails?: ClientClaim;
}

interface Section {
  content: ReactElement;
  title: string;
}

/** A household's pharmacy claim in sections that open one by one. It sends no request. */
export class ClaimDetails extends StyledComponent<Props, ClaimDetailsStyle> {
  name = "ClaimDetails";
  defaultStyle = defaultStyle;

  /**
   * A missing claim or missing amounts yield undefined, which the filter drops. The prescription
   * section has no such condition and copes without a claim, so the list has one to three entries:
   * with a claim and no amounts it has two.
   */
  private get sections() {
    // Renamed because the labels below have a claimDetails of their own.
    const { claim, claimDetails: amounts } = this.props;
    const { billedDetails, claimDetails, prescription } = this.labels.claims;
    return [
      claim && { content: <ClaimDetailsExpanded claim={claim} />, title: claimDetails.title },
      amounts && { content: <BilledDetailsExpanded amounts={amounts} />, title: billedDetails.title },
      { content: <PrescriptionDetailsExpanded claim={claim} />, title: prescription.title },
    ].filter((section) => section !== undefined);
  }

  /**
   * The content element is built beforehand but mounted only while the section is open, so closing
   * it discards whatever state it held.
   */
  private renderSection = ({ content, title }: Section, isOpen: boolean) => (
    <View style={this.style.section}>
      <H2 style={{ h2: this.style.sectionTitle }}>{title}</H2>
      {isOpen && content}
    </View>
  );

  /**
   * The list has its own scrolling turned off because it sits in this ScrollView, which moves
   * summary, sections and disclaimers as one.
   */
  render() {
    const { claim, patientDetails } = this.props;
    const { claimsContainer, subText, text } = this.labels.claims.claimDetails;
    return (
      <ScrollView showsVerticalScrollIndicator={false}>
        {claim && (
          <View style={this.style.block}>
            <ClaimSummary claim={claim} patient={patientDetails?.patient} texts={claimsContainer} />
          </View>
        )}
        <ListExpandable<Section>
          data={this.sections}
          iconAccessibilityLabel={({ title }) => title}
          iconExpanded={IconNames.LIST_ITEM_COLLAPSE_ICON}
          iconMinimized={IconNames.LIST_ITEM_EXPAND_ICON}
          isScrollable={false}
          renderItem={this.renderSection}
        />
        <View style={this.style.block}>
          <DisclaimerCopy>{text}</DisclaimerCopy>
          <DisclaimerCopy>{subText}</DisclaimerCopy>
        </View>
      </ScrollView>
    );
  }
}
