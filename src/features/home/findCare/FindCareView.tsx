/*
 * Draws a page with a gradient title, a heading and a menu. The items and the press handler come
 * from the parent, while title and heading come from the labels. A press passes through MenuPages
 * to onMenuItemPress, so deciding where it leads is the parent's part.
 */
import { View, type ViewStyle } from "react-native";
import { SafeAreaView } from "react-native-safe-area-context";
import { StyledComponent, type StyleFunction } from "../../../app/base/StyledComponent";
import { BodyCopy, H1 } from "../../../ui";
import { GradientHeader } from "../../../ui/headers";
import { MenuPages, type MenuPagesItem } from "../../../ui/menuPages";

interface FindCareStyle {
  headerContainer: ViewStyle;
  rootContainer: ViewStyle;
}

const defaultStyle: StyleFunction<FindCareStyle> = ({ colorSchema }) => ({
  headerContainer: { marginBottom: 20, marginHorizontal: colorSchema.pages.layout.paddingHorizontal, marginTop: 30 },
  rootContainer: { flex: 1 },
});

interface Props {
  menuItems: MenuPagesItem[];
  /**
   * The action may be missing, so a handler has to cope with undefined.
   */
  onMenuItemPress: (action?: string) => void;
}

export class FindCareView extends StyledComponent<Props, FindCareStyle> {
  name = "FindCare";
  defaultStyle = defaultStyle;

  /**
   * A field, so each instance keeps one and the same component. Created inside render, it would be
   * a new type each time, and React would mount the heading afresh.
   */
  Header = () => {
    const { header, subheader } = this.labels.findCare.headerSection;
    return (
      <View style={this.style.headerContainer}>
        <H1>{header}</H1>
        <BodyCopy>{subheader}</BodyCopy>
      </View>
    );
  };

  render() {
    const { Header } = this;
    const { menuItems, onMenuItemPress } = this.props;
    return (
      <SafeAreaView edges={["left", "right"]} style={this.style.rootContainer}>
        <GradientHeader title={this.labels.findCare.title} />
        <MenuPages hasFullLineDivider={false} onMenuItemPress={onMenuItemPress}>
          {({ Menu }) => (
            <>
              <Header />
              <Menu hasHeader={false} menuItems={menuItems} />
            </>
          )}
        </MenuPages>
      </SafeAreaView>
    );
  }
}
