/*
 * Lays out a heading, a subtitle and a menu, all handed in as props. MenuPages passes its Menu to
 * a render function, which lets the heading stand in the same page as the items. What a press does
 * depends on the items themselves, as no press handler is set here.
 */
import { View, type ViewStyle } from "react-native";
import { SafeAreaView } from "react-native-safe-area-context";
import { StyledComponent, type StyleFunction } from "../../../app/base/StyledComponent";
import { BodyCopy, H1 } from "../../../ui";
import { MenuPages, type MenuPagesItem } from "../../../ui/menuPages";

interface FindADoctorMenuStyle {
  headerContainer: ViewStyle;
  rootContainer: ViewStyle;
}

const defaultStyle: StyleFunction<FindADoctorMenuStyle> = ({ colorSchema }) => ({
  headerContainer: { marginBottom: 20, marginHorizontal: colorSchema.pages.layout.paddingHorizontal, marginTop: 30 },
  rootContainer: { flex: 1 },
});

interface Props {
  header: string;
  menuItems: MenuPagesItem[];
  subtitle: string;
}

/** One choice on the way to the provider directory. */
export class FindADoctorMenu extends StyledComponent<Props, FindADoctorMenuStyle> {
  name = "FindADoctorMenu";
  defaultStyle = defaultStyle;

  render() {
    const { header, menuItems, subtitle } = this.props;
    const { headerContainer, rootContainer } = this.style;
    // Only the left and right insets are kept clear; the top and bottom ones are left to whatever
    // surrounds this view.
    return (
      <SafeAreaView edges={["left", "right"]} style={rootContainer}>
        <MenuPages>
          {({ Menu }) => (
            <>
              <View style={headerContainer}>
                <H1>{header}</H1>
                <BodyCopy>{subtitle}</BodyCopy>
              </View>
              <Menu hasHeader={false} menuItems={menuItems} />
            </>
          )}
        </MenuPages>
      </SafeAreaView>
    );
  }
}
