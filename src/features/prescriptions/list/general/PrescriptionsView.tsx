/*
 * Lays out a searchable list of rows that open to their details, with a count above and
 * disclaimers below. The props carry both the prescriptions to show and the controls that change
 * them, and are passed on whole to the search bar. A caller can replace the closed part of a row;
 * the details and the disclaimers come from here either way.
 */
import type { ReactNode } from "react";
import { View, type ViewStyle } from "react-native";
import { StyledComponent, type StyleFunction } from "../../../../app/base/StyledComponent";
import type { PrescriptionInfo } from "../../../../types";
import { H1, P } from "../../../../ui";
import { SearchAndSheetsBar } from "../../../common/lists";
import { PrescriptionDetails, PrescriptionItem } from "../../../common/prescriptions";
import { describeInRange, describeNone, nounFor } from "../countTexts";
import { ExpandablePrescriptions } from "../ExpandablePrescriptions";
import type { PrescriptionList } from "../Prescriptions";
import { PrescriptionsDisclaimer } from "./PrescriptionsDisclaimer";

interface PrescriptionsViewStyle {
  header: ViewStyle;
  itemContent: ViewStyle;
}

const defaultStyle: StyleFunction<PrescriptionsViewStyle> = ({ colorSchema }) => {
  const margin = colorSchema.pages.layout.paddingHorizontal;
  return {
    header: { gap: 10, margin },
    itemContent: { paddingRight: margin },
  };
};

interface Props extends PrescriptionList {
  headerText?: string;
  /** In place of the plain row. */
  renderItem?: (prescription: PrescriptionInfo) => ReactNode;
}

/** A list that filters and sorts in sheets, and ends in its disclaimers. */
export class PrescriptionsView extends StyledComponent<Props, PrescriptionsViewStyle> {
  name = "PrescriptionsView";
  defaultStyle = defaultStyle;

  /**
   * The details are added here, so a caller's `renderItem` has to return the upper part alone. If
   * it returns null or undefined, the plain row appears, just as when no `renderItem` is given; it
   * can't hide a row that way.
   */
  private renderItemExpandable = (prescription: PrescriptionInfo, isOpen: boolean) => (
    <>
      {this.props.renderItem?.(prescription) ?? <PrescriptionItem prescription={prescription} />}
      {isOpen && <PrescriptionDetails prescription={prescription} />}
    </>
  );

  /**
   * Called only with a date range, since the texts are worded around it. For 1 prescription and "6
   * months" the noun is singular and the wording is the one with "last"; "past year" takes the
   * wording without it. At 0 a second line suggests changing the filter.
   */
  private renderCount(dateRange: string) {
    const texts = this.labels.pharmacy.prescriptions.prescriptionsCount;
    const count = this.props.prescriptions.length;
    if (count) return <P>{describeInRange(texts, count, nounFor(texts, count), dateRange)}</P>;
    return (
      <>
        <P>{describeNone(texts, dateRange)}</P>
        <P>{texts.changeTheFilter}</P>
      </>
    );
  }

  /**
   * The footer is left out of an empty list, as there is nothing for the disclaimers to refer to.
   * Otherwise both flags are worked out from the rows on view: 2 specialty prescriptions and 1
   * other set both, and a filter that removes that one clears `hasPbm`. The View around the count
   * stays mounted without a date range, so that a count that appears later is a change inside an
   * existing live region, which screen readers can announce.
   */
  render() {
    const { dateRange, headerText, prescriptions } = this.props;
    const { textPlaceholder } = this.labels.pharmacy.prescriptions.prescriptionSearchBar.searchBar;
    return (
      <ExpandablePrescriptions
        data={prescriptions}
        listFooterComponent={
          prescriptions.length ? (
            <PrescriptionsDisclaimer
              hasPbm={prescriptions.some(({ isSpecialty }) => !isSpecialty)}
              hasSpeciality={prescriptions.some(({ isSpecialty }) => isSpecialty)}
            />
          ) : undefined
        }
        listHeaderComponent={
          <View style={this.style.header}>
            {headerText ? <H1>{headerText}</H1> : null}
            <SearchAndSheetsBar controls={this.props} placeholder={textPlaceholder} />
            <View accessibilityLiveRegion="polite">{dateRange ? this.renderCount(dateRange) : null}</View>
          </View>
        }
        renderItem={this.renderItemExpandable}
        style={{ itemContent: this.style.itemContent }}
      />
    );
  }
}
