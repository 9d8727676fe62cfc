import { createRef } from "react";
import { ScrollView, type ViewStyle } from "react-native";
import { NavigableComponent } from "../../../../app/base/NavigableComponent";
import type { StyleFunction } from "../../../../app/base/StyledComponent";
import type { Coordinates } from "../../../../app/shared/location";
import { ReviewOrderActions } from "../../../../navigation/actions";
import { isMapAvailable } from "../../../../platform/map/isMapAvailable";
import type { PharmacyInfo } from "../../../../types";
import { sortNorthToSouth } from "../storeOrder";
import { MedicaidPharmacySearchResultsListView } from "./MedicaidPharmacySearchResultsListView";
import { MedicaidPharmacySearchResultsMapView } from "./MedicaidPharmacySearchResultsMapView";
import { PharmacySearchController } from "./PharmacySearchController";

const FIRST_PAGE = 3;
const FURTHER_PAGE = 10;
/** Lets the page be laid out before it is scrolled, in milliseconds. */
const SCROLL_DELAY = 200;

type ResultsStyle = Record<"content" | "rootContainer", ViewStyle>;

const defaultStyle: StyleFunction<ResultsStyle> = ({ colorSchema }) => ({
  content: { flexGrow: 1 },
  rootContainer: { backgroundColor: colorSchema.pages.backgroundColor },
});

interface Props {
  centerPoint?: Coordinates;
  /** The radius of the search, in miles. */
  distance?: string;
  location?: string;
  /** Takes the chosen store in place of the specialty order. */
  onApply?: (pharmacy: PharmacyInfo) => void;
  onPressSearchAgain?: () => void;
}

/** Stores are told apart by identity, since the gateway gives many of them the same id. */
interface State {
  /** Once the map has been shown, the list keeps its order. */
  isInMapOrder: boolean;
  isMapShown: boolean;
  pharmacyDisplayCount: number;
  /** The store whose card lies on the map. */
  pharmacyOnCard?: PharmacyInfo;
  selectedPharmacy?: PharmacyInfo;
}

/** The stores that were found, in a list or on a map. Apply makes one the pickup store of the specialty order. */
export class ReviewOrderPharmacySearchResults extends NavigableComponent<Props, State, ResultsStyle> {
  name = "ReviewOrderPharmacySearchResults";
  defaultStyle = defaultStyle;
  state: State = { isInMapOrder: false, isMapShown: false, pharmacyDisplayCount: FIRST_PAGE };
  private readonly scrollView = createRef<ScrollView>();
  private scrollTimer?: ReturnType<typeof setTimeout>;

  componentWillUnmount() {
    clearTimeout(this.scrollTimer);
  }

  private get pharmacies() {
    const { pharmacies } = this.appState;
    return this.state.isInMapOrder ? sortNorthToSouth(pharmacies) : pharmacies;
  }

  /** How many stores the list must show to reach this one. */
  private countUpTo(pharmacy?: PharmacyInfo) {
    return Math.max(FIRST_PAGE, pharmacy ? this.pharmacies.indexOf(pharmacy) + 1 : 0);
  }

  private onPressPharmacySelection = (selectedPharmacy: PharmacyInfo) => {
    this.setState({ selectedPharmacy });
    if (this.state.isMapShown) this.setState({ pharmacyDisplayCount: this.countUpTo(selectedPharmacy) });
  };

  private onPressLoadMorePharmacies = () =>
    this.setState(({ pharmacyDisplayCount }) => ({ pharmacyDisplayCount: pharmacyDisplayCount + FURTHER_PAGE }));

  private toggleDisplayType = () => {
    const { isMapShown, pharmacyDisplayCount, selectedPharmacy } = this.state;
    clearTimeout(this.scrollTimer);
    if (!isMapShown) {
      this.setState({ isInMapOrder: true, isMapShown: true });
      return this.showMapCard(selectedPharmacy);
    }
    // The map's order may have moved the selected store behind the end of the list.
    const needed = this.countUpTo(selectedPharmacy);
    this.setState({ isMapShown: false, pharmacyDisplayCount: Math.max(pharmacyDisplayCount, needed) });
    if (needed > FIRST_PAGE) this.scrollToEnd({ animated: false });
  };

  private scrollToEnd(options: { animated: boolean }) {
    clearTimeout(this.scrollTimer);
    this.scrollTimer = setTimeout(() => this.scrollView.current?.scrollToEnd(options), SCROLL_DELAY);
  }

  private showMapCard = (pharmacyOnCard?: PharmacyInfo) => {
    this.setState({ pharmacyOnCard });
    // On a small screen the card's buttons lie below the edge, and a drag on the map moves the map, not the page.
    if (pharmacyOnCard) this.scrollToEnd({ animated: true });
  };

  private onPressApply = () => {
    const { selectedPharmacy = {} } = this.state;
    if (this.props.onApply) return this.props.onApply(selectedPharmacy);
    const { address, id = null, name } = selectedPharmacy;
    this.appStateActions.cart.setStoreId(id);
    this.appStateActions.cart.setPickupAddress({ ...address, storeName: name });
    // Returning to the review closes this screen and the search.
    this.navigate(ReviewOrderActions.SAVE_BUTTON_PRESSED);
  };

  private onPressCancel = () => this.navigateBack();

  render() {
    const { centerPoint, distance, location, onPressSearchAgain = this.onPressCancel } = this.props;
    const { isMapShown, pharmacyDisplayCount, pharmacyOnCard, selectedPharmacy } = this.state;
    const { onPressApply, onPressCancel, onPressPharmacySelection, pharmacies, style } = this;
    const choice = { onPressApply, onPressCancel, onPressPharmacySelection, pharmacies, selectedPharmacy };
    return (
      <ScrollView
        bounces={false} // else an iPhone scrolls even a short page, and so takes the drag of the map's card
        contentContainerStyle={style.content}
        ref={this.scrollView}
        showsVerticalScrollIndicator={false}
        style={style.rootContainer}
      >
        <PharmacySearchController
          distance={distance}
          isMapDisabled={!isMapAvailable() || !pharmacies.length || !centerPoint}
          isMapShown={isMapShown}
          location={location}
          onPressSearchAgain={onPressSearchAgain}
          onPressToggleResultsDisplayType={this.toggleDisplayType}
        />
        {isMapShown && centerPoint ? (
          <MedicaidPharmacySearchResultsMapView
            {...choice}
            centerPoint={centerPoint}
            onChangeCard={this.showMapCard}
            pharmacyOnCard={pharmacyOnCard}
          />
        ) : (
          <MedicaidPharmacySearchResultsListView
            {...choice}
            maxPharmacies={pharmacyDisplayCount}
            onPressLoadMorePharmacies={this.onPressLoadMorePharmacies}
          />
        )}
      </ScrollView>
    );
  }
}
