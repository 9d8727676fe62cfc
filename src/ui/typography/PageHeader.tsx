/*
 * Draws a coloured bar with a title and moves the screen reader to that title once. What stands in
 * the bar is up to the `children` function, which receives this instance and can place its
 * `PageHeaderTitle`. Mounting and each update call `focusTitle`, which waits until the title is on
 * screen and then records in the state that it is done.
 */
import { createRef, type ReactNode } from "react";
import { Text, type TextStyle, View, type ViewStyle } from "react-native";
import { StyledComponent, type StyleFunction } from "../../app/base/StyledComponent";
import { setAccessibilityFocus } from "../../app/shared/setAccessibilityFocus";

interface PageHeaderStyle {
  pageHeader: ViewStyle;
  pageTitle: TextStyle;
}

/**
 * Colours and font are fixed here and don't follow the colour schema.
 */
const defaultStyle: StyleFunction<PageHeaderStyle> = () => ({
  pageHeader: {
    alignItems: "center",
    backgroundColor: "#408bc6",
    flex: 1,
    flexDirection: "row",
    justifyContent: "center",
  },
  pageTitle: { color: "#ffffff", fontFamily: "Calibri-Bold", fontSize: 20, fontWeight: "500" },
});

export interface PageHeaderTextConfig {
  title: string;
}

interface Props {
  title?: string;
  /** Moves the screen reader to the title, once. */
  shouldRecieveFocus?: boolean;
  children?: (header: PageHeader) => ReactNode;
  getText?: () => PageHeaderTextConfig;
}

export class PageHeader extends StyledComponent<Props, PageHeaderStyle, { hasRecievedFocus: boolean }> {
  static defaultProps = {
    children: ({ PageHeaderTitle }: PageHeader) => <PageHeaderTitle />,
    getText: (): PageHeaderTextConfig => ({ title: "Welcome" }),
    shouldRecieveFocus: true,
  };
  name = "PageHeader";
  defaultStyle = defaultStyle;
  state = { hasRecievedFocus: false };
  /**
   * Filled once `PageHeaderTitle` is drawn, and null while the `children` function leaves it out.
   */
  title = createRef<Text>();

  componentDidMount() {
    this.focusTitle();
  }

  /**
   * The title may first appear in a later render, so the focus is tried again until it succeeds.
   */
  componentDidUpdate() {
    this.focusTitle();
  }

  /**
   * `setState` leads to another update and so back here, where the flag stops the round. Without
   * it each update would focus the title and set the state again without end.
   */
  focusTitle() {
    if (!this.props.shouldRecieveFocus || this.state.hasRecievedFocus || !this.title.current) return;
    setAccessibilityFocus(this.title.current);
    this.setState({ hasRecievedFocus: true });
  }

  /**
   * An arrow function, because it is taken off the instance and used as a component, yet needs
   * `this`. Being created once per instance, it keeps its identity and isn't remounted on each
   * render.
   */
  PageHeaderTitle = () => (
    <Text
      accessibilityLiveRegion="assertive"
      accessibilityRole="header"
      aria-level={1}
      ref={this.title}
      style={this.style.pageTitle}
    >
      {this.props.title}
    </Text>
  );

  render() {
    return <View style={this.style.pageHeader}>{this.props.children?.(this)}</View>;
  }
}
