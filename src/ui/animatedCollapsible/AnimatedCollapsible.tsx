/*
 * Decides whether a section is open and animates the change, while AnimatedCollapsibleView draws
 * it. The answer comes from the expanded prop if the section is controlled, otherwise from the
 * state. A press changes the state or notifies the owner; once the resulting update is done, the
 * content slides by way of an animated value shared with the view.
 */
import type { ReactNode } from "react";
import { Animated, Platform } from "react-native";
import { NavigableComponent } from "../../app/base/NavigableComponent";
import type { AnimatedCollapsibleStyleSchema } from "./AnimatedCollapsible.style";
import { AnimatedCollapsibleView, defaultProps, type SharedProps } from "./AnimatedCollapsibleView";

interface Props extends SharedProps {
  children?: ReactNode;
  /** The owner opens and closes the section by `expanded`. */
  controlled?: boolean;
  /**
   * Has effect only together with controlled; otherwise the section starts closed whatever is
   * given here.
   */
  expanded?: boolean;
  /** Called on every press. */
  onPressCallback?: () => void;
}

interface State {
  expanded: boolean;
}

/** A section that a press on its title opens and closes. */
export class AnimatedCollapsible extends NavigableComponent<Props, State, AnimatedCollapsibleStyleSchema> {
  static defaultProps = defaultProps;
  state = { expanded: false };
  /**
   * A vertical offset rather than a height. The view uses it as translateY, so it must stay the
   * same object across renders.
   */
  animatedHeight = new Animated.Value(0);

  /**
   * Takes props and state as arguments so that the same rule can be applied to the values before
   * an update.
   */
  private isOpen({ controlled, expanded = false }: Props, state: State) {
    return controlled ? expanded : state.expanded;
  }

  componentDidUpdate(before: Readonly<Props>, stateBefore: Readonly<State>) {
    // Comparing the outcome covers both modes. A section that is open from its first render does
    // not slide, as mounting is no update.
    if (this.isOpen(this.props, this.state) !== this.isOpen(before, stateBefore)) this.toggleCollapsibleContent();
  }

  getCollapsedYHeight = () => -15;

  /** Lets the content slide into its place. */
  toggleCollapsibleContent = () => {
    const collapsed = this.getCollapsedYHeight();
    const isOpen = this.isOpen(this.props, this.state);
    // Opening jumps to -15 and springs to 0; closing starts at 0 and springs to -15. By then the
    // view has already taken the closed content away.
    this.animatedHeight.setValue(isOpen ? collapsed : 0);
    const toValue = isOpen ? 0 : collapsed;
    Animated.spring(this.animatedHeight, { toValue, useNativeDriver: Platform.OS !== "web" }).start();
  };

  /**
   * A controlled section leaves its state alone. Otherwise the callback runs only after the new
   * state has been applied.
   */
  onPress = () => {
    const { controlled, onPressCallback } = this.props;
    if (controlled) onPressCallback?.();
    else this.setState(({ expanded }) => ({ expanded: !expanded }), onPressCallback);
  };

  render() {
    const { children, iconCollapsed, iconExpanded } = this.props;
    const expanded = this.isOpen(this.props, this.state);
    // expanded comes after the spread props, so the computed value replaces whatever the owner
    // passed.
    return (
      <AnimatedCollapsibleView
        {...this.props}
        animatedHeight={this.animatedHeight}
        collapsibleComponent={children}
        expanded={expanded}
        iconLeft={expanded ? iconExpanded : iconCollapsed}
        onPress={this.onPress}
      />
    );
  }
}
