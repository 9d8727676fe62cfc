/*
 * Wraps a FormField with a pressable icon that switches its text between hidden and shown. The
 * isMasked state decides the icon, the spoken texts and the way of hiding: secureTextEntry in
 * general, or a text style for a user name in a browser. The caller's props go on to the FormField
 * between two groups of settings, so a caller can replace the capitalization, correction and right
 * icon, but not the settings that follow the spread.
 */
import type { ComponentProps } from "react";
import { Platform, Pressable, type TextStyle, type ViewStyle } from "react-native";
import { formatText } from "../../../app/base/formatLabel";
import { StyledComponent, type StyleFunction } from "../../../app/base/StyledComponent";
import { FormField } from "../../../ui/forms/FormField";
import { IconNames } from "../../../ui/theme/IconNames";

interface MaskableFormFieldStyle {
  iconContainer: ViewStyle;
  inputStyle: TextStyle;
  maskIcon: TextStyle;
}

const defaultStyle: StyleFunction<MaskableFormFieldStyle> = ({ colorSchema }) => ({
  iconContainer: { justifyContent: "center", minHeight: 38, paddingHorizontal: 10 },
  inputStyle: {},
  maskIcon: { color: colorSchema.pages.formColors.formField.inputIcons },
});

interface Props extends Omit<ComponentProps<typeof FormField>, "className" | "style"> {
  /**
   * Comes after the theme's maskIcon in the style array, so a colour given here wins.
   */
  iconStyle?: TextStyle;
  isDefaultUnMasked?: boolean;
  maskOffIconName?: IconNames;
  maskOnIconName?: IconNames;
  /** What the field is called while its text is hidden. */
  maskedFieldAccessibilityLabel?: string;
}

// A browser's password manager takes no password field for a user name, so there the style hides the letters.
const hiddenLetters = { WebkitTextSecurity: "disc" } as TextStyle;

/** A field whose text is hidden until the member presses the icon at its end. */
export class MaskableFormField extends StyledComponent<Props, MaskableFormFieldStyle, { isMasked: boolean }> {
  /**
   * Fills in icon names that are left undefined; the cast to IconNames in renderMaskIcon relies on
   * this.
   */
  static defaultProps = {
    maskOffIconName: IconNames.MASK_OFF_FORM_FIELD_ICON,
    maskOnIconName: IconNames.MASK_ON_FORM_FIELD_ICON,
  };
  name = "MaskableFormField";
  defaultStyle = defaultStyle;
  /**
   * Read once, when the field is created: with isDefaultUnMasked left out, !undefined gives true
   * and the text starts hidden. A later change of the prop doesn't move the state.
   */
  state = { isMasked: !this.props.isDefaultUnMasked };

  toggle = () => this.setState(({ isMasked }) => ({ isMasked: !isMasked }));

  private renderMaskIcon() {
    const { iconStyle, label, maskOffIconName, maskOnIconName } = this.props;
    const { maskOffIcon, maskOnIcon } = this.labels.maskableFormfield;
    const { isMasked } = this.state;
    // The icon's spoken text follows the state and is formatted with the field's label.
    const { acessibilityLabel } = isMasked ? maskOnIcon : maskOffIcon;
    return (
      <Pressable
        accessibilityLabel={formatText(acessibilityLabel, label)}
        accessibilityRole="button"
        hitSlop={{ bottom: 3, top: 3 }}
        onPress={this.toggle}
        style={this.style.iconContainer}
      >
        {this.getIcon((isMasked ? maskOnIconName : maskOffIconName) as IconNames, {
          accessible: false,
          style: [this.style.maskIcon, iconStyle],
        })}
      </Pressable>
    );
  }

  render() {
    // The names listed before the rest are held back from the spread, so FormField doesn't receive
    // them from it.
    const { className, isDefaultUnMasked, maskedFieldAccessibilityLabel, style, ...props } = this.props;
    const { accessibilityHint, accessibilityLabel, inputStyle, textContentType } = props;
    const { isMasked } = this.state;
    // When true, secureTextEntry stays false even while masked, and hiddenLetters does the hiding;
    // the two ways are never on together.
    const isHiddenByStyle = Platform.OS === "web" && textContentType === "username";
    return (
      <FormField
        autoCapitalize="none"
        autoCorrect={false}
        rightIcon={this.renderMaskIcon()}
        {...props}
        accessibilityHint={isMasked ? this.labels.maskableFormfield.accessibilityLabel : accessibilityHint}
        accessibilityLabel={(isMasked && maskedFieldAccessibilityLabel) || accessibilityLabel}
        inputStyle={[this.style.inputStyle, inputStyle, isMasked && isHiddenByStyle && hiddenLetters]}
        multiline={false}
        secureTextEntry={isMasked && !isHiddenByStyle}
      />
    );
  }
}
