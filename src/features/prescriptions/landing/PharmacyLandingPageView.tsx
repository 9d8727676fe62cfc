/*
 * Lays the pharmacy menu out with a bottom drawer over it that holds two children, the short
 * refill prompt and the full details. The parent decides whether the drawer may show and hears of
 * closing, collapsing and expanding, while this view keeps which child is up and how tall the
 * prompt is. The drawer's own gestures and the prompt's button end in the same two handlers, so
 * the local index and the parent's state change together. With a screen reader on, the drawer
 * stays hidden and the menu stands alone.
 */
import { type LayoutChangeEvent, Platform, StyleSheet, View } from "react-native";
import { BaseComponent } from "../../../app/base/BaseComponent";
import type { NavigationActionName } from "../../../navigation/actions";
import type { PrescriptionInfo } from "../../../types";
import { BottomDrawer, TransitionTypes } from "../../../ui";
import { PharmacyMenu } from "./PharmacyMenu";
import { RapidRefillsDetails } from "./RapidRefillsDetails";
import { RapidRefillsPrompt } from "./RapidRefillsPrompt";

interface Props {
  activeOrderCount?: number;
  isRapidRefillModalVisible: boolean;
  isRapidRefillsViewRefillsButtonVisible: boolean;
  onCloseRapidRefills: () => void;
  onCollapseRapidRefills: () => void;
  onExpandRapidRefills: () => void;
  onMenuItemPress: (action?: NavigationActionName) => void;
  onPressCheckoutRapidRefills: () => void;
  prescriptions: PrescriptionInfo[];
}

interface State {
  /** Where the menu ends, so that all of it can be scrolled above the prompt. */
  promptHeight: number;
  /**
   * Either `PROMPT` or `DETAILS`, handed to the drawer as the child to show.
   */
  rapidRefillsChildrenIndex: number;
}

/**
 * These indexes follow the order of the drawer's children in `render` and of the entries in
 * `childrenTransitions`, so reordering one means reordering all three.
 */
const PROMPT = 0;
const DETAILS = 1;

/**
 * One entry per child, by index. From the prompt, expanding leads to the details and collapsing
 * stays put; from the details there is only the way back.
 */
const childrenTransitions = [
  { transitions: { [TransitionTypes.COLLAPSE]: PROMPT, [TransitionTypes.EXPAND]: DETAILS } },
  { config: { fullScreen: true }, transitions: { [TransitionTypes.COLLAPSE]: PROMPT } },
];

/** Keeps the keyboard out of what the panel covers. */
const covered = Platform.OS === "web" ? { inert: true } : {};

/** The pharmacy's menu under the quick refill: a prompt that opens into a panel. */
export class PharmacyLandingPageView extends BaseComponent<Props, State> {
  state: State = { promptHeight: 0, rapidRefillsChildrenIndex: PROMPT };

  /** The panel would cover the menu when the member comes back. */
  componentDidUpdate({ isRapidRefillModalVisible: wasVisible }: Props) {
    // Acts only on the step from visible to hidden. The update that this `setState` causes sees
    // the prop hidden both before and after, so it doesn't loop.
    if (wasVisible && !this.props.isRapidRefillModalVisible) this.setState({ rapidRefillsChildrenIndex: PROMPT });
  }

  private showPrompt = () => {
    this.setState({ rapidRefillsChildrenIndex: PROMPT });
    this.props.onCollapseRapidRefills();
  };

  private showDetails = () => {
    this.setState({ rapidRefillsChildrenIndex: DETAILS });
    this.props.onExpandRapidRefills();
  };

  private onLayoutPrompt = ({ nativeEvent }: LayoutChangeEvent) =>
    this.setState({ promptHeight: nativeEvent.layout.height });

  render() {
    const { activeOrderCount, isRapidRefillModalVisible, onMenuItemPress, prescriptions } = this.props;
    const { promptHeight, rapidRefillsChildrenIndex } = this.state;
    const hasDrawer = isRapidRefillModalVisible && !this.appState.isScreenReaderEnabled;
    // The index can still say `DETAILS` while the drawer is hidden, for instance when a screen
    // reader is turned on with the panel open. Without `hasDrawer` the menu would then stay inert
    // on the web with nothing covering it.
    const isExpanded = hasDrawer && rapidRefillsChildrenIndex === DETAILS;
    return (
      <View style={styles.fill}>
        <View style={[styles.fill, hasDrawer && { marginBottom: promptHeight }]} {...(isExpanded && covered)}>
          <PharmacyMenu activeOrderCount={activeOrderCount} onMenuItemPress={onMenuItemPress} />
        </View>
        <BottomDrawer
          childrenIndex={rapidRefillsChildrenIndex}
          childrenTransitions={childrenTransitions}
          isVisible={hasDrawer}
          onClose={this.props.onCloseRapidRefills}
          onCollapse={this.showPrompt}
          onExpand={this.showDetails}
          style={{ contentContainer: { flexGrow: 1 } }}
          usesScrollView={false}
        >
          <View onLayout={this.onLayoutPrompt}>
            <RapidRefillsPrompt
              isViewRefillsButtonVisible={this.props.isRapidRefillsViewRefillsButtonVisible}
              onPressViewRefills={this.showDetails}
              prescriptions={prescriptions}
            />
          </View>
          <RapidRefillsDetails onPressCheckout={this.props.onPressCheckoutRapidRefills} prescriptions={prescriptions} />
        </BottomDrawer>
      </View>
    );
  }
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
