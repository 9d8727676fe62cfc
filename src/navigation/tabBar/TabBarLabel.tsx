/*
 * Draws the word under a tab's icon, looked up by route name in the current labels and styled by
 * whether the tab is active. It takes no presses and isn't announced by itself; both are left to
 * the tab that holds it.
 */
import type { TextStyle } from "react-native";
import { StyledComponent, type StyleFunction } from "../../app/base/StyledComponent";
import { wholeText } from "../../ui/elements/wholeText";
import { P } from "../../ui/typography/P";

interface TabBarLabelStyle {
  active: TextStyle;
  inactive: TextStyle;
  label: TextStyle;
}

/**
 * The state's style is spread after `label`, so its `fontFamily` wins: an active tab ends up with
 * `typeFaceBold`, not the `typeFace` that `label` names.
 */
const defaultStyle: StyleFunction<TabBarLabelStyle> = ({ colorSchema }) => ({
  active: { color: colorSchema.bottomNavigation.active, fontFamily: colorSchema.typeFaceBold },
  inactive: { color: colorSchema.bottomNavigation.inactive, fontFamily: colorSchema.typeFace },
  label: { fontFamily: colorSchema.typeFace, fontSize: 12, lineHeight: 16, marginBottom: 5, textAlign: "center" },
});

interface Props {
  isActive: boolean;
  navRoute: string;
}

export class TabBarLabel extends StyledComponent<Props, TabBarLabelStyle> {
  name = "TabBarLabel";
  defaultStyle = defaultStyle;

  render() {
    const { isActive, navRoute } = this.props;
    const { active, inactive, label } = this.style;
    const { findCare, home, idCard, more, pharmacy } = this.labels.bottomNavRoutes;
    // The keys must equal the route names exactly, spaces included. A route without an entry
    // yields undefined, and its tab shows no word.
    const texts: Record<string, string | undefined> = {
      "Find Care": findCare,
      Home: home,
      "ID Card": idCard,
      More: more,
      Pharmacy: pharmacy,
    };
    return (
      <P
        {...wholeText}
        accessible={false} // the tab around it speaks
        maxFontSizeMultiplier={1.3}
        onPress={null}
        style={{ paragraph: { ...label, ...(isActive ? active : inactive) } }}
      >
        {texts[navRoute]}
      </P>
    );
  }
}
