/*
 * Lays out a menu page with a title and subtitle above the items and optional content at either
 * end. The page's content is built in a function that `MenuPages` calls with the `Menu` component
 * to use, so the banner, title, items and footer all sit inside it.
 */
import type { ReactNode } from "react";
import { type TextStyle, View, type ViewStyle } from "react-native";
import { StyledComponent, type StyleFunction } from "../../app/base/StyledComponent";
import type { NavigationActionName } from "../../navigation/actions";
import { BodyCopy, H1 } from "../../ui";
import { MenuPages, type MenuPagesItem } from "../../ui/menuPages";

interface TitledMenuStyle {
  rootContainer: ViewStyle;
  subTitle: TextStyle;
  titleContainer: ViewStyle;
}

const defaultStyle: StyleFunction<TitledMenuStyle> = ({ colorSchema: { pages } }) => ({
  rootContainer: { flex: 1 },
  subTitle: {},
  titleContainer: { marginBottom: 20, marginHorizontal: pages.layout.paddingHorizontal, marginTop: 30 },
});

interface Props {
  /** Stands above the title and scrolls with it. */
  banner?: ReactNode;
  /** Stands under the menu. */
  footer?: ReactNode;
  hasFullLineDivider?: boolean;
  menuItems: MenuPagesItem[];
  /** In place of opening the item's action. */
  onMenuItemPress?: (action?: NavigationActionName) => void;
  /**
   * Rendered inside `BodyCopy`, so it should be text or something that can stand within text.
   */
  subtitle: ReactNode;
  title: string;
}

/** A page that says what it is about and leads on. */
export class TitledMenu extends StyledComponent<Props, TitledMenuStyle> {
  name = "TitledMenu";
  defaultStyle = defaultStyle;

  render() {
    // `onMenuItemPress` is spread in below only when given, so `MenuPages` gets no such prop at
    // all otherwise, rather than one that is undefined.
    const { banner, footer, hasFullLineDivider = false, menuItems, onMenuItemPress, subtitle, title } = this.props;
    const { rootContainer, subTitle, titleContainer } = this.style;
    return (
      <View style={rootContainer}>
        <MenuPages hasFullLineDivider={hasFullLineDivider} {...(onMenuItemPress && { onMenuItemPress })}>
          {({ Menu }) => (
            <>
              {banner}
              <View style={titleContainer}>
                <H1>{title}</H1>
                <BodyCopy style={{ bodyCopy: subTitle }}>{subtitle}</BodyCopy>
              </View>
              <Menu hasHeader={false} menuItems={menuItems} />
              {footer}
            </>
          )}
        </MenuPages>
      </View>
    );
  }
}
