/*
 * Shows the found pharmacies as a group of radio cards, up to a limit, with a link for more and
 * the apply and cancel buttons below. List, limit and selection all come from the owner, and
 * presses go back to it through callbacks, so nothing is remembered here. An empty list is
 * replaced by a notice.
 */
import { Fragment } from "react";
import { type TextStyle, View, type ViewStyle } from "react-native";
import { StyledComponent, type StyleFunction } from "../../../../app/base/StyledComponent";
import { BodyCopy, HorizontalRule, TextLink } from "../../../../ui";
import { ApplyButtons } from "./ApplyButtons";
import { PharmacySearchPharmacyCard } from "./PharmacySearchPharmacyCard";
import type { StoreChoice } from "./StoreChoice";

interface ResultsListStyle {
  loadMore: TextStyle;
  pharmacyEmptyListTitle: TextStyle;
  rootContainer: ViewStyle;
}

const defaultStyle: StyleFunction<ResultsListStyle> = ({ colorSchema }) => ({
  loadMore: { textAlign: "center" },
  pharmacyEmptyListTitle: {},
  rootContainer: { paddingBottom: 30, paddingHorizontal: colorSchema.pages.layout.paddingHorizontal, rowGap: 16 },
});

interface Props extends StoreChoice {
  /**
   * Limits the cards on screen, not the list: with 25 pharmacies and a limit of 10, ten cards and
   * the link show. Once the limit reaches 25 the link disappears.
   */
  maxPharmacies: number;
  /**
   * Nothing here raises the limit, so more cards show only when the owner passes a larger
   * maxPharmacies.
   */
  onPressLoadMorePharmacies: () => void;
}

export class MedicaidPharmacySearchResultsListView extends StyledComponent<Props, ResultsListStyle> {
  name = "PharmacySearchResultsList";
  defaultStyle = defaultStyle;

  private renderEmptyList() {
    const { subTitle, title } = this.labels.pharmacy.pharmacySearchResultsList.listEmpty;
    return (
      <View style={this.style.rootContainer}>
        <View>
          <BodyCopy style={{ bodyCopy: this.style.pharmacyEmptyListTitle }}>{title}</BodyCopy>
          <BodyCopy>{subTitle}</BodyCopy>
        </View>
      </View>
    );
  }

  render() {
    const { maxPharmacies, onPressApply, onPressCancel, pharmacies, selectedPharmacy } = this.props;
    // Returns before the buttons, so an empty result offers neither apply nor cancel.
    if (!pharmacies.length) return this.renderEmptyList();
    const { labels, style } = this;
    // A card is selected by object identity, as ids repeat and could mark two cards at once.
    // selectedPharmacy must therefore be the very object from `pharmacies`; a copy with equal
    // fields would enable Apply while no card looks selected.
    return (
      <View style={style.rootContainer}>
        <View accessibilityLabel={labels.radioButton.group} role="radiogroup">
          {pharmacies.slice(0, maxPharmacies).map((pharmacy, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: ids repeat, and the order is fixed while the list shows.
            <Fragment key={index}>
              <PharmacySearchPharmacyCard
                onPressPharmacy={this.props.onPressPharmacySelection}
                pharmacy={pharmacy}
                selected={pharmacy === selectedPharmacy}
              />
              <HorizontalRule />
            </Fragment>
          ))}
        </View>
        {maxPharmacies < pharmacies.length && (
          <TextLink isUnderlined onPress={this.props.onPressLoadMorePharmacies} style={{ textLink: style.loadMore }}>
            {labels.pharmacy.reviewOrder.pharmacySearchResultsList.loadMoreResults}
          </TextLink>
        )}
        <ApplyButtons isApplyDisabled={!selectedPharmacy} onPressApply={onPressApply} onPressCancel={onPressCancel} />
      </View>
    );
  }
}
