import type { BottomTabNavigationProp } from "@react-navigation/bottom-tabs";
import { type ParamListBase, StackActions } from "@react-navigation/native";
import { createRef, type ReactNode } from "react";
import { type FocusEvent, StyleSheet, View } from "react-native";
import { SafeAreaView } from "react-native-safe-area-context";
import { BaseComponent } from "../../app/base/BaseComponent";
import { setAccessibilityFocus } from "../../app/shared/setAccessibilityFocus";
import { accessibility, type Focusable } from "../../platform/accessibility";
import { ScreenHeading } from "../../platform/accessibility/ScreenHeading";
import { ignoreSecondTap } from "../../platform/interaction/ignoreSecondTap";
import type { HeaderProps } from "../../ui/headers/HeaderProps";
import { ScreenFocus } from "../../ui/headers/ScreenFocus";
import { StatusBar } from "../../ui/headers/StatusBar";
import type { Scene, StackOptions } from "./createNavigators";

interface Props extends Scene, Pick<StackOptions, "header" | "titles"> {
  children: ReactNode;
}

/**
 * A screen of a stack under its header, clear of the phone's own bars. The title is read at each draw, so it follows the
 * language. A screen that opens, or comes back by a press on its tab, takes the screen reader to its heading, or to where
 * it begins.
 */
export class StackFrame extends BaseComponent<Props> {
  private heading: Focusable;
  private content = createRef<View>();
  private isOpen = false;
  /** Gives the focus back to what had it last; set once something on the screen has had it. */
  private returnFocus?: () => void;
  private presses = accessibility.followPresses(() => this.heading ?? this.content.current);
  /** A tab was pressed, and brings this page back. */
  private isTabPressed = false;
  private stopFollowingTabs: (() => void)[] = [];

  componentDidMount() {
    let parent = this.props.navigation.getParent<BottomTabNavigationProp<ParamListBase>>();
    for (; parent; parent = parent.getParent()) {
      this.stopFollowingTabs.push(parent.addListener("tabPress", this.onPressTab));
    }
  }

  componentWillUnmount() {
    for (const stop of this.stopFollowingTabs) stop();
  }

  private onPressTab = () => {
    this.isTabPressed = !this.props.navigation.isFocused();
  };

  private offerHeading = (heading: Focusable) => {
    if (this.heading || !heading) return;
    this.heading = heading;
    // one that comes late, or in place of another, must not take the focus from what a member is busy with
    if (this.isOpen && !this.returnFocus) setAccessibilityFocus(heading);
    return () => {
      this.heading = undefined;
    };
  };

  private onFocus = () => {
    if (this.isOpen) {
      if (!this.isTabPressed) this.returnFocus?.();
      this.presses.comeBack(this.isTabPressed);
    } else setAccessibilityFocus(this.heading ?? this.content.current);
    this.isOpen = true;
    this.isTabPressed = false;
  };

  private noteFocus = ({ target }: FocusEvent) => {
    if (target !== (this.content.current as unknown)) this.returnFocus = accessibility.rememberFocus();
  };

  render() {
    const { children, header, navigation, route } = this.props;
    const top = header?.(this.headerProps, { navigation, route });
    const { backgroundColor } = this.appContext.colorSchema.pages;
    return (
      <View
        {...this.presses.handlers}
        onFocus={this.noteFocus}
        style={[styles.frame, ignoreSecondTap, { backgroundColor }]}
      >
        <ScreenFocus onFocus={this.onFocus} />
        <ScreenHeading value={this.offerHeading}>
          {top ? (
            <View role="banner" style={styles.header}>
              {top}
            </View>
          ) : (
            <StatusBar lightBackground />
          )}
          <SafeAreaView edges={edges} ref={this.content} role="main" style={styles.content}>
            {children}
          </SafeAreaView>
        </ScreenHeading>
      </View>
    );
  }

  private get headerProps(): HeaderProps {
    const { navigation, route, titles } = this.props;
    const { routes } = navigation.getState();
    const position = routes.findIndex(({ key }) => key === route.key);
    // A screen that is being left is no longer in the stack's state, yet stands on top of it until it is gone.
    const index = position < 0 ? routes.length : position;
    return {
      scene: { descriptor: { options: { title: titles?.(route)[route.name] } } },
      navigation: {
        state: { index, routes: [...routes.slice(0, index), route] },
        pop: () => navigation.dispatch(StackActions.pop()),
        goBack: () => navigation.goBack(),
      },
    };
  }
}

const edges = ["bottom", "left", "right"] as const;

const styles = StyleSheet.create({ frame: { flex: 1 }, content: { flex: 1 }, header: { zIndex: 1 } });
