/*
 * Draws one payment method as a row: its name, its expiry text if it is a card, and a mark if it
 * is the default. The two optional handlers decide what can be pressed: `onSelect` adds a radio
 * button and makes the texts pressable, `onPressEdit` adds an edit button. The row keeps no
 * selection; the parent passes that in.
 */
import { createRef } from "react";
import { Pressable, type TextStyle, View, type ViewStyle } from "react-native";
import { StyledComponent, type StyleFunction } from "../../../../app/base/StyledComponent";
import { formatExpirationDate } from "../../../../app/shared/paymentMethods";
import type { Focusable } from "../../../../platform/accessibility";
import type { PaymentMethod } from "../../../../types";
import { BodyCopy, H4, HorizontalRule, RadioButton } from "../../../../ui";
import { IconButton } from "../../../../ui/icons/IconButton";
import { IconNames } from "../../../../ui/theme";
import { isCardExpired } from "../../../common/orderCards/paymentCardRules";
import { getExpiryText, getMethodName, isCard } from "../methodTexts";

type Style = Record<"details" | "radioButton" | "row", ViewStyle> &
  Record<"defaultText" | "editIcon" | "expiredText" | "expiryText", TextStyle>;

/**
 * Normally `details` starts from 0 and grows into the space beside the buttons. With large text it
 * starts from 80% of the row, which together with `flexWrap` pushes the edit button down, where
 * `flex-end` sets it to the right.
 */
const defaultStyle: StyleFunction<Style> = ({ colorSchema: { iconSizes, pages }, isTextLarge }) => ({
  defaultText: { color: pages.formColors.descriptiveText, marginTop: 0 },
  // With large text the edit button wraps to a line of its own.
  details: { flexBasis: isTextLarge ? "80%" : 0, flexGrow: 1 },
  editIcon: { color: pages.formColors.links, fontSize: iconSizes.medium },
  expiredText: { color: pages.formColors.warningLabels, marginTop: 0 },
  expiryText: { marginTop: 0 },
  radioButton: { marginRight: 20 },
  row: {
    alignItems: "center",
    flexDirection: "row",
    flexWrap: "wrap",
    justifyContent: "flex-end",
    paddingVertical: 16,
  },
});

interface Props {
  /**
   * Has an effect only with `onSelect`, since it is shown by the radio button alone.
   */
  isSelected: boolean;
  method: PaymentMethod;
  /** Gives the row an edit button. */
  onPressEdit?: (method: PaymentMethod, opener: Focusable) => void;
  /** Gives the row a radio button, which is disabled for an expired card. */
  onSelect?: (method: PaymentMethod) => void;
}

/** A card or a bank account in the list. */
export class PaymentMethodRow extends StyledComponent<Props, Style> {
  name = "PaymentMethodRow";
  defaultStyle = defaultStyle;
  /**
   * Lets the edit handler receive the button itself, to which the screen reader returns after the
   * form closes.
   */
  private editButton = createRef<View>();

  render() {
    const { isSelected, method, onPressEdit, onSelect } = this.props;
    const { labels, style } = this;
    const texts = labels.pharmacy.changePaymentMethods;
    // Sets the warning colour of the expiry text, disables the radio button and stops the texts
    // from taking a press. Editing stays possible.
    const isExpired = isCardExpired(method);
    const name = getMethodName(labels, method);
    // False for a bank account, which leaves the line out of the row and out of the radio button's
    // label. A default bank account is thus read as its name and the default text, with one comma
    // between.
    const expiry = isCard(method) && getExpiryText(labels, method, formatExpirationDate(method.expirationDate));
    const defaultText = method.isDefaultMethod && texts.default;
    // Undefined in two cases, a list without selection and an expired card; the texts are then a
    // plain `View`.
    const select = onSelect && !isExpired ? () => onSelect(method) : undefined;
    // The texts take the press, too; the radio button speaks for them.
    const Details = select ? Pressable : View;
    // The pressable texts are neither a tab stop nor an accessible element of their own. Otherwise
    // keyboard and screen reader users would meet the same choice twice, once here and once on the
    // radio button.
    return (
      <>
        <View style={style.row}>
          {onSelect && (
            <RadioButton
              accessibilityLabel={[name, expiry, defaultText].filter(Boolean).join(", ")}
              isDisabled={isExpired}
              onPress={() => onSelect(method)}
              selected={isSelected}
              style={{ rootContainer: style.radioButton }}
            />
          )}
          <Details style={style.details} {...(select && { accessible: false, onPress: select, tabIndex: -1 })}>
            <H4 isBold>{name}</H4>
            {expiry ? (
              <BodyCopy style={{ bodyCopy: isExpired ? style.expiredText : style.expiryText }}>{expiry}</BodyCopy>
            ) : null}
            {defaultText ? <BodyCopy style={{ bodyCopy: style.defaultText }}>{defaultText}</BodyCopy> : null}
          </Details>
          {onPressEdit && (
            <IconButton
              accessibilityLabel={`${texts.paymentMethod.accessibilityLabel}, ${name}`}
              iconStyle={style.editIcon}
              name={IconNames.TAG_EDIT_ICON}
              onPress={() => onPressEdit(method, this.editButton.current)}
              ref={this.editButton}
            />
          )}
        </View>
        <HorizontalRule />
      </>
    );
  }
}
