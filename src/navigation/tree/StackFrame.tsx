import { StackActions } from "@react-navigation/native";
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { BaseComponent } from "../../app/base/BaseComponent";
import type { HeaderProps, Scene, StackOptions } from "./createNavigators";

interface Props extends Scene, Pick<StackOptions, "header" | "titles"> {
  children: ReactNode;
}

/** A screen of a stack under its header. The title is read at each draw, so it follows the language. */
export class StackFrame extends BaseComponent<Props> {
  render() {
    const { children, header, navigation, route } = this.props;
    const top = header?.(this.headerProps, { navigation, route });
    const { backgroundColor } = this.appContext.colorSchema.pages;
    return (
      <View style={[styles.frame, { backgroundColor }]}>
        {top && (
          <View role="banner" style={styles.header}>
            {top}
          </View>
        )}
        <View role="main" style={styles.content}>
          {children}
        </View>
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

const styles = StyleSheet.create({ frame: { flex: 1 }, content: { flex: 1 }, header: { zIndex: 1 } });
