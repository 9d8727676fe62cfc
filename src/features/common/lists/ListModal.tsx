/*
 * Shows one level of a tree in a sheet and moves through it by a path of labels. A press on an
 * item with children adds its label to the path, and the back button drops the last one. Each
 * render walks the path from `initialItem` to find the item whose children fill the list, and the
 * header and footer texts are asked for that same item. The owner decides whether the sheet is
 * visible; closing resets the path and then calls the owner.
 */
import { createRef, type ReactNode } from "react";
import { Pressable, ScrollView, Text, View } from "react-native";
import { StyledComponent } from "../../../app/base/StyledComponent";
import { setAccessibilityFocus } from "../../../app/shared/setAccessibilityFocus";
import { TOUCH_HEIGHT } from "../../../platform/interaction/touchArea";
import { BottomInset } from "../../../platform/overlay/BottomInset";
import { Overlay } from "../../../platform/overlay/Overlay";
import { H5, TextLink } from "../../../ui";
import { IconNames } from "../../../ui/theme";
import { ListModalStyle, type ListModalStyleSchema } from "./ListModal.style";

export interface ListModalItem {
  /** For an item without a label. */
  accessibilityLabel?: string;
  /** The list that a press opens. */
  children?: ListModalItem[];
  /**
   * Takes the place of `textMiddle` on the screen. The spoken label still uses `textMiddle`, so
   * give both when the node says something.
   */
  childrenMiddle?: ReactNode;
  description?: string;
  /**
   * Also the item's step in the path. Siblings that open lists need different labels, as the first
   * match is taken.
   */
  label?: string;
  /** The footer's text while this item's list shows. */
  labelFooter?: string;
  leftIcon?: ReactNode;
  onPress?: () => void;
  /**
   * Decides what is spoken as well: the navigate icon adds the hint that more items follow, the
   * selected icon says selected, and anything else, even no icon, says unselected.
   */
  rightIcon?: IconNames;
  testId?: string;
  textMiddle?: string;
  value?: string;
}

/** Each function gets the item whose list shows. */
interface Props {
  footerText?: (item: ListModalItem) => string | undefined;
  headerLeftText?: (item: ListModalItem) => string;
  headerMiddleText?: (item: ListModalItem) => string;
  headerRightText?: (item: ListModalItem) => string;
  /** Its children are the first list. */
  initialItem: ListModalItem;
  isFooterVisible?: boolean;
  isVisible?: boolean;
  onClose: () => void;
  onPressFooter?: (item: ListModalItem) => void;
  onPressHeaderLeft?: (item: ListModalItem) => void;
  testId?: string;
}

interface State {
  /** Labels, not items, so that the same list stays open when the owner builds the tree anew. */
  currentPosition: ListModalItem["label"][];
}

/**
 * The icon is small, so the button gets its touch size from these minimums.
 */
const backButton = { justifyContent: "center", minHeight: TOUCH_HEIGHT, minWidth: TOUCH_HEIGHT } as const;

/** A bottom sheet that shows a tree of choices, one list at a time. */
export class ListModal extends StyledComponent<Props, ListModalStyleSchema, State> {
  name = "ListModal";
  defaultStyle = ListModalStyle;
  state: State = { currentPosition: [] };

  private backButton = createRef<View>();

  private get canGoBack() {
    return this.state.currentPosition.length > 0;
  }

  private get currentItem() {
    // For the path "Status", "Open" this finds "Status" among the first list's items, then "Open"
    // among its children. A label that is gone from a rebuilt tree leaves the item as it was, so
    // the list above it shows instead of an error.
    return this.state.currentPosition.reduce(
      (item, label) => item.children?.find((child) => child.label === label) ?? item,
      this.props.initialItem,
    );
  }

  private moveTo(currentPosition: State["currentPosition"]) {
    // The focus moves in the callback because the back button is mounted only by the render that
    // follows. On the first list there is no such button, so the focus is left alone.
    this.setState({ currentPosition }, () => this.canGoBack && setAccessibilityFocus(this.backButton.current));
  }

  private onPressBack = () => this.moveTo(this.state.currentPosition.slice(0, -1));

  private onClose = () => {
    // The sheet keeps its state while the owner merely hides it. Without this reset it would open
    // again on the list where it was closed.
    this.moveTo([]);
    this.props.onClose();
  };

  private onPressItem({ children, label, onPress }: ListModalItem) {
    // Children win over `onPress`, which is then not called. An empty array counts as children too
    // and opens an empty list.
    if (children) this.moveTo([...this.state.currentPosition, label]);
    else onPress?.();
  }

  /**
   * The right link closes the sheet only from the first list; further down it goes back one level,
   * like the back button.
   */
  private renderHeader(item: ListModalItem) {
    const { headerLeftText, headerMiddleText, headerRightText, onPressHeaderLeft } = this.props;
    const { canGoBack, labels, style } = this;
    // The left side has room for one control, so the owner's text gives way to the back button
    // below the first list.
    const leftText = !canGoBack && headerLeftText?.(item);
    return (
      <View style={style.header}>
        <View style={style.headerLeft}>
          {canGoBack && (
            <Pressable
              accessibilityLabel={labels.sorters.accessibilityBackLabel}
              accessibilityRole="button"
              onPress={this.onPressBack}
              ref={this.backButton}
              style={backButton}
            >
              {this.getIcon(IconNames.APP_GO_BACK_NAVIGATE_ICON, { style: style.icon })}
            </Pressable>
          )}
          {leftText ? <TextLink onPress={() => onPressHeaderLeft?.(item)}>{leftText}</TextLink> : null}
        </View>
        <H5 style={{ h5: style.headerTitle }}>{headerMiddleText?.(item) ?? item.label}</H5>
        <View style={style.headerRight}>
          <TextLink onPress={canGoBack ? this.onPressBack : this.onClose} testID="listModalDoneLink">
            {headerRightText?.(item) ?? labels.filters.headerRightText}
          </TextLink>
        </View>
      </View>
    );
  }

  private renderItem(item: ListModalItem, key: number) {
    const { accessibilityLabel, childrenMiddle, description, label, leftIcon, rightIcon, testId, textMiddle } = item;
    const { opensMoreItems, selected, unselected } = this.labels.filters;
    const { style } = this;
    const leadsOn = rightIcon === IconNames.LIST_ITEM_NAVIGATE_ICON;
    const state = rightIcon === IconNames.LIST_ITEM_SELECTED_ICON ? selected : unselected;
    // Joins what there is and drops the gaps: the label "Blue" without a description, with "3" in
    // the middle and the selected icon, reads "Blue, 3" and then the word for selected. Items that
    // lead on get no state, since they are not choices themselves.
    const spoken = [label || accessibilityLabel, description, textMiddle, !leadsOn && state];
    return (
      <Pressable
        accessibilityHint={leadsOn ? opensMoreItems : undefined}
        accessibilityLabel={spoken.filter(Boolean).join(", ")}
        accessibilityRole="button"
        key={key}
        onPress={() => this.onPressItem(item)}
        style={style.item}
        testID={testId}
      >
        {leftIcon}
        <View style={style.itemTexts}>
          <Text style={style.label}>{label}</Text>
          {description ? <Text style={style.description}>{description}</Text> : null}
        </View>
        {childrenMiddle ?? (textMiddle ? <Text style={style.middleText}>{textMiddle}</Text> : null)}
        {rightIcon && this.getIcon(rightIcon, { style: style.icon })}
      </Pressable>
    );
  }

  render() {
    const { footerText, initialItem, isFooterVisible = true, isVisible = false, onPressFooter, testId } = this.props;
    const { currentItem, style } = this;
    // `labelFooter` steps in only when `footerText` is absent or returns `undefined`. An empty
    // string is kept and hides the footer for that list.
    const footer = isFooterVisible && (footerText?.(currentItem) ?? currentItem.labelFooter);
    return (
      <Overlay
        accessibilityLabel={initialItem.label}
        backdropStyle={style.backdrop}
        isVisible={isVisible}
        onBackdropPress={this.onClose}
        overlayStyle={style.sheet}
      >
        <View style={style.rootContainer} testID={testId}>
          {this.renderHeader(currentItem)}
          <ScrollView>{currentItem.children?.map((item, index) => this.renderItem(item, index))}</ScrollView>
          {footer ? (
            <View style={style.footer} testID="listModal-footer">
              <TextLink onPress={() => onPressFooter?.(currentItem)}>{footer}</TextLink>
            </View>
          ) : null}
          <BottomInset />
        </View>
      </Overlay>
    );
  }
}
