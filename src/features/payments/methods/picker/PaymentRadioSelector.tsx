/*
 * Turns one payment method into the texts of its row, written and spoken, and lays them out in a
 * RadioButtonSelector. getTexts settles what differs between cards and bank accounts; render adds
 * the default mark, the expired state and the edit action. Presses go back to the parent with the
 * method itself, so the row holds no state.
 */
import { Text, View } from "react-native";
import { BaseComponent } from "../../../../app/base/BaseComponent";
import { formatText } from "../../../../app/base/formatLabel";
import { getMaskedBankName, getMaskedName } from "../../../../app/shared/masks";
import { formatExpirationDate } from "../../../../app/shared/paymentMethods";
import { withoutCommas } from "../../../../app/shared/texts";
import type { PaymentMethod } from "../../../../types";
import { RadioButton, RadioButtonSelector } from "../../../../ui";
import { Icon } from "../../../../ui/icons/Icon";
import { IconNames } from "../../../../ui/theme";
import { isCardExpired } from "../../../common/orderCards/paymentCardRules";
import { getAccountTypeName, getExpiryText, getLastDigits, getMethodName, isCard } from "../methodTexts";

interface Props {
  hasRadioButtons: boolean;
  isSelected: boolean;
  /** A specialty method is never marked as the default. A home-delivery bank account shows no "Edit". */
  isSpecialty: boolean;
  item: PaymentMethod;
  /**
   * Also called for a home-delivery bank account, whose row shows no "Edit". Whether a page opens
   * is up to the receiver, which may have no route for it.
   */
  onActionPress: (item: PaymentMethod) => void;
  onRadioPress: (item: PaymentMethod) => void;
}

const cardStyle = { rootContainer: { borderRadius: 10, minHeight: 110 } };

/** One method of the picker, as a card with a radio button and an edit action. */
export class PaymentRadioSelector extends BaseComponent<Props> {
  /**
   * The written and the spoken details are kept apart because they differ: a card's expiry is
   * formatted for the eye only, and a bank account is spoken with its type before the company.
   * Empty spoken parts may stay in, since render filters them out.
   */
  private getTexts() {
    const { item } = this.props;
    const { accountName = "", companyName } = item;
    const { bankAccount, creditCard, edit } = this.labels.pharmacy.paymentRadioSelector;
    if (isCard(item)) {
      return {
        details: [getExpiryText(this.labels, item, formatExpirationDate(item.expirationDate, true))],
        editLabel: formatText(creditCard.creditCardActionAccessibilityLabel, companyName, getLastDigits(item)),
        name: getMaskedName(accountName),
        spokenDetails: [getExpiryText(this.labels, item, item.expirationDate ?? null)],
      };
    }
    const accountType = getAccountTypeName(this.labels, item);
    // Without a company name the details shrink to the account type, with no blank line, and the
    // edit label names the method instead, as in "Edit: Account Ending in 7730".
    return {
      details: [companyName, accountType].filter(Boolean),
      editLabel: companyName
        ? formatText(bankAccount.bankAccountActionAccessiblityLabel, companyName, getLastDigits(item))
        : `${edit}: ${getMethodName(this.labels, item)}`,
      name: getMaskedBankName(accountName),
      spokenDetails: [accountType, companyName],
    };
  }

  render() {
    const { hasRadioButtons, isSelected, isSpecialty, item, onActionPress, onRadioPress } = this.props;
    const texts = this.labels.pharmacy.paymentRadioSelector;
    const { details, editLabel, name, spokenDetails } = this.getTexts();
    // Empty for a specialty method even if its record carries the default flag.
    const tag = item.isDefaultMethod && !isSpecialty ? texts.defaultPayment : "";
    // A home-delivery method is spoken with one of the two texts, default or not, while only the
    // default one shows a written mark. The parts join to, for example, "DISC ****4418. Expires
    // 12/30. Default used for Auto Refill".
    const spokenTag = tag ? texts.currentDefaultCardAccessibilityLabel : texts.nonDefaultAccessibilityLabel;
    // A comma in a company's name would break the spoken sentence.
    const spoken = [name, ...spokenDetails, isSpecialty ? "" : spokenTag].filter(Boolean).join(". ");
    // An expired card can't be chosen, but its edit action keeps working, so the member can enter
    // a new date.
    const isExpired = isCardExpired(item);
    // The selector passes its own parts and styles to the function below, which only arranges
    // them. The selector's label describes the edit action; the radio button has a separate one
    // for the method.
    return (
      <RadioButtonSelector accessibilityLabel={withoutCommas(editLabel)} isSelected={isSelected} style={cardStyle}>
        {({ CardAction, MainContent, style, SubContent }) => (
          <>
            <MainContent>
              {hasRadioButtons && (
                <RadioButton
                  accessibilityLabel={withoutCommas(spoken)}
                  isDisabled={isExpired}
                  onPress={() => onRadioPress(item)}
                  selected={isSelected}
                />
              )}
              <View
                accessible
                style={hasRadioButtons ? style.hasRadioButtontextContainer : style.hasNoRadioButtonTextContainer}
              >
                <Text style={style.text}>{name}</Text>
                <Text style={[style.text, isExpired && style.expiredText]}>{details.join("\n")}</Text>
                {tag ? <Text style={style.defaultText}>{tag}</Text> : null}
              </View>
            </MainContent>
            <SubContent onActionPress={() => onActionPress(item)}>
              {(isCard(item) || isSpecialty) && (
                <>
                  <CardAction actionText={texts.edit} />
                  <Icon name={IconNames.LIST_ITEM_NAVIGATE_ICON} style={{ rootItem: style.iconStyle }} />
                </>
              )}
            </SubContent>
          </>
        )}
      </RadioButtonSelector>
    );
  }
}
