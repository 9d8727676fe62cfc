/*
 * Builds the part above the rows and hands it, with the prescriptions, to the list view, which
 * scrolls both together. The prescriptions and the search, filter and sort callbacks arrive as
 * props already worked out, so nothing is filtered or stored here. One flag switches between the
 * two tabs: it picks the heading and the way of counting, adds a description, and takes away what
 * would fill the cart.
 */
import { View } from "react-native";
import { formatText } from "../../../app/base/formatLabel";
import { StyledComponent } from "../../../app/base/StyledComponent";
import { BodyCopy, H1, H4, H5 } from "../../../ui";
import { SearchSortFilterBar } from "../../common/lists";
import { AddAllToCart } from "./AddAllToCart";
import { getActionableCount, getNonActionableCount } from "./countTexts";
import { MedicaidPrescriptionStyle, type MedicaidPrescriptionStyleSchema } from "./MedicaidPrescription.style";
import { MedicaidPrescriptionListView } from "./MedicaidPrescriptionListView";
import type { PrescriptionList } from "./Prescriptions";

interface Props extends PrescriptionList {
  /** Prescriptions of other pharmacies: nothing can be added to the cart. */
  isNonActionable?: boolean;
}

/** The content of a tab: heading, counts, search bar and rows. */
export class MedicaidPrescriptionsView extends StyledComponent<Props, MedicaidPrescriptionStyleSchema> {
  name = "MedicaidPrescription";
  defaultStyle = MedicaidPrescriptionStyle;

  private renderTexts() {
    const { dateRange, isNonActionable, prescriptions } = this.props;
    const { pharmacy } = this.labels;
    const { description, header } = pharmacy.nonActionablePrescriptionItem;
    // Both functions return the same shape, so the markup below needn't know which one ran. With 2
    // refills and 1 renewal the actionable one gives two headings, while the other gives at most
    // one and no line. The headings double as React keys, so their texts must differ from each
    // other.
    const getCount = isNonActionable ? getNonActionableCount : getActionableCount;
    const { headings, line } = getCount(pharmacy.prescriptions.prescriptionsCount, prescriptions, dateRange);
    const { style } = this;
    return (
      <View style={style.textContainer}>
        <H1>{isNonActionable ? header : pharmacy.actionablePrescriptionItem.header}</H1>
        <View accessibilityLiveRegion="polite" style={style.prescriptionCountContainer}>
          {headings.map((heading) => (
            <H5 isBold key={heading}>
              {heading}
            </H5>
          ))}
          {line ? <BodyCopy style={{ bodyCopy: style.totalPrescriptionsText }}>{line}</BodyCopy> : null}
        </View>
        {isNonActionable && <BodyCopy style={{ bodyCopy: style.description }}>{description}</BodyCopy>}
      </View>
    );
  }

  /**
   * Tells a search without matches from a list that is empty for another reason. With a search
   * text the member sees that text repeated in a heading and the advice to try again; without one,
   * just the general message, even if a filter emptied the list.
   */
  private renderNoPrescriptions() {
    const { searchText } = this.props;
    const { noPrescriptions, noResults, tryAgainText } = this.labels.pharmacy.prescriptions;
    return (
      <View style={this.style.noPrescriptionsContainer}>
        {searchText ? <H4 isBold>{formatText(noResults, searchText)}</H4> : null}
        <BodyCopy style={{ bodyCopy: this.style.tryAgainText }}>{searchText ? tryAgainText : noPrescriptions}</BodyCopy>
      </View>
    );
  }

  /**
   * The override is null to drop the cart button from the rows, but undefined to keep the usual
   * one, so the two aren't interchangeable. The length is negated before `&&` because a bare 0
   * would be rendered, and React Native fails on text outside a Text. `AddAllToCart` gets the
   * prescriptions left by search and filter, not the whole list.
   */
  render() {
    const { isNonActionable, prescriptions, searchText } = this.props;
    const { onPressCancelSearch, onPressFilter, onPressSort, onUpdateSearchText } = this.props;
    const { addAlltoCart, removeAlltoCart } = this.labels.pharmacy.prescriptions;
    return (
      <MedicaidPrescriptionListView
        header={
          <>
            {this.renderTexts()}
            <SearchSortFilterBar
              onPressCancelSearch={onPressCancelSearch}
              onPressFilter={onPressFilter}
              onPressSort={onPressSort}
              onUpdateSearchText={onUpdateSearchText}
              searchText={searchText}
            />
            {!prescriptions.length && this.renderNoPrescriptions()}
            {!isNonActionable && (
              <AddAllToCart addText={addAlltoCart} prescriptions={prescriptions} removeText={removeAlltoCart} />
            )}
          </>
        }
        isExpandable
        prescriptionItemActionViewOverride={isNonActionable ? null : undefined}
        prescriptions={prescriptions}
      />
    );
  }
}
