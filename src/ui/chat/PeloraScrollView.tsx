/*
 * Wraps ScrollView so that a scroll event goes first to the page's own onScroll and then to
 * moveChatIcon.
 */
import { Component } from "react";
import { type NativeScrollEvent, type NativeSyntheticEvent, ScrollView, type ScrollViewProps } from "react-native";
import { moveChatIcon } from "./moveChatIcon";

interface Props extends ScrollViewProps {
  provideRef?: (scrollView: ScrollView | null) => void;
}

/** The scroll view of pages that the chat button floats over. */
export class PeloraScrollView extends Component<Props> {
  onScroll = (event: NativeSyntheticEvent<NativeScrollEvent>) => {
    this.props.onScroll?.(event);
    moveChatIcon(event);
  };

  render() {
    // provideRef is taken out because it becomes the ref. Pages can override the props set before
    // the spread, but not onScroll or ref after it.
    const { provideRef, ...props } = this.props;
    return (
      <ScrollView
        scrollEventThrottle={8}
        showsVerticalScrollIndicator={false}
        {...props}
        onScroll={this.onScroll}
        ref={provideRef}
      />
    );
  }
}
