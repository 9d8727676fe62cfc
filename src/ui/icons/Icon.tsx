/*
 * Wraps `getIcon` as a component, so that layouts can place an icon by name.
 */
import type { TextProps, TextStyle } from "react-native";
import { StyledComponent } from "../../app/base/StyledComponent";
import type { IconNames } from "../theme/IconNames";

interface IconStyle {
  rootItem: TextStyle;
}

const defaultStyle = () => ({ rootItem: {} });

type Props = Omit<TextProps, "children" | "style"> & { name?: IconNames };

/** An icon as an element of a layout. */
export class Icon extends StyledComponent<Props, IconStyle> {
  name = "Icon";
  defaultStyle = defaultStyle;

  /**
   * Draws nothing without a name. A `rootItem` passed in `style` is used in place of the
   * component's own, not merged with it here.
   */
  render() {
    const { name, ...props } = this.props;
    if (!name) return null;
    return this.getIcon(name, { ...props, style: (props.style?.rootItem as TextStyle) ?? this.style.rootItem });
  }
}
