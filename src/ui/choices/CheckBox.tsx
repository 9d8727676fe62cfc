/*
 * Draws a pressable row of an icon and a label that is spoken as one checkbox. It keeps no state
 * of its own: isChecked comes from the parent and onPress only reports the press, so the tick
 * changes once the parent passes a new isChecked.
 */
import type { ReactElement, ReactNode } from "react";
import { Platform, Pressable, Text, type TextStyle, type ViewStyle } from "react-native";
import { StyledComponent, type StyleFunction } from "../../app/base/StyledComponent";
import { choiceKeys } from "../../platform/interaction/choiceKeys";
import { TOUCH_HEIGHT } from "../../platform/interaction/touchArea";
import { IconNames } from "../theme/IconNames";

interface CheckBoxStyle {
  checkboxTextLabel: TextStyle;
  iconActiveStyle: TextStyle;
  iconInactiveStyle: TextStyle;
  rootContainer: ViewStyle;
}

const defaultStyle: StyleFunction<CheckBoxStyle> = ({ colorSchema }) => ({
  checkboxTextLabel: {
    color: colorSchema.pages.formColors.paragraphs,
    flexShrink: 1,
    fontFamily: colorSchema.typeFace,
    fontSize: 16,
  },
  iconActiveStyle: { color: colorSchema.checkbox.activeColor, fontSize: 20, marginRight: 10 },
  iconInactiveStyle: { color: colorSchema.checkbox.inactiveColor, fontSize: 20, marginRight: 10 },
  rootContainer: { flex: 1, flexDirection: "row", minHeight: TOUCH_HEIGHT },
});

/**
 * Chosen once when the module loads. Platforms other than iOS, browsers included, take the default
 * pair.
 */
const { checked, empty } = Platform.select({
  ios: { checked: IconNames.CHECKBOX_IOS_CHECKED_ICON, empty: IconNames.CHECKBOX_IOS_EMPTY_ICON },
  default: { checked: IconNames.CHECKBOX_ANDROID_CHECKED_ICON, empty: IconNames.CHECKBOX_ANDROID_EMPTY_ICON },
});

/** A tick is spoken by its label, or by a text of its own. */
type Name = { accessibilityLabel?: string; label: string } | { accessibilityLabel: string; label?: string };

type Props = Name & {
  /** Drawn in place of the label. */
  children?: ReactNode;
  /**
   * Replaces the built-in icon while checked. It is used as given, without the icon styles from
   * here.
   */
  iconSelected?: ReactElement;
  iconUnselected?: ReactElement;
  isChecked?: boolean;
  onPress?: () => void;
};

export class CheckBox extends StyledComponent<Props, CheckBoxStyle> {
  static defaultProps = { isChecked: false };
  name = "CheckBox";
  defaultStyle = defaultStyle;

  /**
   * The built-in icons are not accessible on their own, since the row around them already speaks
   * the checked state.
   */
  get icon() {
    const { iconSelected, iconUnselected, isChecked } = this.props;
    const { iconActiveStyle, iconInactiveStyle } = this.style;
    return isChecked
      ? (iconSelected ?? this.getIcon(checked, { accessible: false, style: iconActiveStyle }))
      : (iconUnselected ?? this.getIcon(empty, { accessible: false, style: iconInactiveStyle }));
  }

  render() {
    // A given accessibilityLabel wins over the label, and children win over the drawn text. With
    // children and a label, the label is still what gets spoken.
    const { accessibilityLabel, children, isChecked, label, onPress } = this.props;
    // onPress is wrapped so that the parent's handler gets no press event and may be missing. It
    // stands after choiceKeys, so nothing spread from there can replace it.
    return (
      <Pressable
        accessibilityLabel={accessibilityLabel ?? label}
        accessibilityRole="checkbox"
        accessible
        aria-checked={isChecked}
        {...choiceKeys}
        onPress={() => onPress?.()}
        style={({ pressed }) => [this.style.rootContainer, pressed && { opacity: 0.7 }]}
      >
        {this.icon}
        {children ?? <Text style={this.style.checkboxTextLabel}>{label}</Text>}
      </Pressable>
    );
  }
}
