/*
 * Draws the checklist under a field: a title line, then one line for each rule. `render` maps the
 * rules through `renderRule`, which tests the input and picks a plain bullet or a coloured mark.
 * It keeps no state, so the marks follow the input at each redraw.
 */
import { Text, type TextStyle, View, type ViewStyle } from "react-native";
import { StyledComponent, type StyleFunction } from "../../../app/base/StyledComponent";
import { IconNames } from "../../../ui/theme/IconNames";
import type { Rule } from "./Rule";

interface FormFieldValidatorStyle {
  bullet: TextStyle;
  icon: TextStyle;
  invalid: TextStyle;
  line: ViewStyle;
  rootContainer: ViewStyle;
  title: TextStyle;
  valid: TextStyle;
  validatorList: TextStyle;
  validatorText: TextStyle;
}

const defaultStyle: StyleFunction<FormFieldValidatorStyle> = ({
  colorSchema: { pages, typeFaceBold },
  isTextLarge,
}) => ({
  bullet: { fontSize: 6 },
  icon: { fontSize: 14, lineHeight: 20, marginTop: isTextLarge ? 8 : 0, minWidth: 18, textAlign: "center" },
  invalid: { color: pages.formColors.validation.invalid },
  line: { flexDirection: "row", gap: 8 },
  rootContainer: { gap: 6, marginTop: 12 },
  title: { fontFamily: typeFaceBold },
  valid: { color: pages.formColors.validation.valid },
  validatorList: { color: pages.text.paragraph },
  validatorText: { flex: 1, fontSize: 14, lineHeight: 20 },
});

export interface ChecklistProps {
  /** Draws the bullets as icons, not as text. */
  bulletIcons?: boolean;
  /**
   * Passed to each rule as its second argument, such as the user name that a password is compared
   * with.
   */
  secondaryInput?: string;
  title: string;
  validators: Rule[];
}

interface Props extends ChecklistProps {
  /** Begins the ids of the title and of the list, which describe the field. */
  id: string;
  input: string;
  /** Marks each rule as met or not; otherwise the rules are only listed. */
  isDirty: boolean;
  /**
   * Hides by style instead of unmounting, so that the ids the field refers to still exist.
   */
  isHidden?: boolean;
}

/** The rules of a field, as a checklist. */
export class FormFieldValidator extends StyledComponent<Props, FormFieldValidatorStyle> {
  name = "FormFieldValidator";
  defaultStyle = defaultStyle;

  /**
   * `look` comes last and wins where styles overlap: a filled bullet gets font size 6 from
   * `bullet` instead of 14, but keeps the line height of 20 from `icon`. The icon isn't accessible
   * by itself because the label of its line already speaks the result.
   */
  private renderIcon(name: IconNames, look?: TextStyle) {
    const { icon, validatorList } = this.style;
    return this.getIcon(name, { accessible: false, style: [validatorList, icon, look] });
  }

  private renderBullet() {
    const { bullet, icon, validatorList } = this.style;
    if (this.props.bulletIcons) return this.renderIcon(IconNames.BULLET_FILLED, bullet);
    return <Text style={[validatorList, icon]}>•</Text>;
  }

  /**
   * The texts of a list must differ, as `errorMessage` is the key. An untouched field shows an
   * unmet rule with a bullet and reads out its text alone; once dirty, the same rule gets the
   * invalid icon and colour, and the unmatched wording before its text.
   */
  private renderRule = ({ accessibleErrorMessage, errorMessage, isValid }: Rule) => {
    const { input, isDirty, secondaryInput } = this.props;
    const { invalid, line, valid, validatorList, validatorText } = this.style;
    const { matchedCondition, unmatchedCondition } = this.labels.formFieldValidator.validatorItem;
    const met = { icon: IconNames.INPUT_VALIDATOR_VALID_ICON, look: valid, spoken: matchedCondition };
    const unmet = { icon: IconNames.INPUT_VALIDATOR_INVALID_ICON, look: invalid, spoken: unmatchedCondition };
    const result = isValid(input, secondaryInput) ? met : unmet;
    const mark = isDirty ? result : undefined;
    const text = accessibleErrorMessage ?? errorMessage;
    return (
      <View
        accessibilityLabel={mark ? `${mark.spoken}: ${text}` : text}
        accessible
        key={errorMessage}
        role="listitem"
        style={line}
      >
        {mark ? this.renderIcon(mark.icon, mark.look) : this.renderBullet()}
        <Text style={[validatorList, validatorText, mark?.look]}>{errorMessage}</Text>
      </View>
    );
  };

  render() {
    const { id, isHidden, title, validators } = this.props;
    const { style } = this;
    // The endings "title" and "rules" must match those that `CredentialField` puts into
    // `aria-describedby`.
    return (
      <View style={[style.rootContainer, isHidden && { display: "none" }]}>
        <View style={style.line}>
          {this.renderIcon(IconNames.INPUT_SECURE_ICON)}
          <Text id={`${id}title`} style={[style.validatorList, style.validatorText, style.title]}>
            {title}
          </Text>
        </View>
        <View id={`${id}rules`} role="list" style={{ gap: style.rootContainer.gap }}>
          {validators.map(this.renderRule)}
        </View>
      </View>
    );
  }
}
