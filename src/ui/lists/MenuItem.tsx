/*
 * Draws a pressable line with a title, an optional subtext and an icon on either side. The render
 * method hands the instance to the function in children, which builds the line from the instance's
 * own parts: Touch around TitleContainer around Title. A caller can pass another function and
 * arrange the same parts differently. The parts are fields made once per instance, so React meets
 * the same component types in later draws and keeps what is mounted, while they still read the
 * current props and style.
 */
import { Children, type ReactNode } from "react";
import { Pressable, type PressableProps, Text, type TextStyle, View, type ViewStyle } from "react-native";
import { StyledComponent, type StyleFunction } from "../../app/base/StyledComponent";
import { linkKeys } from "../../platform/interaction/linkKeys";
import { Icon } from "../icons/Icon";
import type { IconNames } from "../theme/IconNames";
import { getHeadingScale } from "../typography/getHeadingScale";

/** The width of the paddings and both icons. */
const BESIDE_TITLE = 104;

interface MenuItemStyleSchema {
  iconLeft: TextStyle;
  iconRight: TextStyle;
  rootContainer: ViewStyle;
  safeAreaViewWrapper: ViewStyle;
  subtext: TextStyle;
  textContainer: ViewStyle;
  title: TextStyle;
  titleContainer: ViewStyle;
}

const defaultStyle: StyleFunction<MenuItemStyleSchema> = ({ colorSchema }) => {
  const { pages, typeFaceParagraph } = colorSchema;
  const { backgroundColor } = pages.formColors.actionButtons;
  return {
    iconLeft: { color: backgroundColor, fontSize: 30, marginRight: 15 },
    iconRight: { color: backgroundColor, fontSize: 16 },
    rootContainer: { height: 35, justifyContent: "center", minHeight: 44, paddingHorizontal: 20 },
    safeAreaViewWrapper: { flexGrow: 1 },
    subtext: {
      color: pages.text.paragraph,
      fontFamily: typeFaceParagraph,
      fontSize: 12,
      lineHeight: 16,
      marginTop: 5,
    },
    textContainer: { flexShrink: 1, justifyContent: "center", maxWidth: "90%" },
    title: {},
    titleContainer: { alignItems: "center", flexDirection: "row" },
  };
};

interface Props {
  /** Must contain the title and the subtext. */
  accessibilityLabel?: string;
  children?: (item: MenuItem) => ReactNode;
  iconLeft?: IconNames;
  iconRight?: IconNames;
  /** Whether the entry leaves the app: it is then announced as a link. */
  isExternal?: boolean;
  onPress?: () => void;
  /** A text, or the pieces that `formatLabel` gives. */
  subtext?: ReactNode;
  title?: string;
}

/** One entry of a menu. */
export class MenuItem extends StyledComponent<Props, MenuItemStyleSchema> {
  static defaultProps = {
    children: ({ props, style, Title, TitleContainer, Touch }: MenuItem) => (
      // The page keeps to the safe area. A safe-area view in every line would measure itself in every frame.
      <View style={style.safeAreaViewWrapper}>
        <Touch onPress={props.onPress} style={style.rootContainer}>
          <TitleContainer>
            <Title />
          </TitleContainer>
        </Touch>
      </View>
    ),
    isExternal: false,
  };
  name = "MenuItem";
  defaultStyle = defaultStyle;

  /**
   * The style is typed apart from the other props because the pressed look needs a function of its
   * own, which lays an opacity of 0.6 over the given style. The other props are spread after the
   * label, role and link keys, so a caller's values win over them.
   */
  Touch = ({ style, ...props }: Omit<PressableProps, "style"> & { style?: ViewStyle }) => (
    <Pressable
      accessibilityLabel={this.props.accessibilityLabel}
      accessibilityRole={this.props.isExternal ? "link" : "button"}
      accessible
      {...(this.props.isExternal && linkKeys)}
      {...props}
      style={({ pressed }) => [style, pressed && { opacity: 0.6 }]}
    />
  );

  /**
   * The text column may shrink and takes at most 90% of the row, so a long title wraps rather than
   * pushing the right icon out.
   */
  TitleContainer = ({ children }: { children?: ReactNode }) => {
    const { iconLeft, iconRight, textContainer, titleContainer } = this.style;
    return (
      <View style={titleContainer}>
        <Icon name={this.props.iconLeft} style={{ rootItem: iconLeft }} />
        <View style={textContainer}>{children}</View>
        <Icon name={this.props.iconRight} style={{ rootItem: iconRight }} />
      </View>
    );
  };

  /**
   * Children.toArray gives the pieces of a subtext their keys, without which React warns about a
   * bare array. An empty subtext draws no Text, so its top margin of 5 goes too.
   */
  Title = () => {
    const { subtext, title } = this.props;
    return (
      <>
        <Text maxFontSizeMultiplier={getHeadingScale(title, this.style.title, BESIDE_TITLE)} style={this.style.title}>
          {title}
        </Text>
        {subtext ? <Text style={this.style.subtext}>{Children.toArray(subtext)}</Text> : null}
      </>
    );
  };

  render() {
    return this.props.children?.(this);
  }
}
