/*
 * Draws a title and a subtitle above a menu, all inside `MenuPages`. That component passes the
 * `Menu` to use into a function child, so heading and entries share one page. The texts and
 * entries come from the props unchanged.
 */
import { type TextStyle, View, type ViewStyle } from "react-native";
import { StyledComponent, type StyleFunction } from "../../app/base/StyledComponent";
import { BodyCopy, H1 } from "../../ui";
import { MenuPages, type MenuPagesItem } from "../../ui/menuPages";

interface HelpMenuStyle {
  subTitle: TextStyle;
  titleContainer: ViewStyle;
}

/**
 * The side margins follow the page layout, which keeps the heading in line with other pages that
 * use the same value. `subTitle` adds nothing to the body text by default.
 */
const defaultStyle: StyleFunction<HelpMenuStyle> = ({ colorSchema: { pages } }) => ({
  subTitle: {},
  titleContainer: { marginBottom: 20, marginHorizontal: pages.layout.paddingHorizontal, marginTop: 30 },
});

interface Props {
  menuItems: MenuPagesItem[];
  subtitle: string;
  title: string;
}

/** A page that says what it is about and leads on. */
export class HelpMenu extends StyledComponent<Props, HelpMenuStyle> {
  name = "HelpMenu";
  defaultStyle = defaultStyle;

  render() {
    const { menuItems, subtitle, title } = this.props;
    const { subTitle, titleContainer } = this.style;
    return (
      <MenuPages hasFullLineDivider={false}>
        {({ Menu }) => (
          <>
            <View style={titleContainer}>
              <H1>{title}</H1>
              <BodyCopy style={{ bodyCopy: subTitle }}>{subtitle}</BodyCopy>
            </View>
            <Menu hasHeader={false} menuItems={menuItems} />
          </>
        )}
      </MenuPages>
    );
  }
}
